import { AbstractViewModel } from '../../core/AbstractViewModel';

interface CardState {
  incentive: { data: string[]; error: unknown; loaded: boolean; showError: boolean };
  loading: boolean;
}

export class EstimatedTimeAndIncentivesCardViewModel extends AbstractViewModel<CardState> {
  getInitialState(): CardState {
    return { incentive: { data: [], error: {}, loaded: false, showError: false }, loading: false };
  }

  /** The same for everyone, and so nothing that could fail to load. */
  getIncentive(): void {
    this.setState({ incentive: { ...this.state.incentive, data: ['$0'], loaded: true } });
  }
}
