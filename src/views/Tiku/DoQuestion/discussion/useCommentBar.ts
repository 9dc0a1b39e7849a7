import {useRef, useState, type ComponentRef} from 'react';
import type {ScrollView, ScrollViewProps, View} from 'react-native';
import {useSafeAreaInsets} from 'react-native-safe-area-context';

import {deviceFacts, isIOS, scaleSize, screenH} from '../../../../utils/device/deviceUtils';
import {useKeyboardSpace} from '../useKeyboardSpace';

/**
 * Follows where the discussion stands. The comment bar takes the place of the bottom tools while it is near: on the
 * screen, but not at the very top of the page. `list` is what scrolls it.
 */
export function useCommentBar(list: () => ComponentRef<typeof ScrollView> | null) {
  const discussion = useRef<ComponentRef<typeof View>>(null);
  const offset = useRef(0);
  const [isNear, setNear] = useState(false);
  const check = () =>
    discussion.current?.measureInWindow((_, top) => setNear(offset.current > 0 && top + scaleSize(50) <= screenH));
  return {
    isNear,
    handleDiscussionRef: discussion,
    onScroll: (({nativeEvent}) => {
      offset.current = nativeEvent.contentOffset.y;
      check();
    }) satisfies ScrollViewProps['onScroll'],
    /** An answer needs the bar even at the top of the page, until the bar closes. */
    showBar: () => setNear(true),
    hideCallback: check,
    /** Scrolls to what lies so far below the start of the discussion. */
    scrollTo: (below: number) => {
      const scroller = list();
      const content = scroller?.getInnerViewRef();
      if (content) discussion.current?.measureLayout(content, (_, top) => scroller?.scrollTo({y: top + below}));
    },
  };
}

/** How far the open bar must rise. All other phones make room for their keyboard by themselves. */
export function useKeyboardLift(): number {
  const space = useKeyboardSpace();
  const {bottom} = useSafeAreaInsets();
  if (isIOS()) return space;
  // Android leaves the navigation bar out of the keyboard's height.
  return space && deviceFacts.brand === 'Xiaomi' ? space + bottom : 0;
}
