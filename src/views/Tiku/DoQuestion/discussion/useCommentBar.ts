import {useRef, useState, type ComponentRef} from 'react';
import type {ScrollView, ScrollViewProps, View} from 'react-native';

import {scaleSize, screenH} from '../../../../utils/device/deviceUtils';

/**
 * Follows where the discussion stands. The comment bar takes the place of the bottom tools while it is near: on the
 * screen, but not at the very top of a page that scrolls. `list` is what scrolls it.
 */
export function useCommentBar(list: () => ComponentRef<typeof ScrollView> | null) {
  const discussion = useRef<ComponentRef<typeof View>>(null);
  const offset = useRef(0);
  const length = useRef(0);
  /** What the list has without the comment bar and the keyboard. */
  const room = useRef(0);
  const isAnswering = useRef(false);
  const [isNear, setNear] = useState(false);
  const check = () => {
    if (isAnswering.current) return;
    const isAtTop = offset.current <= 0 && length.current > room.current;
    discussion.current?.measure((_x, _y, _width, _height, _left, top) => setNear(!isAtTop && top + scaleSize(50) <= screenH));
  };
  return {
    isNear,
    handleDiscussionRef: discussion,
    /** For the list. */
    scrolling: {
      onScroll({nativeEvent}) {
        offset.current = nativeEvent.contentOffset.y;
        check();
      },
      onLayout({nativeEvent}) {
        room.current = Math.max(room.current, nativeEvent.layout.height);
        check();
      },
      onContentSizeChange(_, height) {
        length.current = height;
        check();
      },
    } satisfies ScrollViewProps,
    /** An answer needs the bar even at the top of the page, until the bar closes. */
    showBar() {
      isAnswering.current = true;
      setNear(true);
    },
    hideCallback() {
      isAnswering.current = false;
      check();
    },
    /** Scrolls to what lies so far below the start of the discussion. */
    scrollTo: (below: number) => {
      const scroller = list();
      const content = scroller?.getInnerViewRef();
      if (content) discussion.current?.measureLayout(content, (_, top) => scroller?.scrollTo({y: top + below}));
    },
  };
}
