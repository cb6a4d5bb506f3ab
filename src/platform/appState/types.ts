import type { Unsubscribe } from '../emitter';

export type AppActivity = 'active' | 'inactive' | 'background';

export interface AppStateService {
  current(): AppActivity;
  onChange(listener: (state: AppActivity) => void): Unsubscribe;
}
