import { QueryClientProvider } from '@tanstack/react-query';
import { type ReactNode, useEffect, useRef, useState } from 'react';

import { onMemberChange } from '@core/lifecycle';

import { makeQueryClient } from './makeQueryClient';

/** Holds the micro app's answers for as long as it is mounted and its member signed in. */
export function CacheClientProvider({ children, language }: { children: ReactNode; language: string }) {
  const [queryClient] = useState(makeQueryClient);
  const shownLanguage = useRef(language);

  useEffect(() => {
    const stopWatching = onMemberChange(() => queryClient.clear());
    return () => {
      stopWatching();
      queryClient.clear();
    };
  }, [queryClient]);

  // The back end's texts follow the language. What is on screen stays until they come.
  useEffect(() => {
    if (shownLanguage.current === language) return;
    shownLanguage.current = language;
    void queryClient.invalidateQueries();
  }, [language, queryClient]);

  return <QueryClientProvider client={queryClient}>{children}</QueryClientProvider>;
}
