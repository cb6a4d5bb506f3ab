import { screen, userEvent } from '@testing-library/react-native';

import { AppUrl, Business } from '@core/models';
import { files } from '@platform/files';
import { renderScreen } from '@testing/render';
import { type CannedAnswers, httpError } from '@testing/service';

import { DocumentsFeatures as Flag, Screen } from './contract';
import { DocumentsNavigator } from './DocumentsNavigator';
import { mockLetter, mockNotice } from './mocks';

const open = (name: Screen, options: Parameters<typeof renderScreen>[1]) =>
  renderScreen(<DocumentsNavigator />, { hosted: true, params: { screen: name }, ...options });

const press = async (role: 'button' | 'link' | 'radio', name: string | RegExp) =>
  userEvent.press(await screen.findByRole(role, { name }));

afterEach(() => jest.restoreAllMocks());

test("the landing offers the member's cards, with a badge only for a count that is a number", async () => {
  await open(Screen.DOCUMENTS_LANDING_SCREEN, {
    answers: { GET_UNREAD_DOCUMENT_COUNT: { metadataInfo: { BILLING: 'n/a', GENERAL: '3', GRIEVANCE_APPEAL: '5' } } },
    features: [Flag.BILLING_LETTERS, Flag.GENERAL_NOTIFICATIONS, Flag.NOTIFICATION_LETTER_STATUS],
  });
  expect(await screen.findByRole('link', { name: /^General Letters.*3 new$/ })).toBeVisible();
  expect(screen.getByRole('link', { name: /^Billing Letters.*payments$/ })).toBeVisible();
  expect(screen.queryByText(/Grievance|Forms/)).toBeNull();
});

test('a plan without any kind of document says so', async () => {
  await open(Screen.DOCUMENTS_LANDING_SCREEN, { features: [Flag.DOCUMENTS] });
  expect(await screen.findByText('There are no documents here')).toBeVisible();
});

describe('letters', () => {
  const features = [Flag.GENERAL_NOTIFICATIONS, Flag.NOTIFICATION_LETTER_STATUS];

  test('a failed list loads again on request, and an empty one leads to Member Services', async () => {
    const answers: CannedAnswers = { GET_GENERAL_NOTIFICATION_DOCUMENTS: httpError(503) };
    const { navigationHandler } = await open(Screen.GENERAL_NOTIFICATIONS, { answers, features });
    const retry = await screen.findByRole('button', { name: /try again/i });
    answers.GET_GENERAL_NOTIFICATION_DOCUMENTS = { data: [] };
    await userEvent.press(retry);

    await userEvent.press(await screen.findByText('contact us'));
    expect(navigationHandler.linkTo).toHaveBeenCalledWith({ action: AppUrl.CONTACT_US });
  });

  test('of hundreds only those near the screen are drawn', async () => {
    const data = Array.from({ length: 300 }, (_unused, index) => ({ ...mockLetter, uuid: `letter-${index}` }));
    await open(Screen.GENERAL_NOTIFICATIONS, { answers: { GET_GENERAL_NOTIFICATION_DOCUMENTS: { data } }, features });
    expect((await screen.findAllByTestId('documents.letter')).length).toBeLessThan(60);
  });

  test('a type that needs a flag is withheld without it', async () => {
    const answers = { GET_GENERAL_NOTIFICATION_DOCUMENTS: { data: [{ ...mockLetter, letterType: 'Birthday' }] } };
    await open(Screen.GENERAL_NOTIFICATIONS, { answers, features });
    expect(await screen.findByText('Your letters are not available in the app right now.')).toBeVisible();
  });

  test.each([
    ['its download fails', { answers: { GET_DOWNLOAD_PDF_DOCUMENTS: httpError(500) } }, 0],
    ['the back end does not confirm it', { answers: { UPDATE_NOTIFICATIONS: { status: 'failure' } } }, 1],
    ['a representative opens it', { member: { emulation: { representativeId: 'R1' } } }, 0],
  ])('a letter stays new when %s', async (_case, options, updates) => {
    const { calls } = await open(Screen.GENERAL_NOTIFICATIONS, { ...options, features });
    await press('link', /View letter/);
    await screen.findByRole('link', { busy: false, name: /View letter/ });
    expect(calls('UPDATE_NOTIFICATIONS')).toHaveLength(updates);
    expect(screen.getByText('New')).toBeVisible();
  });
});

describe('tax documents', () => {
  test('a file that cannot be written is reported like a failed download', async () => {
    jest.spyOn(files, 'write').mockRejectedValue(new Error('The disk is full'));
    await open(Screen.TAX_DOCUMENTS, {});
    await press('link', 'Standard PDF: Form 1095-B');
    expect(await screen.findByText("We couldn't open this document")).toBeVisible();
  });

  test('a delivery choice that cannot be saved stays in the open drawer', async () => {
    await open(Screen.TAX_DOCUMENTS, { answers: { UPDATE_COMMUNICATION_PREFERENCE: httpError(500) } });
    await press('link', 'Choose how you get these forms');
    await press('radio', /Email/);
    await press('button', 'Apply');
    expect(await screen.findByText(/couldn't save your choice/)).toBeVisible();
    expect(screen.getByRole('radio', { name: /Email/ })).toBeChecked();
  });
});

test('notices are searched by what their cards show, in the language of the app and without accents', async () => {
  const denial = { ...mockNotice, documentType: 'Appeal Denial', id: 'notice-2', referenceNumber: 'UM2' };
  await open(Screen.NOTICES_OF_ACTION, {
    answers: { GET_MEMBER_NOTICES: [mockNotice, denial] },
    business: Business.TOLVA,
    language: 'ES',
  });
  await userEvent.type(await screen.findByPlaceholderText('Buscar avisos'), 'APELACION');
  expect(screen.getByText('UM2')).toBeVisible();
  expect(screen.queryByText(mockNotice.referenceNumber)).toBeNull();
});
