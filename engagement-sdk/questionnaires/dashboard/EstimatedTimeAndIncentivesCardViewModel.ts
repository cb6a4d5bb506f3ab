import { consoleLog } from '@core/utils';

import { AbstractViewModel } from '../../core/AbstractViewModel';

interface CardState {
  incentive: { data: string[]; error: unknown; loaded: boolean; showError: boolean };
  loading: boolean;
}

export class EstimatedTimeAndIncentivesCardViewModel extends AbstractViewModel<CardState> {
  getInitialState(): CardState {
    return { incentive: { data: [], error: {}, loaded: false, showError: false }, loading: false };
  }

  getIncentive(): void {
    const { incentive } = this.getInitialState();
    this.setState({ incentive: { ...incentive, loaded: true }, loading: true });
    try {
      this.setState({ incentive: { ...incentive, data: ['$0'], loaded: true }, loading: false });
    } catch (error) {
      consoleLog.warn('Error in getting Incentive API Response', error);
      this.setState({ incentive: { data: [], error, loaded: true, showError: true }, loading: false });
    }
  }
}
