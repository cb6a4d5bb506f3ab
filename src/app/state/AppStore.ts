/*
 * Turns app events and calls from the screens into reducer actions and publishes the outcome as
 * one snapshot. Each later change goes through `dispatch`, which runs the reducer, replaces the
 * business context when the business or environment differs, starts saving the persistent part if
 * that changed, and then tells the subscribers. Events are heard only between `connect` and the
 * call of the function it returns. The public arrow functions can be handed out without their
 * object.
 */
import { AppEvent, AuthEvent, DebugEvent, eventBus, type LogoutRequest } from '@core/events';
import type { BusinessContextConfig, Environment, MemberContext } from '@core/models';

import type { BusinessContext } from '../business/BusinessContext';
import { createBusinessContext } from '../business/createBusinessContext';
import { setSelectedEnvironment } from '../environment';
import { setUpPinning } from '../transport';
import type { AppState, AppStateRef, FeatureFlagOverrides } from './appState';
import { type AppStateAction, appStateReducer } from './appStateReducer';
import { storePersistentState, toPersistedState } from './persistentState';

interface AppSnapshot {
  appState: AppState;
  businessContext: BusinessContext;
  /** That of the business context, which the screens know. */
  revision: string;
}

/**
 * Holds the app state and the business context built for it. It lives outside React so that a change is in force
 * at once: a call made right after the login event already belongs to the member.
 */
export class AppStore implements AppStateRef {
  private appState: AppState;
  private snapshot: AppSnapshot;
  private readonly listeners = new Set<() => void>();

  constructor(initialState: AppState) {
    // Must come first: the business context is given this store, and `current` has to hold a state
    // by then.
    this.appState = initialState;
    const businessContext = createBusinessContext(this);
    this.snapshot = { appState: initialState, businessContext, revision: businessContext.revision };
  }

  get current(): AppState {
    return this.appState;
  }

  /**
   * React compares snapshots by identity, so this hands out the same object until `dispatch`
   * replaces it. Building a record here would make React render without end.
   */
  getSnapshot = (): AppSnapshot => this.snapshot;

  subscribe = (listener: () => void): (() => void) => {
    this.listeners.add(listener);
    return () => this.listeners.delete(listener);
  };

  /** Follows the app's events until the returned function is called. */
  connect(): () => void {
    const subscriptions = [
      eventBus.on(AuthEvent.LOGIN_SUCCESSFUL, (memberContext) => this.logIn(memberContext)),
      eventBus.on(AuthEvent.LOGOUT, (request) => this.logOut(request)),
      eventBus.on(AppEvent.CHANGE_LANGUAGE, (language) => {
        // Comes before the dispatch, which calls the listeners at once; a screen that then asks
        // for a service must not get one made for the old language.
        this.businessContext.forgetServices();
        this.dispatch({ type: 'CHANGE_LANGUAGE', language });
      }),
      eventBus.on(AppEvent.CONTEXT_UPDATE, () => {
        // The dispatch records the new revision in the snapshot, so a second event for the same
        // revision does nothing.
        if (this.businessContext.revision !== this.snapshot.revision) this.dispatch({ type: 'UPDATE_FEATURES' });
      }),
      eventBus.on(AppEvent.PROFILE_UPDATE, (changes) => this.dispatch({ type: 'UPDATE_PROFILE', changes })),
      eventBus.on(DebugEvent.RECORD_PLAY_MODE_CHANGE, (mode) =>
        this.dispatch({ type: 'CHANGE_RECORD_PLAY_MODE', mode }),
      ),
    ];
    void this.businessContext.resendSavedLogs();
    return () => subscriptions.forEach(({ remove }) => remove());
  }

  setBusinessContext = (account: BusinessContextConfig): void => this.dispatch({ type: 'CHANGE_BUSINESS', account });

  updateFeatureFlagOverrides = (overrides: FeatureFlagOverrides): void =>
    this.dispatch({ type: 'CHANGE_DEBUG_FLAGS', overrides });

  updateMockMode = (mockMode: boolean): void => this.dispatch({ type: 'CHANGE_MOCK_MODE', mockMode });

  changeEnvironment = (environment: Environment): void => {
    // A session is only good for the environment that issued it.
    if (this.appState.loggedIn && environment !== this.appState.environment) {
      eventBus.emit(AuthEvent.LOGOUT, { userInteraction: false });
    }
    setSelectedEnvironment(environment);
    this.dispatch({ type: 'CHANGE_ENVIRONMENT', environment });
    // Not awaited, so the switch does not wait for pinning. A failure goes to the logger of the
    // business context in force when it happens.
    setUpPinning(environment).catch((error: unknown) => this.businessContext.logger.error('pinning failed', { error }));
  };

  private get businessContext(): BusinessContext {
    return this.snapshot.businessContext;
  }

  private logIn(memberContext: MemberContext): void {
    // A login on top of a login is a change of member. It is announced while the state still holds
    // the previous one; a first login has nobody to clean up after.
    if (this.appState.loggedIn) this.businessContext.switchMember();
    this.dispatch({ type: 'LOGIN', memberContext });
  }

  private logOut({ changeBusiness, userInteraction }: LogoutRequest): void {
    // Started before the state changes, so that it begins with the member still signed in, and not
    // awaited: the app shows as logged out while the clean-up may still be running.
    void this.businessContext.endSession(userInteraction);
    this.dispatch({ type: 'LOGOUT' });
    if (changeBusiness && changeBusiness !== this.appState.business) {
      this.setBusinessContext({ business: changeBusiness });
    }
  }

  private dispatch(action: AppStateAction): void {
    const previous = this.appState;
    const appState = appStateReducer(previous, action);
    // The reducer returns the very same object for "nothing changed"; then nothing is saved and no
    // listener runs.
    if (appState === previous) return;

    this.appState = appState;
    // Login, logout and language changes keep the business context, and so does another plan or
    // state within the same business.
    const keepsContext = appState.business === previous.business && appState.environment === previous.environment;
    const businessContext = keepsContext ? this.businessContext : createBusinessContext(this);
    this.snapshot = { appState, businessContext, revision: businessContext.revision };

    // Compares only what would be stored, so a profile change, for example, causes no write.
    if (JSON.stringify(toPersistedState(appState)) !== JSON.stringify(toPersistedState(previous))) {
      storePersistentState(appState).catch((error: unknown) =>
        this.businessContext.logger.warn('failed to store appState', { error }),
      );
    }
    this.listeners.forEach((listener) => listener());
  }
}
