/*
 * Shows papers that the caller has loaded and adds a clean-up mode, in which the student ticks
 * papers and clears their practice records. The mode and the ticked ids live here; CleanUpPage
 * changes them through callbacks, and each row learns of the mode through its scene. Opening a
 * paper is left to the caller.
 */
import {useState} from 'react';
import {FlatList, StyleSheet} from 'react-native';

import {Boundary} from '../../../components/Boundary';
import {LoadState} from '../../../components/LoadState';
import {useFresh} from '../../../hooks/useFresh';
import type {Read} from '../../../hooks/useRequest';
import {tikuApi} from '../../../services/tikuApi';
import type {PaperListItem} from '../../../services/tikuRecords';
import {CleanUpPage} from '../components/CleanUpPage';
import {ExaminationItem, TikuEmpty} from '../components/tikuComponents';

interface Props {
  title: string;
  /** What an empty list says. */
  empty: {title: string; subTitle: string};
  /**
   * Only these three are needed, so a caller that already holds its list can pass a plain object,
   * as CustomTestPaper does.
   */
  papers: Pick<Read<PaperListItem[]>, 'data' | 'loading' | 'reload'>;
  handleOpen: (paper: PaperListItem) => void;
}

/** The papers of one kind: each opens, or has its practice records cleared. */
export function PaperList({title, empty, papers, handleOpen}: Props) {
  const {data, reload} = papers;
  const [isCleanUp, setCleanUp] = useState(false);
  const [checkedItems, setCheckedItems] = useState<number[]>([]);
  useFresh(reload);

  // Entering and leaving both drop the ticks, so no choice carries over into a later round.
  const switchCleanUp = (isOn: boolean) => {
    setCleanUp(isOn);
    setCheckedItems([]);
  };
  // Builds on the latest state, so quick ticks do not overwrite one another. Ids keep the order of
  // ticking: 5, then 2, then 5 unticked leaves [2].
  const select = (isChecked: boolean, id: number) =>
    setCheckedItems((chosen) => (isChecked ? [...chosen, id] : chosen.filter((other) => other !== id)));
  const clean = async () => {
    // A refusal becomes false instead of a rejection; the mode and the ticks then stay as they are
    // for another try.
    const isCleaned = await tikuApi.clearQuestionRecord({exam_ids: checkedItems}).then(
      () => true,
      () => false,
    );
    if (isCleaned) {
      switchCleanUp(false);
      // Not awaited, because the clearing has succeeded whatever becomes of the reload.
      void reload();
    }
    return isCleaned;
  };

  return (
    <CleanUpPage
      title={title}
      tip="确定删除试卷的练习记录？删除以后，答题记录无法恢复（此操作不会影响考试模式的考试记录）"
      isCleanUp={isCleanUp}
      handleCleanUp={switchCleanUp}
      hasChoice={checkedItems.length > 0}
      handleClean={clean}
    >
      <FlatList
        data={data}
        keyExtractor={({id}) => String(id)}
        contentContainerStyle={styles.list}
        ListEmptyComponent={
          <LoadState {...papers}>
            <TikuEmpty {...empty} background="transparent" />
          </LoadState>
        }
        renderItem={({item}) => (
          <Boundary of={item}>
            <ExaminationItem
              data={item}
              scene={isCleanUp ? 'Cleanup' : 'Normal'}
              checkedItems={checkedItems}
              handleSelect={select}
              redirect={() => handleOpen(item)}
            />
          </Boundary>
        )}
      />
    </CleanUpPage>
  );
}

/**
 * `flexGrow` lets the content fill the height when the list is empty.
 */
const styles = StyleSheet.create({list: {flexGrow: 1, gap: 10, paddingTop: 12, paddingHorizontal: 15, paddingBottom: 40}});
