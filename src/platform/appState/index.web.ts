import type { AppStateService } from './types';

export const appState: AppStateService = {
  current: () => (document.visibilityState === 'hidden' ? 'background' : 'active'),
  onChange(listener) {
    const onChange = () => listener(appState.current());
    document.addEventListener('visibilitychange', onChange);
    return () => document.removeEventListener('visibilitychange', onChange);
  },
};
