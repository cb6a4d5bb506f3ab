import { QueryClientProvider } from '@tanstack/react-query';
import { type ReactNode, useEffect, useRef, useState } from 'react';

import { onChange, onMemberChange, type SharedTopic } from '@core/lifecycle';
import { keysOf } from '@core/utils';

import { makeQueryClient } from './makeQueryClient';

/** The procedures whose answers a change makes stale. */
const STALE_AFTER = {
  claims: [['claims', 'v1', 'summary']],
  communicationPreferences: [['profile', 'v1', 'goDigital']],
  // The cards come with the e-mail address to which they are sent.
  contactDetails: [
    ['profile', 'v1', 'addresses'],
    ['idcard', 'v1', 'idCards'],
  ],
} satisfies Partial<Record<SharedTopic, string[][]>>;

/** Holds the micro app's answers for as long as it is mounted and its member signed in. */
export function CacheClientProvider({ children, language }: { children: ReactNode; language: string }) {
  const [queryClient] = useState(makeQueryClient);
  const shownLanguage = useRef(language);

  useEffect(() => {
    const listeners = [
      onMemberChange(() => queryClient.clear()),
      ...keysOf(STALE_AFTER).map((topic) =>
        onChange(topic, () => {
          for (const procedure of STALE_AFTER[topic]) void queryClient.invalidateQueries({ queryKey: [procedure] });
        }),
      ),
    ];
    return () => {
      for (const stop of listeners) stop();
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
