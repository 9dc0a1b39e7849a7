/*
 * Lists the facts below a live as a column of sections: teacher, audience, handout, knowledge
 * points, introduction and the ways to reach the lesson. Most of it comes straight from the `live`
 * record handed in. The knowledge points and the handout are fetched separately and quietly, and
 * their sections stay away until there is something to show. `Handout` also handles the press that
 * opens the document, with a sign-in before it where one is needed.
 */
import type {ReactNode} from 'react';
import {Image, Text, View} from 'react-native';

import {ArticleText} from '../../../components/ArticleText';
import {createStyles} from '../../../components/createStyles';
import Icon, {type IconProps} from '../../../components/Icon';
import {RelatedKnowledge} from '../../../components/RelatedKnowledge';
import {shades} from '../../../components/shades';
import Touchable from '../../../components/Touchable';
import UserAvatar from '../../../components/UserAvatar';
import {useApp} from '../../../hooks/useApp';
import {useOnePress} from '../../../hooks/useOnePress';
import {useRequest} from '../../../hooks/useRequest';
import ImageRes from '../../../image/ImageRes';
import {fromHere} from '../../../navigation/fromHere';
import {goLogin} from '../../../navigation/signInGate';
import {courseWareApi} from '../../../services/courseWareApi';
import {eduApi} from '../../../services/eduApi';
import {legacyLiveApi} from '../../../services/legacyLiveApi';
import type {LiveTransitionInfo} from '../../../services/liveRecords';
import {appConfig} from '../../../utils/request/appConfig';
import {sizeFormat} from '../../../utils/texts/texts';

/**
 * Shared by `LiveFacts` and `Handout`, which gets all three values passed on unchanged.
 */
interface Props {
  live: LiveTransitionInfo;
  mediaId: number;
  /** The recorded lesson behind the live; 0 for none. */
  lessonId: number;
}

/** Who teaches, for whom, what to read before, and how to come to the lesson elsewhere. */
export function LiveFacts({live, mediaId, lessonId}: Props) {
  const styles = useStyles();
  // An extra to the page: while the list is loading, is empty or could not be had, its section is
  // left out and the rest stands as it is.
  const points = useRequest(() => eduApi.list({resourceID: mediaId, type: 1}), [mediaId], {quiet: true});
  return (
    <View style={styles.sections}>
      <Section title="授课老师">
        <View style={styles.row}>
          <UserAvatar avatar={live.teacherPicture} style={styles.face} />
          <View style={styles.fill}>
            <Text numberOfLines={1} style={styles.name}>
              {live.nickname}
            </Text>
            <Text style={styles.text}>{live.accountIntro?.trim()}</Text>
          </View>
        </View>
      </Section>
      <Section title="适用人群">
        <View style={styles.row}>
          <Icon type="Ionicons" name="people-outline" style={styles.icon} />
          <Text numberOfLines={3} style={[styles.text, styles.fill]}>
            {live.forPeople}
          </Text>
        </View>
      </Section>
      <Handout live={live} mediaId={mediaId} lessonId={lessonId} />
      {Boolean(points.data?.length) && (
        <View style={styles.section}>
          <RelatedKnowledge knowledges={points.data ?? []} />
        </View>
      )}
      {Boolean(live.about) && (
        <Section title="直播简介">
          <ArticleText html={live.about} />
        </Section>
      )}
      <Section title="学习路径">
        {paths.map(({name, icon, steps}) => (
          <View key={name} style={styles.path}>
            <View style={styles.row}>
              <Icon type="Ionicons" name={icon as 'desktop-outline'} style={styles.icon} />
              <Text style={styles.name}>{`| ${name}`}</Text>
            </View>
            {steps.map((step) => (
              <Text key={step} style={styles.text}>
                {step}
              </Text>
            ))}
          </View>
        ))}
      </Section>
    </View>
  );
}

/**
 * Gives a block its ground, its spacing and a title that screen readers announce as a heading.
 */
function Section({title, children}: {title: string; children: ReactNode}) {
  const styles = useStyles();
  return (
    <View style={styles.section}>
      <Text role="heading" style={styles.title}>
        {title}
      </Text>
      {children}
    </View>
  );
}

/** A recorded lesson has its own handout; else the live may have one, whose address only students get. */
function Handout({live, mediaId, lessonId}: Props) {
  const styles = useStyles();
  const login = useApp((app) => app.login);
  const file = useRequest(
    async () => {
      // A `lessonId` of 0 is falsy and falls through to the live's own file.
      if (lessonId) return courseWareApi.courseWare({id: lessonId});
      const found = await legacyLiveApi.liveFileNotAccess({liveId: mediaId});
      // An empty answer passes through as it is, which hides the section. A found file gets its
      // `filename` copied to `fileName`, the name the recorded lesson's handout uses, so that the
      // drawing below needs only one.
      return found && {...found, fileName: found.filename};
    },
    [lessonId, mediaId],
    {quiet: true},
  );
  const {press} = useOnePress(async () => {
    // Taken before the address is asked for, so that the way on starts from the screen where he
    // pressed.
    const here = fromHere();
    // Free alone is not enough: a live with `flag` 1 and `needLogin` 1 still sends a visitor to
    // sign in, and so does one that costs something.
    const isOpenToAll = Boolean(live.flag) && !live.needLogin;
    if (!isOpenToAll && !login) return goLogin();
    // For a recorded lesson the address came with the file. For the live's own file it is fetched
    // only now, after the sign-in check, because the first answer was asked for without access.
    const url = (lessonId ? file.data?.fileUrl : (await legacyLiveApi.liveFile({liveId: mediaId}))?.url) ?? '';
    // The record's `flag` and `picture` are renamed to what `PdfParams` calls them.
    const {flag: isFree, courseId, courseName, picture: courseImg} = live;
    here.navigate('Pdf', {url, isFree, courseId, courseName, courseImg, liveId: mediaId});
  });
  // Covers loading, failure and a live without a handout alike. Whatever is drawn below can
  // therefore count on a file.
  if (!file.data) return null;
  return (
    <Section title="讲义材料">
      <Touchable style={styles.file} onPress={press}>
        <Image source={ImageRes.pdf_icon} style={styles.pdf} />
        <Text numberOfLines={1} style={[styles.name, styles.fill]}>
          {file.data.fileName}
        </Text>
        <Text style={styles.size}>{sizeFormat(file.data.fileSize)}</Text>
      </Touchable>
    </Section>
  );
}

/**
 * The same step stands in two of the paths, so it is written once.
 */
const byPhone = '2. 使用购买时绑定的手机号验证码登录；';
/**
 * The names and the steps also serve as React keys: no two paths may share a name, and no path may
 * hold the same step twice. The list is built once, when the module loads, and so is the address
 * within it.
 */
const paths: {name: string; icon: IconProps['name']; steps: string[]}[] = [
  {
    name: 'APP',
    icon: 'phone-portrait-outline',
    steps: [
      '1.Pelimor任意公众号回复“APP”、APP Store/各类应用宝搜索“Pelimor”下载最新的PelimorAPP;',
      byPhone,
      '3. 点击“学习”选择购买课程/班级开始学习。',
    ],
  },
  {
    name: '公众号',
    icon: 'chatbubbles-outline',
    steps: ['1. 关注Pelimor任意公众号，点击菜单“答题直播”进入主页;', byPhone, '3. 点击“学习”选择购买教程/班级开始学习。'],
  },
  {
    name: '电脑',
    icon: 'desktop-outline',
    steps: [
      `1. 使用360、谷歌、QQ浏览器 (不可使用IE) 访问Pelimor官方网址“${appConfig.BASE_URL_Product}”;`,
      '2. 根据右上角提示使用购买时绑定的手机号进行验证码登录；',
      '3. 进入“我的课程”/“我的班级”开始学习。',
    ],
  },
];

/**
 * `row` centres its children vertically, and `fill` gives the text beside a face or an icon the
 * remaining width, so that long texts wrap or are cut instead of pushing out of the row.
 */
const useStyles = createStyles({
  sections: {gap: 10, paddingVertical: 10},
  section: {gap: 10, padding: 16, backgroundColor: shades.surface},
  title: {fontSize: 16, lineHeight: 23, fontWeight: '600', color: shades.text},
  row: {flexDirection: 'row', alignItems: 'center', gap: 10},
  fill: {flex: 1},
  face: {width: 48, height: 48, marginLeft: 0, borderRadius: 24},
  name: {fontSize: 14, lineHeight: 21, fontWeight: '500', color: shades.text},
  text: {fontSize: 13, lineHeight: 20, color: shades.softText},
  icon: {fontSize: 18, color: shades.accentText},
  file: {flexDirection: 'row', alignItems: 'center', gap: 10, height: 48, paddingHorizontal: 12, borderRadius: 8, backgroundColor: shades.inset},
  pdf: {width: 20, height: 20},
  size: {fontSize: 12, color: shades.quietText},
  path: {gap: 4},
});
