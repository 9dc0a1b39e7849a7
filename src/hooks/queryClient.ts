import {QueryClient} from '@tanstack/react-query';

/** Reads belong to their screen: nothing is tried again, shared or kept after it has closed. */
export const queryClient = new QueryClient({
  defaultOptions: {
    queries: {retry: false, gcTime: 0, staleTime: 0, refetchOnWindowFocus: false, refetchOnReconnect: false, networkMode: 'always'},
  },
});
