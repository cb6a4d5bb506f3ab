/*
 * Checks that saving all cards writes a printed one to storage and reports success, and that a
 * card without pictures leads to an error alert with nothing written. The hook runs under the real
 * alert and card data providers, with storage and the component context replaced by mocks.
 */
import { PatientIdentifierType } from '@models/lib/common';
import {
  HealthIdentificationCardStatus,
  IdCardIdentifierType,
  type IdCardPatient,
  IdCardType,
} from '@models/lib/idcard';
import { act, renderHook } from '@testing-library/react-native';

import { IdCardDataContextProvider } from '../data/IdCardDataContext';
import { AlertContextProvider, useAlertContext } from '../page/AlertContext';
import { useSaveCards } from './useSaveCards';

/**
 * Kept outside the factory so that the tests can count the writes.
 */
const mockSetItem = jest.fn(async () => {});
// The rest of the runtime stays real, since the alert context is built with its
// createRequiredContext.
jest.mock('@microapps/runtime', () => ({
  ...jest.requireActual<object>('@microapps/runtime'),
  usePersistentStorage: () => ({ getItem: async () => undefined, removeItem: async () => {}, setItem: mockSetItem }),
}));
// With empty content the alerts have no text, so the test compares their ids.
jest.mock('../useIdCardComponentContext', () => ({
  useIdCardComponentContext: () => ({ content: {}, logger: { error: () => {} } }),
}));

const patientWith = (frontImageUri?: string): IdCardPatient => ({
  healthIdentificationCard: [
    {
      cardType: IdCardType.NORMAL,
      frontImageUri,
      identifier: { type: IdCardIdentifierType.IdCardId, value: '1' },
      status: HealthIdentificationCardStatus.Active,
    },
  ],
  identifier: [{ type: PatientIdentifierType.EncryptedMemberId, value: 'A' }],
  name: { family: 'Alvarez', given: ['Maria'] },
});

test.each([
  ['with a picture is saved', 'data:', 'downloadColdStateSuccess', 1],
  ['without pictures is not, and the page says so', undefined, 'downloadColdStateError', 0],
])('a card %s', async (_name, image, alert, writes) => {
  // The mock is shared by both cases, so the write of the first would otherwise count in the
  // second.
  mockSetItem.mockClear();
  const patient = patientWith(image);
  const { result } = await renderHook(() => ({ ...useSaveCards(), ...useAlertContext() }), {
    wrapper: ({ children }) => (
      <AlertContextProvider>
        <IdCardDataContextProvider idCardData={{ patient: [patient] }}>{children}</IdCardDataContextProvider>
      </AlertContextProvider>
    ),
  });
  // `saveAll` resolves even when saving fails, because the hook catches the error and turns it
  // into an alert.
  await act(() => result.current.saveAll());
  expect([...result.current.alerts.keys()]).toEqual([alert]);
  expect(mockSetItem).toHaveBeenCalledTimes(writes);
});
