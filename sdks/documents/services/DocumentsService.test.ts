/*
 * Exercises both document services through their public methods, with canned answers keyed by
 * endpoint name in place of a back end. The adapters are thus tested together with the service
 * that calls them. The cases concentrate on odd input: empty fields, offsets in dates, unknown
 * types, counts that aren't numbers and missing lists.
 */
import { Documents } from '@core/models';
import { mockPdf } from '@core/service';
import { buildService } from '@testing/service';

import { mockLetter, mockNotice } from '../mocks';
import { CommercialDocumentsService } from './CommercialDocumentsService';
import { TolvaDocumentsService } from './TolvaDocumentsService';
import type { LetterDTO } from './wire';

const { NotificationCategory: Category } = Documents;

/**
 * Sends one letter through the commercial service. The given fields overwrite those of the mock,
 * so a test states just what it is about.
 */
function lettersOf(category: Documents.NotificationCategory, letter: Partial<LetterDTO> & { claimId?: string }) {
  const answers = { GET_GENERAL_NOTIFICATION_DOCUMENTS: { data: [{ ...mockLetter, ...letter }] } };
  return buildService(CommercialDocumentsService, { answers }).service.getGeneralNotifications(category);
}

describe('letters', () => {
  test('empty fields are absent, and the subject is in title case', async () => {
    // The roman numeral is sent in lower case to show that title casing gives "II" and not "Ii".
    const letter = { claimId: '', letterDate: '', letterSubType: 'PLAN CHANGE NOTICE ii' };
    await expect(lettersOf(Category.GENERAL, letter)).resolves.toMatchObject([
      {
        claimId: undefined,
        contractId: mockLetter.hcid,
        letterDate: undefined,
        letterSubType: 'Plan Change Notice II',
      },
    ]);
  });

  // The offsets put the same instant on another day in UTC: 00:30 at +14:00 is 10:30 on 28
  // February, and 23:30 at -11:00 is 10:30 on 2 March. The day as written must win over both.
  test.each(['2026-03-01', '2026-03-01T00:30:00+14:00', '2026-03-01T23:30:00-11:00'])(
    'a letter dated %s keeps its day',
    async (letterDate) => {
      const [letter] = await lettersOf(Category.GENERAL, { letterDate });
      expect(letter?.letterDate?.toISODate()).toBe('2026-03-01');
    },
  );

  test('only the claim categories refuse a letter of another type', async () => {
    // The same letter is sent under both categories, so the category alone explains the different
    // outcomes.
    const birthday = { letterType: 'Birthday' };
    await expect(lettersOf(Category.GENERAL, birthday)).resolves.toMatchObject([birthday]);
    await expect(lettersOf(Category.DENIED_CLAIMS, birthday)).rejects.toThrow('Unknown LetterTypeDTO: Birthday');
  });

  test('unread counts are read from the start of their text', async () => {
    // Covers leading space with trailing text, a zero that must stay 0, and text without any
    // number, which becomes NaN.
    const answers = {
      GET_UNREAD_DOCUMENT_COUNT: { metadataInfo: { BILLING: ' 12+', GENERAL: '0', GRIEVANCE_APPEAL: 'n/a' } },
    };
    const { service } = buildService(CommercialDocumentsService, { answers });
    await expect(service.getUnreadDocumentCount()).resolves.toEqual({
      Billing: 12,
      General: 0,
      GRIEVANCE_APPEAL: Number.NaN,
    });
  });
});

test('a back end that leaves out its empty lists has no documents, and one that answers otherwise has failed', async () => {
  // Gives the same answer to three reads. `allSettled` waits for all of them, so one rejection
  // doesn't hide how the others ended.
  const read = (answer: object) => {
    const answers = {
      GET_GENERAL_NOTIFICATION_DOCUMENTS: answer,
      GET_GRIEVANCE_APPEAL_DOCUMENTS: answer,
      GET_TAX_DOCUMENTS: answer,
    };
    const { service } = buildService(CommercialDocumentsService, { answers });
    return Promise.allSettled([
      service.getGeneralNotifications(Category.GENERAL),
      service.getGrievanceAppealNotifications(),
      service.getTaxDocuments(),
    ]);
  };
  // An empty object counts as a member without documents, but an object with an unexpected key and
  // no list must not pass for an empty list.
  await expect(read({})).resolves.toEqual(Array(3).fill({ status: 'fulfilled', value: [] }));
  await expect(read({ unexpected: 1 })).resolves.toMatchObject(Array(3).fill({ status: 'rejected' }));
});

test('a download asks for the standard version unless told otherwise, and gives base64', async () => {
  const { calls, service } = buildService(CommercialDocumentsService, {
    answers: { GET_DOWNLOAD_PDF_DOCUMENTS: mockPdf },
  });
  // `atob` undoes the base64, and a PDF starts with the marker %PDF.
  expect(atob(await service.getDocument('token'))).toMatch(/^%PDF/);
  expect(calls[0]?.params).toEqual({ accessibilityIndicator: false, downloadToken: 'token', mbrUid: 'member-1' });
});

// The first notice uses the texts of the back end. The second uses the app's own "InfoRequest" and
// a source in the wrong case. Neither is recognised, so both fields become undefined while the
// notice itself is kept.
test.each([
  [
    { documentType: 'Info Request', source: 'OnDemand' },
    { source: 'OnDemand', type: 'InfoRequest' },
  ],
  [
    { documentType: 'InfoRequest', source: 'ONDEMAND' },
    { source: undefined, type: undefined },
  ],
])('a notice sent as %j is read as %j', async (sent, expected) => {
  const { service } = buildService(TolvaDocumentsService, {
    answers: { GET_MEMBER_NOTICES: [{ ...mockNotice, ...sent }] },
  });
  await expect(service.getMemberNotices()).resolves.toMatchObject([expected]);
});
