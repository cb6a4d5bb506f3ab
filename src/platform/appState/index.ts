import { AppState } from 'react-native';

import type { AppActivity, AppStateService } from './types';

export type { AppActivity };

const toActivity = (state: unknown): AppActivity => (state === 'background' || state === 'inactive' ? state : 'active');

export const appState: AppStateService = {
  current: () => toActivity(AppState.currentState),
  onChange(listener) {
    const subscription = AppState.addEventListener('change', (state) => listener(toActivity(state)));
    return () => subscription.remove();
  },
};
