import { consoleLog } from '@core/utils';

import { AbstractViewModel } from '../../core/AbstractViewModel';
import { ApiFailure } from '../../devices/services/ApiFailure';

export interface LoadingState {
  /** Of the last load. */
  error?: ApiFailure;
  loading: boolean;
}

/** Keeps what it has read until a later read has arrived. */
export abstract class LoadingViewModel<State extends LoadingState> extends AbstractViewModel<State> {
  private lastRead = 0;

  protected async read(getChanges: () => Promise<Partial<State>>): Promise<void> {
    const read = ++this.lastRead;
    this.uiState.next({ ...this.state, error: undefined, loading: true });
    try {
      const changes = await getChanges();
      // The member may have opened another of the same kind meanwhile.
      if (read === this.lastRead) this.uiState.next({ ...this.state, ...changes, loading: false });
    } catch (error) {
      consoleLog.warn('Failed to load rewards', error);
      // A retry reads the editors' texts anew too: they may be what is at fault.
      this.services.badgesContentService.cache.content.clear();
      this.services.rewardsContentService.cache.content.clear();
      if (read === this.lastRead) this.uiState.next({ ...this.state, error: new ApiFailure(error), loading: false });
    }
  }
}
