/*
 * Shows the student's profile as rows and lets each be changed. What a row shows is merged from
 * the app's stored user, the school's record and the choices made here. Wheel choices go through
 * change, which shows the value at once and hands it to saveChoice; the other rows open a screen
 * of their own or the avatar dialogs. On return from such a screen the pending saves are awaited,
 * the record is loaded again, and only then are the local choices dropped.
 */
import {useEffect, useState} from 'react';
import {Image, Text, View} from 'react-native';

import {createStyles, shade} from '../../components/createStyles';
import {Page} from '../../components/Page';
import {Row, Rows} from '../../components/Rows';
import {shades} from '../../components/shades';
import UserAvatar from '../../components/UserAvatar';
import {hideWheelPicker, openWheelPicker, type WheelData} from '../../components/Wheel';
import {useApp, useAppDispatch} from '../../hooks/useApp';
import {useRequest} from '../../hooks/useRequest';
import {useReturn} from '../../hooks/useReturn';
import {useTapGate} from '../../hooks/useTapGate';
import ImageRes from '../../image/ImageRes';
import type {UserInfo} from '../../models/app/types';
import {navigate} from '../../navigation';
import {addressApi} from '../../services/addressApi';
import {userApi, type InfoDict} from '../../services/userApi';
import {dateOfWheels, getBirthDataArray, getGraduationTimeArray, wheelNames} from '../../utils/dates/pickerDates';
import {simplePhoneNum} from '../../utils/texts/texts';
import {dayOf, monthOf} from './profile/dates';
import {allSaved, saveChoice} from './profile/saveField';
import {tellWhyEmpty} from './profile/tellWhyEmpty';
import {useAvatar} from './profile/useAvatar';

/**
 * The place in this list plus 1 is the number kept in the record: 男 is 1 and 女 is 2. Changing the
 * order would change what is saved.
 */
const sexes = ['男', '女'];
const TAP_PAUSE = 500;

/** The student's profile. Each change goes to the school at once. */
export default function UserInfoDetail() {
  const styles = useStyles();
  const dispatch = useAppDispatch();
  const record = useRequest(() => userApi.getUserInfo(), [], {quiet: true});
  const dict = useRequest(() => userApi.infoDict(), []);
  const addresses = useRequest(() => addressApi.getAddress(), [], {quiet: true});
  // What was chosen here, until the school's next answer.
  const [chosen, setChosen] = useState<Partial<UserInfo>>({});
  const known = useApp((app) => app.user);
  // Later parts win: a choice made here covers the school's record. The stored user only stands in
  // until the record has arrived; from then on the record replaces it whole, and the two are not
  // mixed field by field.
  const info: Partial<UserInfo> = {...(record.data ?? known), ...chosen};
  const address = addresses.data?.[0];
  const avatar = useAvatar((uri) => setChosen({...chosen, avatar: uri}));
  // The rows share this one gate, so a tap on one row also counts for the others. A gate for each
  // row would let two quick taps on different rows open two things.
  const tap = useTapGate((open: () => void) => open(), TAP_PAUSE, true);

  // Another screen may have changed the record: until it has come again, nothing may be built on it.
  const [isOld, setOld] = useState(false);
  // The order matters. The record is asked for only after allSaved, or it could come back without
  // a choice still on its way. If the reload fails, the choices stay on the screen and the record
  // still counts as old, so SelectPassExam gets no list of passed exams instead of an outdated
  // one. The addresses depend on none of this and reload on their own.
  useReturn(
    async () => {
      void addresses.reload();
      await allSaved();
      if (!(await record.reload())) return;
      setChosen({});
      setOld(false);
    },
    {onLeave: () => setOld(true)},
  );
  // The work is in the cleanup, which runs as the screen goes away. The wheel picker is opened by
  // a call and is not part of this screen's tree, so it has to be hidden by a call as well.
  useEffect(
    () => () => {
      hideWheelPicker();
      // The host shows the student, too.
      void dispatch({type: 'app/setNativeUserInfo'});
    },
    [dispatch],
  );

  // The screen changes before the save has ended, and chosen keeps the value until a later reload
  // succeeds. A value set here therefore covers whatever record.data holds for the same field.
  const change = (field: keyof UserInfo, value: string | number) => {
    setChosen({...chosen, [field]: value});
    saveChoice(field, value);
  };
  // For wheels whose data is ready when the row is pressed. Rows that depend on the school's lists
  // use listRow, which has to check first whether there is anything to choose from.
  const pick = (title: string, data: WheelData, selected: string[], onConfirm: (names: string[]) => void) =>
    tap(() => openWheelPicker({title, data, selected, onConfirm}));

  /** Until the school has said what is chosen, the row claims nothing. */
  const valueOf = (value?: string, isKnown = Boolean(info.uid)) => value || (isKnown ? '未选择' : undefined);
  // Without isKnown, valueOf judges by info.uid whether an empty value may be called 未选择. Rows fed
  // by another request pass their own answer: the address row passes whether the addresses have
  // come.
  const row = (label: string, value: string | undefined, onPress: () => void, isKnown?: boolean) => (
    <Row key={label} label={label} value={valueOf(value, isKnown)} onPress={onPress} />
  );
  /** A row whose choices the school names. */
  const listRow = (label: string, list: keyof InfoDict, field: 'educationLevelID' | 'companyTypeID' | 'jobRankID' | 'planedExamTypeID') => {
    // Empty both before the lists have come and when the school names no entries. In either case
    // the row opens no wheel.
    const entries = dict.data?.[list] ?? [];
    // The id is turned into a number before it is compared. A missing one becomes NaN, which
    // equals no id, so the row has no name to show.
    const name = entries.find(({id}) => id === Number(info[field]))?.name;
    const open = () => {
      if (!entries.length) return tellWhyEmpty(dict);
      // The wheel gives back a name, not an id, so the entry is looked up again by its name. If
      // two entries had the same name, the first would be taken; a name that is not found is saved
      // as -1.
      const onConfirm = ([picked]: string[]) => change(field, entries.find((entry) => entry.name === picked)?.id ?? -1);
      openWheelPicker({title: label, data: entries.map((entry) => entry.name), selected: [name ?? ''], onConfirm});
    };
    // What the row may claim depends on the lists, not on the record: without them an id that is
    // set could not be named, and 未选择 would be untrue.
    return row(label, name, () => tap(open), Boolean(dict.data));
  };

  // Undoes the plus 1 of the sex row: 2 gives sexes[1], 女. A 0 or a missing value points outside
  // the list and gives undefined, which the row shows as not chosen.
  const sex = sexes[Number(info.sex) - 1];
  // These texts serve twice: the row shows them, and wheelNames turns them into the wheels'
  // starting places. A change to their format has to suit both.
  const [birthday, graduation] = [dayOf(info.birthday), monthOf(info.graduationTime)];
  const mobile = info.mobile ?? '';
  return (
    <Page title="个人中心">
      <View style={styles.banner}>
        <Image source={ImageRes.shield} style={styles.mark} />
        <Text style={styles.bannerText}>信息安全保护中，未经您授权不对外提供</Text>
      </View>
      <Rows>
        <Row label="头像" value={<UserAvatar avatar={info.avatar} style={styles.avatar} />} onPress={() => tap(avatar.open)} />
        {row('昵称', info.nickname, () => tap(() => navigate('ModifyUserField', {value: info.nickname ?? '', field: 'nickname'})))}
        <Row
          label="手机号"
          value={valueOf(simplePhoneNum(mobile))}
          end={mobile ? <Image source={ImageRes.locked} style={styles.mark} /> : undefined}
          onPress={() => tap(() => navigate('BindOrReplacePhoneNum', {mobile}))}
        />
        {row('性别', sex, () => pick('性别', sexes, [sex ?? ''], ([name]) => change('sex', sexes.indexOf(name ?? '') + 1)))}
        {row('生日', birthday, () =>
          pick('生日', getBirthDataArray(), wheelNames(birthday), (names) => change('birthday', dateOfWheels(names))),
        )}
        {row(
          '地址管理',
          address && `${address.province}${address.city}${address.district}`,
          () => tap(() => navigate('AddressManger')),
          Boolean(addresses.data),
        )}
      </Rows>
      <Group picture={ImageRes.student_status} title="学籍信息" />
      <Rows>
        {row('真实姓名', info.name, () => tap(() => navigate('ModifyUserField', {value: info.name ?? '', field: 'name'})))}
        {listRow('学历', 'educationLevel', 'educationLevelID')}
        {row('专业', info.majorName, () => tap(() => navigate('SelectMajor', {majorName: info.majorName})))}
        {row('毕业时间', graduation, () =>
          pick('毕业时间', getGraduationTimeArray(), wheelNames(graduation), (names) => change('graduationTime', dateOfWheels(names))),
        )}
      </Rows>
      <Group picture={ImageRes.work_icon} title="工作信息" />
      <Rows>
        {listRow('单位性质', 'companyType', 'companyTypeID')}
        {row('所属行业', info.userIndustryName, () => tap(() => navigate('CompanyIndustryType', {id: info.userIndustryID ?? 0})))}
        {listRow('职位职称', 'jobRank', 'jobRankID')}
      </Rows>
      <Group picture={ImageRes.file} title="考试信息" />
      <Rows>
        {listRow('计划考试类型', 'examType', 'planedExamTypeID')}
        {row('已通过考试', info.passedExamIDList?.length ? '已选择' : undefined, () =>
          tap(() => navigate('SelectPassExam', {arr: dict.data?.examType ?? [], passArr: isOld ? undefined : record.data?.passedExamIDList})),
        )}
      </Rows>
      <Text style={styles.foot}>
        Pelimor严格执行信息安全管理体系条例，您的个人信息以严格的标准进行保护，未经您的授权不会对任何第三方提供
      </Text>
      {avatar.dialogs}
    </Page>
  );
}

/**
 * A heading between two blocks of rows. The role tells screen readers that the title is a heading.
 */
function Group({picture, title}: {picture: number; title: string}) {
  const styles = useStyles();
  return (
    <View style={styles.group}>
      <Image source={picture} style={styles.mark} />
      <Text role="heading" style={styles.title}>
        {title}
      </Text>
    </View>
  );
}

const useStyles = createStyles({
  banner: {flexDirection: 'row', alignItems: 'center', gap: 8, padding: 10, borderRadius: 12, backgroundColor: shade('#EBF1FF', '#2B3346')},
  bannerText: {flex: 1, fontSize: 12, lineHeight: 18, color: shades.accentText},
  mark: {width: 20, height: 20},
  avatar: {width: 50, height: 50, marginLeft: 0, borderRadius: 25},
  group: {flexDirection: 'row', alignItems: 'center', gap: 8, marginTop: 8},
  title: {fontSize: 15, lineHeight: 22, fontWeight: '600', color: shades.text},
  foot: {padding: 16, fontSize: 12, lineHeight: 19, textAlign: 'center', color: shades.quietText},
});
