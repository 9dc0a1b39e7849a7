/*
 * Draws a page of labelled controls and runs either of two tours over it. Each control puts its
 * view into a map under its zone number. A button calls `startTour` with a function that looks
 * these views up, measures them and joins each box to the look of its zone. A toast follows once
 * the tour's promise has resolved.
 */
import {useRef, type ComponentRef} from 'react';
import {Text, View} from 'react-native';

import {createStyles} from '../../components/createStyles';
import {measureBox} from '../../components/measureBox';
import {toast} from '../../components/Overlay/toast';
import {shades} from '../../components/shades';
import {startTour, type TourZone} from '../../components/Tour/startTour';
import {WideButton} from '../../components/WideButton';
import {registerCopilot} from '../../utils/copilotConfigList';
import {normalStudyCopilotStep, vipStudyCopilotStep} from '../../utils/copilotConfigList/StudyStepConfig';
import {State} from '../State';

// Runs once as this module loads, so before either button can be pressed.
registerCopilot();

/**
 * A zone not yet measured: `text` is for drawing only and is taken out again in `lead`, where
 * `box` is added.
 */
type Control = Omit<TourZone, 'box'> & {text: string};
const title: Control = {zone: 2, text: '初级会计职称', maskOffset: 8};
const change: Control = {zone: 3, text: '切换', maskOffset: 18};
const plan: Control = {zone: 4, text: '签约'};
const questions: Control = {zone: 5, text: '我的问答'};
const more: Control = {zone: 6, text: '更多'};
const study: Control = {zone: 1, text: '学习', maskOffset: 10, isCircle: true};
/**
 * Layout order only: flattened, the zones run 2, 3, 4, 5, 1, 6, so the number and not the position
 * tells them apart.
 */
const rows: Control[][] = [[title, change], [plan, questions], [study, more]];

/** A page with as many controls as the tour has steps. */
export default function TourEntry() {
  const styles = useStyles();
  // A ref, since filling it must not draw the page again.
  const views = useRef(new Map<number, ComponentRef<typeof View>>());

  async function lead(tourKey: string) {
    const measure = ({text: _, ...look}: Control) =>
      measureBox(views.current.get(look.zone) ?? null).then((box): TourZone => ({...look, box}));
    // Passed as a function, so the boxes are measured when `startTour` asks for them.
    // `Promise.all` keeps the order of `rows` and rejects if one measurement does.
    await startTour(tourKey, () => Promise.all(rows.flat().map(measure)));
    toast('导览结束');
  }

  return (
    <State name="startTour" style={styles.page}>
      <WideButton label="没有学习计划" onPress={() => void lead(normalStudyCopilotStep)} />
      <WideButton label="有学习计划" onPress={() => void lead(vipStudyCopilotStep)} />
      {rows.map((row) => (
        <View key={row[0]?.zone} style={styles.row}>
          {row.map(({zone, text}) => (
            <View key={zone} ref={(view) => void (view && views.current.set(zone, view))} style={styles.control}>
              <Text style={styles.text}>{text}</Text>
            </View>
          ))}
        </View>
      ))}
    </State>
  );
}

const useStyles = createStyles({
  page: {justifyContent: 'space-between', height: 600, paddingHorizontal: 16},
  row: {flexDirection: 'row', justifyContent: 'space-between', padding: 16, borderRadius: 8, backgroundColor: shades.surface},
  control: {padding: 4},
  text: {fontSize: 15, color: shades.text},
});
