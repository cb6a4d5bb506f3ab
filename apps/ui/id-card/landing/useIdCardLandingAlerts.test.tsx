/*
 * Checks which notes the landing page raises for one patient, and that they behave when closed or
 * translated. The hook runs inside the real alert provider, and the tests read the resulting texts
 * from its context. Only the component context is mocked, with features and language held in
 * variables that a test can change.
 */
import {
  Feature,
  HealthIdentificationCardStatus,
  IdCardIdentifierType,
  type IdCardPatient,
  IdCardType,
} from '@models/lib/idcard';
import { act, renderHook } from '@testing-library/react-native';

import { AlertContextProvider, useAlertContext } from '../page/AlertContext';
import { useIdCardLandingAlerts } from './useIdCardLandingAlerts';

/**
 * Jest lifts `jest.mock` above the imports and lets its factory use outer variables only if their
 * names start with `mock`. These two are read at each hook call, so a change shows at the next
 * render.
 */
let mockFeatures = new Set<Feature>();
let mockLanguage = 'EN';
jest.mock('../useIdCardComponentContext', () => ({
  useIdCardComponentContext: () => ({
    content: {
      idCardInfoMessage: `${mockLanguage} info`,
      mailToMeAlert: `${mockLanguage} mail`,
      newIdCardAvailableAlert: `${mockLanguage} \${nextYear}`,
    },
    features: mockFeatures,
  }),
}));

/**
 * Leaving out `frontImageUri` gives a card without a picture, and setting `jointAgency` holds back
 * the info message.
 */
const patientWith = (change: { frontImageUri?: string; jointAgency?: string }): IdCardPatient => ({
  healthIdentificationCard: [
    {
      cardType: IdCardType.NORMAL,
      frontImageUri: change.frontImageUri,
      identifier: { type: IdCardIdentifierType.IdCardId, value: '1' },
      status: HealthIdentificationCardStatus.Active,
    },
  ],
  identifier: [],
  name: { family: 'Alvarez', given: ['Maria'] },
  supportingInfo: { jointAgencyAgreementMessageType: change.jointAgency },
});
const printed = patientWith({ frontImageUri: 'data:' });

const open = (patient: IdCardPatient) =>
  renderHook(
    () => {
      // Runs beside useAlertContext in one callback, so both use the same provider and `texts`
      // shows what the hook has added.
      useIdCardLandingAlerts({ patient: [patient] });
      const { alerts, removeAlert } = useAlertContext();
      return { removeAlert, texts: [...alerts.values()].map(({ content }) => content) };
    },
    { wrapper: AlertContextProvider },
  );

beforeEach(() => {
  mockFeatures = new Set([Feature.FUTURE_ID_CARDS_AVAILABLE_ALERT, Feature.INFO_MESSAGE, Feature.MAIL_TO_ME]);
  mockLanguage = 'EN';
});
afterEach(() => jest.useRealTimers());

test.each([
  ['in October', '2026-10-31T12:00', printed, ['EN mail', 'EN info']],
  ['in December', '2026-12-01T12:00', printed, ['EN mail', 'EN info', 'EN 2027']],
  ['without pictures', '2026-10-31T12:00', patientWith({}), ['EN mail']],
  ['of a joint agency', '2026-10-31T12:00', patientWith({ frontImageUri: 'data:', jointAgency: 'JAA' }), ['EN mail']],
])('the notes on a card %s', async (_name, now, patient, expected) => {
  // The clock must be set before the hook renders, since the month and year are read during
  // render.
  jest.useFakeTimers({ now: new Date(now) });
  expect((await open(patient)).result.current.texts).toEqual(expected);
});

test('a note that is closed stays away, and the others follow the language', async () => {
  // This test runs on the real clock, so the note about next year would otherwise come or not
  // depending on the date.
  mockFeatures.delete(Feature.FUTURE_ID_CARDS_AVAILABLE_ALERT);
  const { rerender, result } = await open(printed);
  await act(() => result.current.removeAlert('mailToMe'));
  mockLanguage = 'ES';
  await rerender(undefined);
  // The mail note isn't raised again in Spanish, while the one still open is replaced.
  expect(result.current.texts).toEqual(['ES info']);
});
