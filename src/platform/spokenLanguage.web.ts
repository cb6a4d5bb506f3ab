import { type ReactNode, useEffect } from 'react';

/** The locale that screen readers speak in, which a browser takes from the page. */
export function SpokenLanguage({ children, value }: { children: ReactNode; value: string }) {
  useEffect(() => {
    document.documentElement.lang = value;
  }, [value]);
  return children;
}

export const useSpokenLanguage = () => undefined;
