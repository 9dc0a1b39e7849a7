/*
 * Lets the student choose a week or a month, has the plan of that range made as a PDF, previews it
 * and shares it. Each choice goes through check in usePlanFile, which asks the server for the
 * range and then opens the authority gate; the gate's agreement runs make, which downloads the
 * file. The outcome state carries the progress back to the page and picks exactly one preview.
 * Requests can overlap, so the newest range is kept in a ref and late answers for an older one are
 * dropped.
 */
import {lazy, Suspense, useEffect, useEffectEvent, useRef, useState} from 'react';
import {Image, Pressable, Text, View} from 'react-native';

import AuthorityHoc, {type AuthorityHandle} from '../../components/Authority/AuthorityHoc';
import {createStyles} from '../../components/createStyles';
import EmptyTip from '../../components/EmptyTip';
import {Page} from '../../components/Page';
import {PageLoading} from '../../components/PageLoading';
import {shades} from '../../components/shades';
import Touchable from '../../components/Touchable';
import {hasOpenWheelPicker, openWheelPicker} from '../../components/Wheel';
import {useParams} from '../../hooks/useParams';
import {askToWriteStorage} from '../../host/storagePermission';
import {StudyPlan} from '../../host/StudyPlan';
import ImageRes from '../../image/ImageRes';
import {studyPlanApi} from '../../services/studyPlanApi';
import {monthName, monthOf, monthOfName, shortDay, today, weekOf} from '../../utils/dates/calendarDays';
import {getMonthDayArr} from '../../utils/dates/monthGrids';
import {writesFreely} from '../../utils/device/appAuthority';
import {isRefusal} from '../../utils/request/mayPass';
import {loginStore} from '../../utils/storage/stores';
import {Toast} from '../../utils/Toast';
import {pictures} from './pictures';
import {downloadPlan} from './planFile';
import {monthRange, planPdfName, planPdfUrl, weekRange, type PlanFileRange} from './planPdf';
import {WeekRangePicker} from './running/WeekRangePicker';

/** The PDF reader is large: it loads with the first file. */
const PdfView = lazy(async () => ({default: (await import('../../components/PdfView')).PdfView}));

/**
 * The student is asked for the storage permission only where writesFreely() says no; otherwise the
 * right side never runs.
 */
const mayWriteFiles = async (): Promise<boolean> => writesFreely() || askToWriteStorage();

/** What became of the range that was chosen last. */
type Outcome = {state: 'checking' | 'making' | 'none' | 'waiting'} | {state: 'made'; file: string};

/** The plan of a week or a month as a PDF, to look at and to keep. */
export default function SavePlan() {
  const styles = useStyles();
  const {endMonth: given = ''} = useParams<'SavePlan'>();
  // A link may hold anything; without a month the choice ends with this one.
  const endMonth = /^\d{4}-\d{2}$/.test(given) ? given : '';
  const [mode, setMode] = useState<'w' | 'm'>('w');
  const [day, setDay] = useState(today);
  // Week and month are kept apart, so switching between the tabs brings back the last choice of
  // each.
  const [month, setMonth] = useState(() => monthOf(today()));
  const [isPicking, setPicking] = useState(false);
  const {outcome, check, gate} = usePlanFile();

  const switchTo = (next: 'w' | 'm') => {
    setMode(next);
    // Works with next, because mode still holds the old tab during this render. The retry button
    // calls this with the current mode and so checks the same range once more.
    void check(next === 'w' ? weekRange(day) : monthRange(month));
  };
  // An effect event reads the current day and check without making them dependencies, so the
  // effect below can run for the mount alone.
  const begin = useEffectEvent(() => check(weekRange(day)));
  // The void keeps the promise out of the effect's return value, which React would take for a
  // cleanup function.
  useEffect(() => void begin(), []);

  const chooseMonth = () => {
    // A second press while a wheel is open must not open another one over it.
    if (hasOpenWheelPicker()) return;
    // The stored month is split into the two wheel entries. For example, 2024-03 gives 2024年 and,
    // since Number drops the leading zero, 3月.
    openWheelPicker({
      title: '日期',
      data: getMonthDayArr(endMonth).yearList,
      selected: [`${month.slice(0, 4)}年`, `${Number(month.slice(5))}月`],
      onConfirm(names) {
        // The wheel hands back its parts separately. Joined, as in 2024年3月, they are turned back
        // into the stored form of a month.
        const next = monthOfName(names.join(''));
        setMonth(next);
        void check(monthRange(next));
      },
    });
  };
  const isMade = outcome.state === 'made';
  // Saving shares the file that the preview shows. In any other state there is no file path to
  // pass on, so a toast says so.
  const save = () => (isMade ? void StudyPlan.shareStudyPlan?.(outcome.file) : Toast.show({text: '暂无保存的计划'}));
  // The chosen day may be any day of the week; the label and the picker work with the ends of the
  // week around it.
  const [monday, sunday] = weekOf(day);

  return (
    <Page
      isFixed
      title="预览"
      action={
        <Touchable style={styles.save} onPress={save}>
          <Text style={isMade ? styles.saveText : styles.saveQuiet}>保存</Text>
        </Touchable>
      }
    >
      <View style={styles.choice}>
        <View role="tablist" style={styles.modes}>
          {(['w', 'm'] as const).map((each) => (
            <Pressable key={each} role="tab" aria-selected={each === mode} style={[styles.mode, each === mode && styles.chosenMode]} onPress={() => switchTo(each)}>
              <Text style={each === mode ? styles.chosenName : styles.modeName}>{each === 'w' ? '周计划' : '月计划'}</Text>
            </Pressable>
          ))}
        </View>
        <Text style={styles.heading}>时间范围</Text>
        <Touchable style={styles.range} onPress={() => (mode === 'w' ? setPicking(true) : chooseMonth())}>
          <Text style={styles.rangeText}>{mode === 'w' ? `${monday.slice(0, 4)}年${shortDay(monday)} - ${shortDay(sunday)}` : monthName(month)}</Text>
          <Image source={ImageRes.arrow_right} style={styles.arrow} />
        </Touchable>
      </View>
      <Text style={[styles.heading, styles.previewHeading]}>保存效果预览</Text>
      <View style={styles.preview}>
        {outcome.state === 'none' && <EmptyTip text={`本${mode === 'w' ? '周' : '月'}无学习计划`} img={pictures.weekEmpty} />}
        {outcome.state === 'waiting' && <EmptyTip text="还没有生成预览" button={{label: '重新生成', onPress: () => switchTo(mode)}} />}
        {outcome.state === 'checking' && <PageLoading />}
        {outcome.state === 'making' && (
          <>
            <PageLoading />
            <Text style={styles.making}>生成预览图中...</Text>
          </>
        )}
        {isMade && (
          <Suspense fallback={<PageLoading />}>
            <PdfView url={outcome.file} />
          </Suspense>
        )}
      </View>
      {gate}
      <WeekRangePicker
        visible={isPicking}
        selectDay={monday}
        endMonth={endMonth}
        handleToggleVisible={() => setPicking(false)}
        handleSelectDayRange={(picked) => {
          // The picked day goes straight into the check as well, since the day state changes only
          // with the next render.
          setDay(picked);
          void check(weekRange(picked));
        }}
      />
    </Page>
  );
}

/** Asks whether a range has a plan, then for the right to keep a file, and has the PDF made. Only the newest range counts. */
function usePlanFile() {
  const gate = useRef<AuthorityHandle>(null);
  // A ref, not state: running calls must see the latest range at once, while a value from their
  // own render would be stale. Ranges are compared by identity, not by content.
  const newest = useRef<PlanFileRange>(undefined);
  const [outcome, setOutcome] = useState<Outcome>({state: 'checking'});

  const check = async (range: PlanFileRange) => {
    // Set before the first await, so from here on the answers of earlier checks no longer match
    // and are dropped.
    newest.current = range;
    setOutcome({state: 'checking'});
    try {
      // The list itself is not used; what counts is whether the request succeeds. A refusal
      // becomes the state none, any other failure becomes waiting with an error toast.
      await studyPlanApi.getWeekStudyPlanList(range);
    } catch (failure) {
      // The range may have changed while the request ran. Without this check an old failure would
      // overwrite the state of the newer choice.
      if (newest.current !== range) return;
      // A dead spot says nothing about the plan.
      const isUnknown = !isRefusal(failure as {code?: number});
      if (isUnknown) Toast.showError(failure);
      return setOutcome({state: isUnknown ? 'waiting' : 'none'});
    }
    if (newest.current !== range) return;
    // Agreement runs make, which may already have moved the state on by the time this resolves.
    // The update below therefore looks at the current state and turns only checking into waiting,
    // leaving making or made alone.
    await gate.current?.authority();
    // Until the student agrees there is nothing to show.
    if (newest.current === range) setOutcome((now) => (now.state === 'checking' ? {state: 'waiting'} : now));
  };
  // Takes no range from the gate but reads the newest one, then holds on to it, so the file name,
  // the address and the state all belong to the same choice.
  const make = async () => {
    const range = newest.current;
    if (!range) return;
    // Returns false when the range is outdated and undefined when the state was set, because
    // setOutcome returns nothing. The catch below relies on that difference.
    const settle = (next: Outcome) => newest.current === range && setOutcome(next);
    settle({state: 'making'});
    try {
      // Without the permission nothing is downloaded, and the student gets the waiting preview
      // with its retry button.
      if (!(await mayWriteFiles())) return void settle({state: 'waiting'});
      const token = (await loginStore.get()) ?? '';
      settle({state: 'made', file: await downloadPlan(planPdfUrl(range, token), planPdfName(range))});
    } catch {
      // The toast appears only if the failed range is still the newest. A failure for a range that
      // was left behind stays silent.
      if (settle({state: 'waiting'}) !== false) Toast.show({text: '文件下载失败'});
    }
  };
  return {outcome, check, gate: <AuthorityHoc ref={gate} type={6} handleArgee={make} />};
}

const useStyles = createStyles({
  save: {justifyContent: 'center', height: '100%', paddingHorizontal: 16},
  saveText: {fontSize: 16, color: shades.accentText},
  saveQuiet: {fontSize: 16, color: shades.quietText},
  choice: {padding: 16, backgroundColor: shades.surface},
  modes: {flexDirection: 'row', padding: 3, borderRadius: 10, backgroundColor: shades.inset},
  mode: {flex: 1, alignItems: 'center', justifyContent: 'center', height: 36, borderRadius: 8},
  chosenMode: {backgroundColor: shades.surface},
  modeName: {fontSize: 14, color: shades.quietText},
  chosenName: {fontSize: 14, fontWeight: '600', color: shades.accentText},
  heading: {marginTop: 16, fontSize: 15, lineHeight: 21, fontWeight: '600', color: shades.text},
  range: {flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between', height: 44},
  rangeText: {fontSize: 15, color: shades.softText},
  arrow: {width: 12, height: 12},
  previewHeading: {marginBottom: 10, paddingHorizontal: 16},
  preview: {flex: 1},
  making: {position: 'absolute', top: '58%', right: 0, left: 0, fontSize: 13, textAlign: 'center', color: shades.quietText},
});
