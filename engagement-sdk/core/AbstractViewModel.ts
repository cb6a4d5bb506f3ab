import { BehaviorSubject } from '@core/events';
import { watchMember } from '@core/lifecycle';
import { consoleLog } from '@core/utils';

import { ApiFailure, hasFailed } from './ApiFailure';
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

/** How a state says that it is loaded. */
export interface LoadingState {
  /** Of the last load. */
  error?: ApiFailure;
  loading: boolean;
}

/** The same in the care plans and the consultations. */
export interface ApiState {
  apiError?: ApiFailure;
  apiLoading: boolean;
}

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

  /** The last load of each part of the state. */
  private readonly loads = new Map<string, symbol>();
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

  /**
   * Loads what the screen shows, and keeps what it has shown until then. Tells whether the new is there: not after a
   * failure, nor if another load has begun meanwhile.
   */
  protected async read(
    this: AbstractViewModel<State> & { readonly state: ApiState | LoadingState },
    getChanges: () => Promise<Partial<State>>,
  ): Promise<boolean> {
    this.uiState.next({ ...this.state, ...this.describeLoad(true) });
    const changes = await this.latest(getChanges);
    if (!changes) return false;
    if (hasFailed(changes)) {
      this.uiState.next({ ...this.state, ...this.describeLoad(false, changes) });
      return false;
    }
    this.uiState.next({ ...this.state, ...changes, ...this.describeLoad(false) });
    return true;
  }

  protected describeLoad(loading: boolean, error?: ApiFailure): ApiState | LoadingState {
    return { error, loading };
  }

  /**
   * For a state that says it in another way. Gives an answer or its failure, and nothing if the same part of the state
   * was asked for again meanwhile: the member has opened something else, or speaks another language.
   */
  protected async latest<Answer>(ask: () => Promise<Answer>, part = ''): Promise<Answer | ApiFailure | undefined> {
    const load = Symbol(part);
    this.loads.set(part, load);
    const isLatest = () => load === this.loads.get(part);
    try {
      const answer = await ask();
      return isLatest() ? answer : undefined;
    } catch (error) {
      const failure = hasFailed(error) ? error : new ApiFailure(error);
      consoleLog.warn(failure.description ?? 'A wellness screen could not load', failure);
      return isLatest() ? failure : undefined;
    }
  }

  /** For a change that makes old what is on its way. */
  protected dropLoads(): void {
    this.loads.clear();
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
