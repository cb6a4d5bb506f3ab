/*
 * Checks the letters about denied claims from sign-in to the text of the PDF, and the appeal
 * periods for several accounts. The first test goes through the services against a running sandbox
 * and compares what the claims list and the documents list offer; the second calls howToAppeal
 * directly, with no request in between.
 */
import { inflateSync } from 'node:zlib';

import { formatDate } from '@core/format';
import { Business, Claims, Documents } from '@core/models';
import { GET_CLAIMS_SUMMARY_FED } from '@sdks/claims/services/endpoints';
import { GET_DOWNLOAD_PDF_DOCUMENTS, GET_GENERAL_NOTIFICATION_DOCUMENTS } from '@sdks/documents/services/endpoints';
import { connect } from '@testing/backend';
import { sandboxForTests } from '@testing/sandbox';

import { dayFromNow } from '../../clock';
import { findAccount } from '../../members';
import { howToAppeal } from './letters';

const sandbox = sandboxForTests();
const mbrUid = 'c1001';

/**
 * Reads the words back out of a PDF by inflating its streams and decoding the hex texts drawn with
 * Tj, so <48692E> Tj gives "Hi.". Latin-1 maps each byte to one character, which keeps the
 * compressed data intact on its way through a string. It works only while all streams are deflated
 * and texts are written as uppercase hex.
 */
function textOf(pdf: Buffer): string {
  const streams = Array.from(pdf.toString('latin1').matchAll(/stream\r?\n([^]*?)\r?\nendstream/g), ([, data = '']) =>
    inflateSync(Buffer.from(data, 'latin1')).toString('latin1'),
  );
  const shown = streams.join('').matchAll(/<([0-9A-F]+)> Tj/g);
  return Array.from(shown, ([, hex = '']) => Buffer.from(hex, 'hex').toString('latin1')).join(' ');
}

test('a denied claim and the documents lead to one letter, which says why, until when and where to appeal', async () => {
  const { provider, signIn } = connect(sandbox.url, Business.COMMERCIAL);
  await signIn('maria.alvarez');
  const { claims } = await provider.callService(GET_CLAIMS_SUMMARY_FED);
  const denied = claims.filter(({ clmStatusCd }) => clmStatusCd?.code === Claims.ClaimStatusCode.DENIED);
  // A denied claim without a letter yields undefined here.
  const letters = denied.map(({ notifications = [] }) => notifications[0]?.downloadToken);
  expect(letters).toHaveLength(2);

  const params = { category: Documents.NotificationCategory.DENIED_CLAIMS, mbrUid };
  const { data } = await provider.callService(GET_GENERAL_NOTIFICATION_DOCUMENTS.setParams(params));
  // toEqual also compares the order, so both lists must present the letters in the same sequence.
  expect(data.map(({ downloadToken }) => downloadToken)).toEqual(letters);

  const [downloadToken = ''] = letters;
  const pdf = await provider.callService(GET_DOWNLOAD_PDF_DOCUMENTS.setParams({ downloadToken, mbrUid }));
  const text = textOf(Buffer.from(await pdf.arrayBuffer()));
  expect(text).toContain(`Claim ${denied[0]?.clmId}`);
  // The pieces of text are joined by spaces, not line breaks, so .* can reach from the reason to
  // the deadline and on to the address.
  expect(text).toMatch(/needs approval in advance.*appeal until \d.*P\.O\. Box 4100/);
  // A provider in the network must ask for the approval, and can't bill the member for having forgotten it.
  expect(denied[0]?.amount).toMatchObject({ mbrResponsibilityAmt: 0, totalChargeAmt: 1480 });
});

// One account for each appeal period, with the days counted from today because the letter is dated
// dayFromNow(0).
test.each([
  ['maria.alvarez', 180],
  ['walter.brandt', 65],
  ['tanya.brooks', 60],
])('%s can appeal for %d days', (username, days) => {
  const account = findAccount(username);
  if (!account) throw new Error('There is no such account.');
  // Picks the English wording, which the expected "until" relies on.
  const say = (english: string) => english;
  expect(howToAppeal(dayFromNow(0), { account, say })[0]).toContain(`until ${formatDate(dayFromNow(days))}.`);
});
