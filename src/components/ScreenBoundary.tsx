import {Suspense, type ReactNode} from 'react';

import {PageLoading} from './PageLoading';

/** What shows while a screen's code is on its way. */
export function ScreenBoundary({children}: {children: ReactNode}) {
  return <Suspense fallback={<PageLoading />}>{children}</Suspense>;
}
