import {lazy, type ComponentType, type LazyExoticComponent} from 'react';

/** A shared component costs one line here and a small file that shows its states. */
export const entries: Record<string, LazyExoticComponent<ComponentType>> = {
  Page: lazy(() => import('./Page')),
  NormalHeader: lazy(() => import('./NormalHeader')),
  Rows: lazy(() => import('./Rows')),
  Buttons: lazy(() => import('./Buttons')),
  Icon: lazy(() => import('./Icon')),
  Avatar: lazy(() => import('./UserAvatar')),
  Lines: lazy(() => import('./Lines')),
  Field: lazy(() => import('./Field')),
  TextInput: lazy(() => import('./NoScaleTextInput')),
  Empty: lazy(() => import('./EmptyTip')),
  Loading: lazy(() => import('./LoadingView')),
  Errors: lazy(() => import('./Errors')),
  Dialogs: lazy(() => import('./Dialogs')),
  Tour: lazy(() => import('./Tour')),
  Questions: lazy(() => import('./questions')),
  QuestionTools: lazy(() => import('./Tools')),
  Discussion: lazy(() => import('./Discussion')),
  TikuTiles: lazy(() => import('./TikuTiles')),
  TikuLists: lazy(() => import('./TikuLists')),
  Linkage: lazy(() => import('./Linkage')),
  Share: lazy(() => import('./SocialShare')),
  VideoPlayer: lazy(() => import('./VideoPlayer')),
  HomeCards: lazy(() => import('./HomeCards')),
  Pictures: lazy(() => import('./Pictures')),
};
