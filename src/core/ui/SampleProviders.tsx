import { QueryClient, QueryClientProvider } from '@tanstack/react-query';
import type { PropsWithChildren } from 'react';
import { Provider } from 'react-redux';

import { store } from '@/core/store/store';

const client = new QueryClient();

/** For a sample of the workshop whose component reads the store or a flag. */
export const SampleProviders = ({ children }: PropsWithChildren) => (
  <Provider store={store}>
    <QueryClientProvider client={client}>{children}</QueryClientProvider>
  </Provider>
);
