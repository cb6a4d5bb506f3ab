import { AbstractViewModel, type LoadingState } from '../../core/AbstractViewModel';

export abstract class RewardsViewModel<State extends LoadingState> extends AbstractViewModel<State> {
  protected override async read(getChanges: () => Promise<Partial<State>>): Promise<boolean> {
    const isRead = await super.read(getChanges);
    if (this.state.error) {
      // A retry reads the editors' texts anew too: they may be what is at fault.
      this.services.badgesContentService.forget();
      this.services.rewardsContentService.forget();
    }
    return isRead;
  }
}
