/*
 * Fetches the summary of the last full week and shows it as cards, with a share button and dialog
 * beside them. The week comes from today's date, and its second element is the end date of the
 * request. The request's result is an object that may lack a report, which lets the page tell "not
 * there yet" from "still loading or failed". Week turns a report into facts, chart and lists,
 * while the share dialog gets the same report and week text, so both show the same figures.
 */
import {useState} from 'react';
import {Image, ScrollView, Text, View} from 'react-native';

import {Card} from '../../../components/Card';
import {createStyles, shade} from '../../../components/createStyles';
import EmptyTip from '../../../components/EmptyTip';
import Icon from '../../../components/Icon';
import {LoadState} from '../../../components/LoadState';
import {shades} from '../../../components/shades';
import Touchable from '../../../components/Touchable';
import UserAvatar from '../../../components/UserAvatar';
import {useApp} from '../../../hooks/useApp';
import {orRefused} from '../../../hooks/useFailure';
import {useFresh} from '../../../hooks/useFresh';
import {useRequest} from '../../../hooks/useRequest';
import {useToday} from '../../../hooks/useToday';
import ImageRes from '../../../image/ImageRes';
import {studyPlanApi} from '../../../services/studyPlanApi';
import type {StudySummary} from '../../../services/studyPlanRecords';
import {lastFullWeek, weekText} from '../../../utils/dates/calendarDays';
import {Toast} from '../../../utils/Toast';
import {pictures} from '../pictures';
import {CheckedByTypeList, PunchCardStats, taskKinds} from './CheckIns';
import {DailyCheckedChart} from './DailyCheckedChart';
import {wholePart} from './numbers';
import {weekFacts} from './weekFacts';
import {WeeklyShareDialog} from './WeeklyShareDialog';

/** What became of the last full week of the plan. */
export function Report() {
  const styles = useStyles();
  const user = useApp((app) => app.user);
  // Held here because the button opens the dialog, while the dialog closes itself through
  // setSharing.
  const [isSharing, setSharing] = useState(false);
  const week = lastFullWeek(useToday());
  // The end of the week serves both as the request's argument and as its dependency, so a change
  // of today's date within the same week leaves the dependency as it was.
  const [, sunday] = week;
  const read = useRequest(() => readReport(sunday), [sunday], {
    quietLater: true,
    // Failures that readReport passes on show up as a toast; a refusal that orRefused turns into a
    // value doesn't get here.
    onError: (failure) => Toast.showError(failure, 'top', 'danger'),
  });
  // Gives useFresh the means to ask again; the request's own dependency changes only with the
  // week.
  useFresh(read.reload);
  // Undefined in two cases: no answer yet, or an answer without a report. The button and dialog
  // treat both alike, but the body below checks read.data to choose between NoReport and
  // LoadState.
  const report = read.data?.report;
  return (
    <ScrollView contentContainerStyle={styles.body}>
      <View style={styles.top}>
        <UserAvatar avatar={user.avatar} style={styles.face} />
        <View style={styles.names}>
          <Text numberOfLines={1} style={styles.name}>
            {user.nickname || user.name || user.mobile}
          </Text>
          <Text style={styles.week}>{weekText(week)}</Text>
        </View>
        <Image source={pictures.report} style={styles.picture} />
      </View>
      {report && (
        <Touchable style={styles.share} onPress={() => setSharing(true)}>
          <Text style={styles.shareText}>立即分享我的周报</Text>
          <Icon type="Ionicons" name="share-social" style={styles.shareText} />
        </Touchable>
      )}
      {report ? <Week report={report} /> : read.data ? <NoReport /> : <LoadState {...read} />}
      {report && <WeeklyShareDialog week={weekText(week)} summary={report} showShare={isSharing} updateShow={setSharing} />}
    </ScrollView>
  );
}

/** Where the school refuses the report there is none yet; a dead spot says nothing. */
async function readReport(endDate: string): Promise<{report?: StudySummary}> {
  // What orRefused returns takes the place of the summary, hence the optional access in the next
  // step. What it throws makes the request fail.
  const summary = await studyPlanApi.getStudySummary({endDate}).catch(orRefused);
  // The wrapping object matters: it is truthy even when its report is undefined, so read.data
  // still says that an answer came. A summary without an overview counts as no report, because
  // Week and the share dialog read fields of overview unchecked.
  return {report: summary?.overview && summary};
}

function NoReport() {
  return (
    <Card>
      <EmptyTip text="等待生成新的周报..." note={'还未开始学习\n当前暂无周报，下周再来吧..'} img={ImageRes.studyPlan_empty} />
    </Card>
  );
}

/**
 * Needs a report with an overview, which readReport has made sure of. The chart and the lists get
 * their own parts of the report, and the facts come from weekFacts, as they do on the shared card.
 */
function Week({report}: {report: StudySummary}) {
  const styles = useStyles();
  const {checkedRatio, checkedRatioChanged} = report.overview;
  // The text is cut to its whole part: "5.6%" gives 5 and a missing value gives 0. Zero isn't
  // below zero, so an unchanged week takes the upward arrow and its colour.
  const change = wholePart(checkedRatioChanged);
  return (
    <>
      <Card style={styles.rate}>
        <View style={styles.names}>
          <Text style={styles.title}>本周打卡率</Text>
          <Text style={styles.quiet}>每周一早晨九点更新学习周报</Text>
          <Text style={change < 0 ? styles.down : styles.up}>{`${change < 0 ? '↓' : '↑'} ${change}%`}</Text>
        </View>
        <Text style={styles.ratio}>{checkedRatio}</Text>
      </Card>
      <Card>
        {weekFacts(report).map(({title, value, picture}) => (
          <View key={title} style={styles.fact}>
            <Image source={picture} style={styles.icon} />
            <Text style={styles.factName}>{title}</Text>
            <Text style={styles.value}>{value}</Text>
          </View>
        ))}
        <Text style={styles.source}>数据来源 Pelimor大数据</Text>
      </Card>
      <Card style={styles.sections}>
        <Text style={styles.title}>打卡信息统计</Text>
        <PunchCardStats studyData={report} />
        <Text style={styles.title}>周打卡情况</Text>
        <DailyCheckedChart dailyCheckedNumList={report.dailyCheckedNumList} />
        <Text style={styles.title}>打卡详情</Text>
        <CheckedByTypeList checkedNumListGroupByType={report.checkedNumListGroupByType} detailList={taskKinds} />
      </Card>
    </>
  );
}

const useStyles = createStyles({
  body: {flexGrow: 1, gap: 12, padding: 15, paddingBottom: 32},
  top: {flexDirection: 'row', alignItems: 'center', gap: 12},
  face: {width: 50, height: 50, marginLeft: 0, borderRadius: 25},
  names: {flex: 1},
  name: {fontSize: 18, lineHeight: 25, fontWeight: '600', color: shades.text},
  week: {fontSize: 13, lineHeight: 19, color: shades.softText},
  picture: {width: 110, height: 76},
  share: {flexDirection: 'row', alignItems: 'center', justifyContent: 'center', gap: 8, height: 44, borderRadius: 22, backgroundColor: shades.accent},
  shareText: {fontSize: 15, fontWeight: '600', color: 'white'},
  rate: {flexDirection: 'row', alignItems: 'center'},
  title: {fontSize: 16, lineHeight: 22, fontWeight: '600', color: shades.text},
  quiet: {marginTop: 4, fontSize: 12, lineHeight: 17, color: shades.quietText},
  up: {marginTop: 8, fontSize: 14, fontWeight: '600', color: shades.right},
  down: {marginTop: 8, fontSize: 14, fontWeight: '600', color: shade('#C63A2E', '#FF8A80')},
  ratio: {fontSize: 38, fontWeight: 'bold', color: shades.urgent},
  fact: {flexDirection: 'row', alignItems: 'center', gap: 12, height: 52},
  icon: {width: 32, height: 32},
  factName: {flex: 1, fontSize: 15, color: shades.text},
  value: {fontSize: 15, fontWeight: '600', color: shades.text},
  source: {marginTop: 10, fontSize: 12, textAlign: 'center', color: shades.quietText},
  sections: {gap: 14},
});
