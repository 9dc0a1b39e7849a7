/*
 * Shows the week's summary as a card in a sheet and shares a picture of that card. The card's ref
 * goes to usePictureShare, whose result drives the bar below the card. The sheet's visibility
 * belongs to the caller: the ways of closing it go through updateShow, and nothing here keeps a
 * copy. The facts come from weekFacts, so they match the report page.
 */
import {useRef, type ComponentRef} from 'react';
import {Image, StyleSheet, Text, View} from 'react-native';

import {Sheet} from '../../../components/Overlay/Sheet';
import UserAvatar from '../../../components/UserAvatar';
import {useApp} from '../../../hooks/useApp';
import {usePictureShare} from '../../../hooks/usePictureShare';
import ImageRes from '../../../image/ImageRes';
import type {StudySummary} from '../../../services/studyPlanRecords';
import {pictures} from '../pictures';
import {requestStoragePermission} from '../running/requestStoragePermission';
import {ShareBottomBar} from '../running/ShareBottomBar';
import {wholePart} from './numbers';
import {weekFacts} from './weekFacts';

interface Props {
  /** "6月3日 - 6月9日". */
  week: string;
  /**
   * Must have an overview, since the ratio and the facts are read from it unchecked; Report
   * renders the dialog only with such a summary.
   */
  summary: StudySummary;
  showShare: boolean;
  /**
   * Called with false alone here; opening is up to the caller.
   */
  updateShow: (isShown: boolean) => void;
}

/** The week as a card to be shared. */
export function WeeklyShareDialog({week, summary, showShare, updateShow}: Props) {
  const user = useApp((app) => app.user);
  // Points at the card without the share bar, which therefore stays out of the picture. The View
  // is marked as not collapsable so that Android keeps a native view behind this ref.
  const card = useRef<ComponentRef<typeof View>>(null);
  // Shared by the backdrop, the back button and the sharing hook, so that each leaves the caller's
  // state right.
  const close = () => updateShow(false);
  // Takes the ref rather than the view, because the card isn't mounted yet when this first runs.
  const share = usePictureShare(card, {
    title: '我的学习周报',
    description: '每周学习有迹可循，快来一起备考吧',
    close,
    failureText: '截图失败，不能分享了',
    mayKeep: requestStoragePermission,
  });
  // The gate stands beside the sheet, not in it, so it doesn't depend on the sheet being visible.
  // The ratio is cut to its whole part, "85.7%" to 85, and gets its smaller percent sign from a
  // nested Text.
  return (
    <>
      <Sheet isVisible={showShare} label="分享周报" animation="fade" backdropOpacity={0.6} style={styles.sheet} onBackdropPress={close} onBackButtonPress={close}>
        <View ref={card} collapsable={false} style={styles.card}>
          <View style={styles.head}>
            <UserAvatar avatar={user.avatar} style={styles.face} />
            <View style={styles.names}>
              <Text numberOfLines={1} style={styles.name}>
                {user.nickname || user.name || user.mobile}
              </Text>
              <Text style={styles.week}>{week}</Text>
            </View>
            <Image source={pictures.report} style={styles.picture} />
          </View>
          <View style={styles.rate}>
            <Text style={styles.rateName}>本周打卡率</Text>
            <Text style={styles.figure}>
              {wholePart(summary.overview.checkedRatio)}
              <Text style={styles.percent}>%</Text>
            </Text>
          </View>
          <View style={styles.facts}>
            {weekFacts(summary).map(({title, value, picture}) => (
              <View key={title} style={styles.fact}>
                <Image source={picture} style={styles.icon} />
                <View>
                  <Text style={styles.factName}>{title}</Text>
                  <Text style={styles.value}>{value}</Text>
                </View>
              </View>
            ))}
          </View>
          <View style={styles.foot}>
            <Text style={styles.text}>{summary.encourageText}</Text>
            <Image source={ImageRes.plan_code_day_model} style={styles.code} />
          </View>
        </View>
        <ShareBottomBar share={share} timelineName="微信朋友圈" />
      </Sheet>
      {share.gate}
    </>
  );
}

/**
 * Plain fixed colours instead of the createStyles hook, so the shared picture doesn't vary with
 * shades. Each fact takes half the width, so five facts fill three rows; a column gap would leave
 * no room for two in a row. Only the upper corners are round, as the share bar continues the card
 * below.
 */
const styles = StyleSheet.create({
  sheet: {alignSelf: 'center', width: 309},
  card: {gap: 12, padding: 14, borderTopLeftRadius: 12, borderTopRightRadius: 12, backgroundColor: '#2F66F0'},
  head: {flexDirection: 'row', alignItems: 'center', gap: 10},
  face: {width: 44, height: 44, marginLeft: 0, borderRadius: 22},
  names: {flex: 1},
  name: {fontSize: 16, lineHeight: 22, fontWeight: '600', color: 'white'},
  week: {fontSize: 12, lineHeight: 18, color: 'white'},
  picture: {width: 80, height: 55},
  rate: {flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between', paddingHorizontal: 16, borderRadius: 10, backgroundColor: 'white'},
  rateName: {fontSize: 15, fontWeight: '600', color: '#2B2B2B'},
  figure: {fontSize: 34, lineHeight: 56, fontWeight: 'bold', color: '#D23B2E'},
  percent: {fontSize: 16},
  facts: {flexDirection: 'row', flexWrap: 'wrap', rowGap: 14, padding: 14, borderRadius: 10, backgroundColor: 'white'},
  fact: {flexDirection: 'row', alignItems: 'center', gap: 8, width: '50%'},
  icon: {width: 30, height: 30},
  factName: {fontSize: 11, lineHeight: 16, color: '#686F7B'},
  value: {fontSize: 14, lineHeight: 20, fontWeight: '600', color: '#2B2B2B'},
  foot: {flexDirection: 'row', alignItems: 'center', gap: 12},
  text: {flex: 1, fontSize: 13, lineHeight: 20, color: 'white'},
  code: {width: 56, height: 56, borderRadius: 6},
});
