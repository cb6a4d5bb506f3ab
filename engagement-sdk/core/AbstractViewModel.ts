import { BehaviorSubject } from '@core/events';
import { watchMember } from '@core/lifecycle';

import type { Engagement } from './Engagement';
import type { EngagementServices } from './services';
import type { ServiceParams } from './types';

/** Whatever can be scrolled back to its top: a scroll view or a list. */
export interface Scrollable {
  scrollTo?: (target: { animated?: boolean; y: number }) => void;
  scrollToOffset?: (target: { animated?: boolean; offset: number }) => void;
  scrollToStart?: (options: { animated: boolean }) => void;
}

export type ScrollRef = { readonly current: Scrollable | null };

/**
 * The logic and state of a wellness screen. There is one of each kind, and it stays when its screen closes: the member
 * finds what they left. `useViewModel` hands it out.
 */
export abstract class AbstractViewModel<State extends object> {
  readonly uiState: BehaviorSubject<State>;
  scrollViewRef?: ScrollRef;
  setScrollViewRef: (ref: ScrollRef) => void;

  readonly navigate: Engagement['navigate'];
  readonly navigateReplace: Engagement['navigateReplace'];
  readonly navigateBack: Engagement['navigateBack'];
  readonly track: Engagement['track'];

  private heldServices: EngagementServices;
  private readonly hasMemberLeft = watchMember();

  constructor(readonly engagement: Engagement) {
    this.setScrollViewRef = (ref) => {
      this.scrollViewRef = ref;
    };
    this.uiState = new BehaviorSubject(this.getInitialState());
    this.heldServices = engagement.services.getValue();

    this.navigate = this.whileMemberStays(engagement.navigate);
    this.navigateReplace = this.whileMemberStays(engagement.navigateReplace);
    this.navigateBack = this.whileMemberStays(engagement.navigateBack);
    this.track = this.whileMemberStays(engagement.track);
  }

  /** Runs inside the base constructor, before the subclass has set up anything. */
  abstract getInitialState(): State;

  /** Replaces the given fields whole. */
  setState(partial: Partial<State>): void {
    this.uiState.next({ ...this.state, ...partial });
  }

  get state(): State {
    return this.uiState.getValue();
  }

  get services(): EngagementServices {
    // Work that outlives its member stays with that member's services, which send nothing any more.
    if (!this.hasMemberLeft()) this.heldServices = this.engagement.services.getValue();
    return this.heldServices;
  }

  get serviceParams(): ServiceParams {
    return this.engagement.serviceParams;
  }

  get mbrUid(): string {
    return this.serviceParams.mbrUid;
  }

  get isEmulatedUser(): boolean {
    return this.engagement.config.contextLink.emulated;
  }

  private whileMemberStays<Args extends unknown[]>(operation: (...args: Args) => void) {
    return (...args: Args): void => {
      if (!this.hasMemberLeft()) operation(...args);
    };
  }
}
