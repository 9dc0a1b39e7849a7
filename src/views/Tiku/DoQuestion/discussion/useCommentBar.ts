import type {ComponentRef} from 'react';
import type {ScrollViewProps, View} from 'react-native';

/**
 * Whether the comment bar shows in place of the bottom tools: while the discussion's title is on the screen.
 * Give the title and the scroll events of the list that holds it.
 */
export function useCommentBar(_isAnalysisShown: boolean) {
  return {
    isShown: false,
    handleDiscussionRef: (_title: ComponentRef<typeof View> | null) => undefined as void,
    onScroll: (() => undefined) as NonNullable<ScrollViewProps['onScroll']>,
  };
}
