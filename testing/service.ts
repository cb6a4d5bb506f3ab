import { ServiceError } from '@core/errors';
import { Features } from '@core/features';
import type { Logger, Metrics, NavigationHandler } from '@core/host';
import { Business, type Language, type MemberContext } from '@core/models';
import type { ParamValue, ServiceContext, ServiceEndpoint, ServiceProvider, ServiceState } from '@core/service';

export interface RecordedCall {
  key: string;
  params: Record<string, ParamValue>;
  body: unknown;
}

/** By endpoint key: a wire body, an error to reject with, or a function from the call to either. */
export type CannedAnswers = Record<string, ((call: RecordedCall) => unknown) | object | string | undefined>;

export const testMember = {
  business: Business.COMMERCIAL,
  profile: { primaryId: 'member-1', firstName: 'Dana', lastName: 'Rivers' },
} satisfies MemberContext;

/** What the provider rejects with when the back end answers `status`. */
export function httpError(status: number, body: Record<string, unknown> = {}): ServiceError {
  return new ServiceError({ [ServiceError.DATA]: body, ...body, status });
}

export function fakeLogger(): jest.Mocked<Logger> {
  return { debug: jest.fn(), error: jest.fn(), info: jest.fn(), warn: jest.fn() };
}

export function fakeMetrics(): jest.Mocked<Metrics> {
  return { startTrace: jest.fn(), stopTrace: jest.fn(), trackAction: jest.fn(), trackState: jest.fn() };
}

export function fakeNavigationHandler(): jest.Mocked<NavigationHandler> {
  return { canLinkTo: jest.fn((_action: string) => true), linkTo: jest.fn(), requestHideChat: jest.fn() };
}

/** Answers from `answers`, which a test may change between calls, else from `defaults`, and records every call. */
export function fakeServiceProvider(
  answers: CannedAnswers = {},
  defaults: CannedAnswers = {},
): ServiceProvider & { calls: RecordedCall[] } {
  const calls: RecordedCall[] = [];
  return {
    calls,
    async callService<TResponse>(endpoint: ServiceEndpoint<TResponse>, body?: unknown) {
      const call = { key: endpoint.configKey, params: Object.fromEntries(endpoint.getParams() ?? []), body };
      calls.push(call);
      const source = call.key in answers ? answers : defaults;
      if (!(call.key in source)) throw new Error(`The test has no answer for ${call.key}`);
      const canned = source[call.key];
      const answer: unknown = await (typeof canned === 'function' ? canned(call) : canned);
      if (answer instanceof Error) throw answer;
      return endpoint.asResponse(answer);
    },
  };
}

interface ServiceSetup<TContent, TFeature, TState> {
  answers?: CannedAnswers;
  content?: TContent;
  /** The flags that are on. */
  features?: TFeature[];
  language?: Language;
  /** Laid over a state that holds `testMember`. */
  state?: TState;
}

/** The context of a service or adapter under test, with a member signed in. */
export function fakeServiceContext<
  TContent = undefined,
  TFeature extends string = never,
  TState extends object = object,
>(
  setup?: ServiceSetup<TContent, TFeature, TState>,
): ServiceContext<TContent, TFeature, TState & Required<ServiceState>> & {
  logger: jest.Mocked<Logger>;
  serviceProvider: { calls: RecordedCall[] };
};
export function fakeServiceContext(setup: ServiceSetup<unknown, string, object> = {}): object {
  const context: ServiceContext = {
    content: setup.content,
    features: new Features({}, setup.features ?? []),
    language: setup.language ?? 'EN',
    logger: fakeLogger(),
    serviceProvider: fakeServiceProvider(setup.answers),
    state: { memberContext: testMember, ...setup.state },
    setState(update) {
      context.state = { ...context.state, ...(typeof update === 'function' ? update(context.state) : update) };
    },
  };
  return context;
}

/**
 * A service over canned answers:
 *
 *     const { service, calls } = buildService(CommercialClaimsService, { content, answers: { GET_LETTERS: letters } });
 */
export function buildService<TService, TContext extends object>(
  Service: new (context: TContext) => TService,
  setup?: { answers?: CannedAnswers; features?: string[] } & Partial<Omit<TContext, 'features' | 'state'>> & {
      state?: TContext extends { state?: infer TState } ? Partial<TState> : never;
    },
): { service: TService; context: TContext & { logger: jest.Mocked<Logger> }; calls: RecordedCall[] };
export function buildService(
  Service: new (context: object) => unknown,
  { answers, features, state, ...fields }: ServiceSetup<unknown, string, object> = {},
): object {
  const context = Object.assign(fakeServiceContext({ answers, features, state }), fields);
  return { service: new Service(context), context, calls: context.serviceProvider.calls };
}
