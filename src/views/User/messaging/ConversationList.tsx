import {useState, type ComponentRef, type ReactNode, type Ref} from 'react';
import {ScrollView, View, type NativeScrollEvent, type NativeSyntheticEvent} from 'react-native';

import {Boundary} from '../../../components/Boundary';
import type {ConversationEntry} from '../../../models/app/types';
import {keyOf} from './conversation';
import {ConversationItem, ROW, type RowActions} from './ConversationItem';

const FIRST_ROWS = 10;
/** So many rows stand ready above and below the screen. They change a few at a time, which no finger feels. */
const SPARE = 5;
const STEP = 2;

interface Props extends RowActions {
  list: ConversationEntry[];
  /** Scrolls away with the rows. */
  header?: ReactNode;
  ref?: Ref<ComponentRef<typeof ScrollView>>;
}

/**
 * Rows of one height, of which only those near the screen exist. A `FlatList` draws the frames of all its rows again
 * and builds several anew whenever a message comes, and the scrolling stutters.
 */
export function ConversationList({list, header, ref, ...actions}: Props) {
  const [height, setHeight] = useState(0);
  const [wanted, setWanted] = useState(0);
  const count = height > 0 ? Math.ceil(height / ROW) + STEP + 2 * SPARE : FIRST_ROWS;
  const first = Math.max(0, Math.min(wanted, list.length - count));
  const move = ({nativeEvent}: NativeSyntheticEvent<NativeScrollEvent>) =>
    setWanted(Math.floor(nativeEvent.contentOffset.y / ROW / STEP) * STEP - SPARE);

  return (
    <ScrollView ref={ref} scrollEventThrottle={16} onScroll={move} onLayout={({nativeEvent}) => setHeight(nativeEvent.layout.height)}>
      {header}
      <View style={{height: list.length * ROW, paddingTop: first * ROW}}>
        {list.slice(first, first + count).map((item) => (
          <Boundary key={keyOf(item)} of={item}>
            <ConversationItem item={item} {...actions} />
          </Boundary>
        ))}
      </View>
    </ScrollView>
  );
}
