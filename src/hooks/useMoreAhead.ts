import {useRef, useState} from 'react';
import type {ScrollViewProps} from 'react-native';

type Listeners = Required<Pick<ScrollViewProps, 'onLayout' | 'onContentSizeChange' | 'onScroll'>>;

/** Sizes come in fractions of a point. */
const NOTHING = 1;

/** Whether a row that scrolls sideways goes on beyond its end. The row takes the listeners. */
export function useMoreAhead(): [hasMore: boolean, listeners: Listeners] {
  const row = useRef({room: 0, length: 0, passed: 0});
  const [hasMore, setMore] = useState(false);
  const measure = (change: Partial<typeof row.current>) => {
    row.current = {...row.current, ...change};
    const {room, length, passed} = row.current;
    setMore(room > 0 && length - passed - room > NOTHING);
  };
  return [
    hasMore,
    {
      onLayout: ({nativeEvent: {layout}}) => measure({room: layout.width}),
      onContentSizeChange: (length) => measure({length}),
      onScroll: ({nativeEvent: {contentOffset}}) => measure({passed: contentOffset.x}),
    },
  ];
}
