import { createContext, use } from 'react';

/** The locale that screen readers speak in. It reaches no further down than the element that names it. */
export const SpokenLanguage = createContext<string | undefined>(undefined);

/** Only iPhones heed it. */
export const useSpokenLanguage = () => ({ accessibilityLanguage: use(SpokenLanguage) });
