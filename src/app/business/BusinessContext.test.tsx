import { PixelRatio, StyleSheet } from 'react-native';

import { ServiceError } from '@core/errors';
import { AppEvent, DebugEvent, eventBus } from '@core/events';
import { CoreFeatures } from '@core/features';
import { Analytics, Brand, Business, Environment, FeatureSet, Icon, Restriction } from '@core/models';
import { vendorSettings } from '@platform/settings';
import { appAnalytics } from '@platform/vendors';
import { AUTH_TAGS, AuthFeatures } from '@sdks/auth/contract';
import { BenefitsFeatures } from '@sdks/benefits/contract';
import { CareFeatures } from '@sdks/care/contract';
import { ChatbotFeatures } from '@sdks/chatbot/contract';
import { GEN_AI_ACTION_PREFIX } from '@sdks/dashboard/contract';
import { EngagementFeatures } from '@sdks/engagement/contract';
import { MessageCenterFeatures } from '@sdks/messagecenter/contract';
import { type AppStateOptions, testAppState } from '@testing/appState';
import { answerCalls } from '@testing/businessContext';
import { vendorCalls } from '@testing/platform/device';
import type { CannedAnswers } from '@testing/service';

import type { AppState } from '../state/appState';
import { tolvaServiceConfig } from '../transport';
import { CommercialBusinessContext } from './CommercialBusinessContext';
import { createBusinessContext } from './createBusinessContext';
import { InMemoryCredentialStorage } from './credentialStorage';

function setUp(options?: AppStateOptions, answers: CannedAnswers = {}, extra?: Partial<AppState>) {
  const state = { current: { ...testAppState(options), ...extra } };
  const context = createBusinessContext(state);
  return { context, calls: answerCalls(context, answers), state };
}

const settle = () => jest.advanceTimersByTimeAsync(0);

beforeEach(() => {
  jest.useFakeTimers();
  // Empties the app-wide cache of remote documents.
  eventBus.emit(DebugEvent.ENVIRONMENT_CHANGED, Environment.PROD);
});

describe('enabled features', () => {
  const { PROGRAMS_ADULT_HEALTH_RISK_ASSESSMENT: adult, PROGRAMS_CHILD_HEALTH_RISK_ASSESSMENT: child } =
    EngagementFeatures;
  const yourCare = EngagementFeatures.PROGRAMS_YOUR_CARE;

  test('come from the public list, the member and the line, and only known ones count', async () => {
    const features = [
      { name: CoreFeatures.MAINTENANCE, isEnabled: true },
      { name: CoreFeatures.GLOBAL_OUTAGE, isEnabled: false },
    ];
    const { context } = setUp(
      { features: [CareFeatures.VIRTUAL_PRIMARY_CARE, 'UNHEARD_OF'] },
      { GET_PUBLIC_FEATURES: { features } },
    );
    await context.fetchPublicFeatures();

    const enabled = [...context.enabledFeatures];
    expect(enabled).toEqual(
      expect.arrayContaining([
        CoreFeatures.MAINTENANCE,
        MessageCenterFeatures.VIRTUAL_PRIMARY_CARE_ACCESS,
        AuthFeatures.ADD_RECOVERY_NUMBER,
      ]),
    );
    expect(enabled.filter((name) => name === 'UNHEARD_OF' || name === 'GLOBAL_OUTAGE')).toEqual([]);
  });

  test('leave out what leads to a partner that the build or the brand does not have', () => {
    const features = [
      BenefitsFeatures.DENTAL_HEALTH_ASSESSMENT,
      CareFeatures.HEADWAY_VIRTUAL_CARE,
      ChatbotFeatures.CHATBOT,
    ];
    const enabledFor = (primaryBrand: Brand) => {
      const { enabledFeatures } = setUp({ features, member: { brand: { brandCodes: [], primaryBrand } } }).context;
      return features.filter((name) => enabledFeatures.has(name));
    };
    expect(enabledFor(Brand.QOV)).toEqual(features);
    jest.replaceProperty(vendorSettings, 'chatToken', '');
    expect(enabledFor(Brand.MLV)).toEqual([BenefitsFeatures.DENTAL_HEALTH_ASSESSMENT]);
    expect(enabledFor(Brand.VOSKAN)).toEqual([]);
  });

  test('debug overrides remove even a default, and add only known features', () => {
    const debugFeatureFlagOverrides = {
      [AuthFeatures.ADD_RECOVERY_NUMBER]: { enabled: false },
      [CoreFeatures.MAINTENANCE]: { enabled: true },
      UNHEARD_OF: { enabled: true },
    };
    const { enabledFeatures } = setUp({}, {}, { debugFeatureFlagOverrides }).context;
    expect(Object.keys(debugFeatureFlagOverrides).filter((name) => enabledFeatures.has(name))).toEqual([
      CoreFeatures.MAINTENANCE,
    ]);
  });

  test.each([
    [{ profile: { under18: true } }, [child, yourCare]],
    [{ profile: undefined }, [adult, yourCare]],
    [{ restrictions: [Restriction.ASCA_RESTRICTION] }, [adult]],
  ])('a Tolva member with %j keeps %j', (member, expected) => {
    const features = [adult, child, yourCare];
    const { enabledFeatures } = setUp({ business: Business.TOLVA, features, member }).context;
    expect(features.filter((name) => enabledFeatures.has(name))).toEqual(expected);
  });

  test('a lazy set is loaded once for a member', async () => {
    const { context, calls } = setUp({}, { GET_LAZY_FEATURES: { features: [{ name: 'A', isEnabled: true }] } });
    await context.getEnabledLazyFeatures(FeatureSet.CLINICAL);
    expect(await context.getEnabledLazyFeatures(FeatureSet.CLINICAL)).toEqual(new Set(['A']));
    context.switchMember();
    await context.getEnabledLazyFeatures(FeatureSet.CLINICAL);
    expect(calls('GET_LAZY_FEATURES')).toHaveLength(2);
  });
});

describe('content', () => {
  const remote = (label: string) => ({ header: { backButtonAccessibilityLabel: label } });

  test('remote texts are picked up when they arrive, and each language has its own', async () => {
    const onUpdate = jest.fn();
    const { remove } = eventBus.on(AppEvent.CONTEXT_UPDATE, onUpdate);
    const { context, calls, state } = setUp({}, { GET_CONTENT: () => remote(`in ${state.current.appLanguage}`) });
    const label = () => context.getAppContent().header.backButtonAccessibilityLabel;

    expect(label()).not.toBe('in EN');
    await settle();
    expect(label()).toBe('in EN');
    expect(context.getAppContent()).toBe(context.getAppContent());

    state.current = testAppState({ language: 'ES' });
    expect(label()).not.toBe('in EN');
    await settle();
    expect(label()).toBe('in ES');
    expect([calls('GET_CONTENT').length, onUpdate.mock.calls.length]).toEqual([2, 2]);
    remove();
  });

  test('texts that arrive together are announced once, and empty ones not at all', async () => {
    const onUpdate = jest.fn();
    const { remove } = eventBus.on(AppEvent.CONTEXT_UPDATE, onUpdate);
    const answers = [remote('a'), remote('b'), {}];
    const { context } = setUp({}, { GET_CONTENT: () => answers.shift() });
    for (const area of ['benefits', 'claims', 'documents'] as const) context.getContentOverrides(area);
    await settle();
    expect(onUpdate).toHaveBeenCalledTimes(1);
    remove();
  });

  test('a failing content service is tried three times, and again at the next request', async () => {
    const { context, calls } = setUp({}, { GET_CONTENT: new ServiceError({ status: 500 }) });
    context.getContentOverrides('claims');
    context.getContentOverrides('claims');
    await jest.advanceTimersByTimeAsync(60_000);
    expect(calls('GET_CONTENT')).toHaveLength(3);

    context.getContentOverrides('claims');
    await settle();
    expect(calls('GET_CONTENT')).toHaveLength(4);
  });
});

test("the branding and theme follow the member's brand, and stay the same otherwise", () => {
  const { context, state } = setUp({ loggedIn: false });
  const { theme } = context;
  state.current = testAppState({ language: 'ES', loggedIn: false });
  expect(context.theme).toBe(theme);

  state.current = testAppState({ member: { brand: { brandCodes: [], primaryBrand: Brand.MLV } } });
  expect([context.brandingContext.brandCode, context.theme.colorScheme.primary]).toEqual(['MLV', '#2E5CC0']);
});

test.each([
  [2, { width: 20 }, 30],
  [1.2, { style: { width: 20 } }, 24],
  [2, { style: { width: '100%' as const } }, '100%'],
])('at font scale %d an icon with %j is %s wide', (fontScale, props, expected) => {
  jest.spyOn(PixelRatio, 'getFontScale').mockReturnValue(fontScale);
  expect(StyleSheet.flatten(setUp().context.getIcon(Icon.WALLET, props).props.style)?.width).toBe(expected);
});

test('an environment that the line lacks fails each call, not the context', async () => {
  const environment = Object.values(Environment).find((candidate) => !(candidate in tolvaServiceConfig))!;
  const state = { current: { ...testAppState({ business: Business.TOLVA }), environment } };
  await expect(createBusinessContext(state).fetchPublicFeatures()).rejects.toThrow(
    `${environment} is not supported, please select Tolva environment.`,
  );
});

describe('analytics', () => {
  const actions = () => vendorCalls('experienceAnalytics', 'trackAction');

  test('a logged-out event carries only its own data, and one failing vendor stops no other', async () => {
    const { context } = setUp({ loggedIn: false });
    const logError = jest.spyOn(context.logger, 'error').mockImplementation();
    jest.spyOn(appAnalytics, 'logEvent').mockRejectedValueOnce(new Error('down'));
    await context.trackAction(AUTH_TAGS.ACTIONS.LOGIN_SIGNIN, { attempt: 2 });

    expect(actions()).toEqual([[AUTH_TAGS.ACTIONS.LOGIN_SIGNIN, { attempt: '2', 'a.authStatus': 'unauthenticated' }]]);
    expect(vendorCalls('attribution', 'logEvent')).toEqual([['appsflyer - authentication - start login']]);
    expect(logError.mock.calls).toMatchObject([['Error logging analytics action', { remote: true }]]);
  });

  test("a commercial member's events wait for the eligibilities, and again after a family switch", async () => {
    const personalization = {
      getPersonalizationSession: async () => ({ personalizedSessionId: 's-1' }),
      publishActionItemInteraction: jest.fn(),
    };
    const context = new CommercialBusinessContext({ current: testAppState() }, async () => personalization);
    const contract = (defaultPlanName: string) => ({ contractUid: 'c', coverageInfo: [], defaultPlanName });

    for (const [index, plan] of ['Gold', 'Silver'].entries()) {
      context.metrics.trackAction('tag');
      await settle();
      expect([actions().length, personalization.publishActionItemInteraction.mock.calls.length]).toEqual([
        index,
        index + 1,
      ]);

      context.resolveEligibilities([contract(plan)]);
      await settle();
      expect(actions()[index]?.[1]).toMatchObject({ 'a.personalizedSessionId': 's-1', 'a.planType': plan });
      context.switchMember();
    }
  });

  test('the press that signs a member out asks for nothing that needs their session', async () => {
    const loadedService = { getPersonalizationSession: jest.fn(), publishActionItemInteraction: jest.fn() };
    const context = new CommercialBusinessContext({ current: testAppState() }, async () => loadedService);
    context.metrics.trackAction('sign out');
    await context.endSession(true);
    expect(loadedService.getPersonalizationSession).not.toHaveBeenCalled();
    expect(loadedService.publishActionItemInteraction).not.toHaveBeenCalled();
  });

  test('using the assistant marks every later event', async () => {
    const { context } = setUp({ business: Business.TOLVA });
    for (const tag of ['first', `${GEN_AI_ACTION_PREFIX} - Ask`, 'last']) await context.trackAction(tag);
    expect(actions()).toMatchObject(
      ['N/A', 'Yes', 'Yes'].map((mark) => [expect.any(String), { [Analytics.GEN_AI_USER]: mark }]),
    );
  });
});

test('credentials stored before the key has arrived are kept, and encrypted when it does', async () => {
  const store = new InMemoryCredentialStorage();
  store.storeCredentials({ refreshToken: 'early-token' });
  await settle();
  expect(JSON.stringify(store)).not.toContain('early-token');
  expect(store.getCredentials()).toEqual({ refreshToken: 'early-token' });
});
