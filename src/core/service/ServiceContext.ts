import type { Features } from '../features/Features';
import type { Logger } from '../host/logger';
import type { Language, MemberContext } from '../models';
import type { ServiceProvider } from './ServiceProvider';

export interface ServiceState {
  memberContext?: MemberContext;
}

/** Merges fields into the state and leaves the others as they are. */
export type SetState<TState> = (update: Partial<TState> | ((state: TState) => Partial<TState>)) => void;

/** What a feature's services and adapters are built with. It is kept current, so read its fields when needed. */
export interface ServiceContext<TContent = unknown, TFeature extends string = string, TState = ServiceState> {
  content: TContent;
  features: Features<TFeature>;
  language: Language;
  logger: Logger;
  serviceProvider: ServiceProvider;
  state: TState;
  setState: SetState<TState>;
}

/** The least that a service needs. */
export interface BaseServiceContext {
  serviceProvider: ServiceProvider;
  state?: object & ServiceState;
}
