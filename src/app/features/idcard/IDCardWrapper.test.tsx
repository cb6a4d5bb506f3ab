/*
 * Renders the ID card feature against canned back-end answers and checks what a member sees:
 * loading and retry, full screen, saving, e-mailing and wallets. The helpers below open the screen
 * with chosen flags, press by accessibility label and build a list answer for one member. Device,
 * keychain and service are replaced for each case where it needs them.
 */
import { screen, userEvent, waitFor } from '@testing-library/react-native';
import { Image } from 'react-native';

import { consoleLog } from '@core/utils';
import { device } from '@platform/device';
import { keychain } from '@platform/keychain';
import { IDCardFeatures as Flag } from '@sdks/idcard/contract';
import { mockTransientRecord } from '@sdks/idcard/mocks';
import { CommercialProfileService } from '@sdks/profile';
import { fakeDevice } from '@testing/platform/device';
import { renderScreen } from '@testing/render';
import { type CannedAnswers, httpError } from '@testing/service';

import { getHasOfflineIdCards } from './getHasOfflineIdCards';
import { IDCardWrapper } from './IDCardWrapper';

/**
 * Answers that are left out fall back to those of the test harness, which do hold a card.
 */
const open = (features: Flag[], answers?: CannedAnswers) =>
  renderScreen(<IDCardWrapper />, { answers, features, hosted: true });
const press = async (name: string) => userEvent.press(await screen.findByLabelText(name));
/**
 * One contract with one member; the argument adds that member's cards, ready or transient.
 */
const listOf = (cards: object) => ({
  LIST_ID_CARDS: { contracts: [{ member: [{ firstName: 'Maria', lastName: 'Alvarez', mbrUid: 'c1001', ...cards }] }] },
});

// Gives pictures a fixed size of 856 by 540 through the callback, since no real image is loaded
// here.
beforeEach(() => void jest.spyOn(Image, 'getSize').mockImplementation(async (_uri, report) => report?.(856, 540)));
afterEach(() => jest.restoreAllMocks());

test('a list of the wrong shape fails, and trying again reaches the back end', async () => {
  // An object stands where the contracts should be an array, so the request succeeds but its
  // content is refused.
  const answers: CannedAnswers = { LIST_ID_CARDS: { contracts: {} } };
  await open([], answers);
  await screen.findByLabelText('Try again');
  // Changes the very object that the screen was opened with, so the second request gets a good
  // list. The code is padded with spaces on purpose: it must still read as subscriber and spouse.
  Object.assign(answers, listOf({ idCards: [{ idCardUid: '1', levelOfCards: ' SS ' }] }));
  await press('Try again');
  expect(await screen.findByText(/subscriber and spouse/)).toBeVisible();
});

test('the cards do not wait for the e-mail address of the profile', async () => {
  // This promise never settles, so the card can appear only if nothing on its way waits for the
  // address.
  jest.spyOn(CommercialProfileService.prototype, 'getPrimaryEmail').mockReturnValue(new Promise(() => undefined));
  await open([]);
  expect(await screen.findByTestId('idCard.front.0')).toBeVisible();
});

test('a card in full screen is a picture that an iPhone can read out', async () => {
  await open([]);
  await userEvent.press(await screen.findByTestId('idCard.front.0'));
  expect(await screen.findByRole('img', { name: /^Front of the card/ })).toBeVisible();
});

test('a phone without a screen lock says so, and a failed save shows an alert', async () => {
  // Together these make a real phone that has no screen lock and whose keychain refuses to write.
  jest.replaceProperty(device, 'isEmulator', false);
  jest.spyOn(device, 'isPinOrFingerprintSet').mockResolvedValue(false);
  jest.spyOn(keychain, 'set').mockRejectedValue(new Error('no passcode'));
  jest.spyOn(consoleLog, 'error').mockImplementation();
  await open([Flag.DOWNLOAD_ID_CARD, Flag.DOWNLOAD_ID_CARD_ALERT]);
  await screen.findByText('Set a screen lock to save your card');

  await press('Save to phone');
  await press('Save now the ID card of Maria Alvarez');
  expect(await screen.findByText('We couldn’t save your card')).toBeVisible();
  // The failed save must leave nothing behind that the login screen would count as a saved card.
  expect(await getHasOfflineIdCards()).toBe(false);
});

test('an unavailable card is asked for once for each address, and one refusal fails it', async () => {
  const EMAIL_UNAVAILABLE_ID_CARD = ({ body }: { body: unknown }) =>
    JSON.stringify(body).includes('b@') ? httpError(500) : {};
  const { calls } = await open([Flag.EMAIL], {
    ...listOf({ transientCards: [mockTransientRecord] }),
    EMAIL_UNAVAILABLE_ID_CARD,
  });
  await press('Email');
  await userEvent.paste(await screen.findByTestId('idCard.email'), 'a@example.com, b@example.com');
  await press('Email it when ready');

  expect(await screen.findByText('We couldn’t send your request')).toBeVisible();
  // Two addresses make two requests, so the refused one was not sent again.
  expect(calls('EMAIL_UNAVAILABLE_ID_CARD')).toHaveLength(2);
});

test('a representative’s phone keeps no card', async () => {
  // The save and wallet flags are all on, so it is the representative's id that takes the buttons
  // away.
  await renderScreen(<IDCardWrapper />, {
    features: [Flag.DOWNLOAD_ID_CARD, Flag.APPLE_WALLET, Flag.GOOGLE_WALLET],
    hosted: true,
    member: { emulation: { representativeId: 'R1' } },
  });
  // Waits for the card first; otherwise the buttons could be missing merely because nothing has
  // loaded.
  await screen.findByTestId('idCard.front.0');
  expect(screen.queryByLabelText(/^(Save to phone|Add to .* Wallet)$/)).toBeNull();
});

test.each([
  ['android', 'Add to Google Wallet', 'https://pay.google.com/gp/v/save/signed-pass'],
  ['ios', 'Add to Apple Wallet', 'https://passes.example.com/id-card.pkpass'],
] as const)('on %s the card is handed to the wallet', async (os, label, url) => {
  fakeDevice.os = os;
  // Both wallets are enabled in both runs, so the platform alone decides which button is there and
  // which link opens.
  await open([Flag.APPLE_WALLET, Flag.GOOGLE_WALLET]);
  await press(label);
  await waitFor(() => expect(fakeDevice.openedUrls).toEqual([url]));
});
