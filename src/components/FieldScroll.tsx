import {useRef, type ComponentRef} from 'react';
import {ScrollView, TextInput, type ScrollViewProps} from 'react-native';

import {useKeyboardSpace} from '../hooks/useKeyboardSpace';
import {measureBox} from './measureBox';

const GAP = 12;

/**
 * Scrolls fields in a page or a sheet that ends above the keyboard. An iPhone doesn't keep the one in use in sight when its
 * scroller gets shorter; Android does. (React Native's `automaticallyAdjustKeyboardInsets` would add its room to the page's.)
 */
export function FieldScroll(props: ScrollViewProps) {
  const scroller = useRef<ComponentRef<typeof ScrollView>>(null);
  const isTyping = useKeyboardSpace() > 0;
  const showField = async () => {
    const field = TextInput.State.currentlyFocusedInput();
    const content = scroller.current?.getInnerViewRef();
    if (!field || !content) return;
    const seen = await measureBox(scroller.current!.getNativeScrollRef());
    const written = await measureBox(field);
    if (!seen || !written || written.y + written.height <= seen.y + seen.height) return;
    // A field of another page or sheet lies in none of this one's content.
    field.measureLayout(content, (_, top) => scroller.current?.scrollTo({y: top + written.height + GAP - seen.height}), () => undefined);
  };
  return <ScrollView ref={scroller} keyboardShouldPersistTaps="handled" onLayout={isTyping ? () => void showField() : undefined} {...props} />;
}
