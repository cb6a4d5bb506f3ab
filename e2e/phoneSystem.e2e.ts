/*
 * Runs the app's own phone bundles, without a browser, through cases that depend on the operating
 * system: picking a photo, showing a document, a changed text size and an old launch link. The
 * tests read what they need from the phone, stop it, and only then compare, so a failed
 * expectation leaves no phone running.
 */
import type { RemotePhone } from './phone/launch';
import { expect, startPhone, test } from './phone/test';

const MEMBER = 'maria.alvarez';
const MEGABYTE = 1024 * 1024;

test.slow();

/** A claim's EOB, which the system shows. */
async function openEob(phone: RemotePhone): Promise<string[]> {
  await phone.logIn(MEMBER);
  await phone.open('/claims');
  await phone.press({ name: /Priya Raman/ });
  await phone.press({ name: 'Explanation of benefits' });
  await phone.arrive('EOB');
  return phone.systemScreens();
}

test('Android takes a photo whose copy is small enough', async ({ sandbox }) => {
  // The original is eleven times the copy. The 1.0 MB expected below is the copy's size, so a
  // check against the original would show here.
  const photo = { copy: MEGABYTE, original: 11 * MEGABYTE };
  const { phone, stop } = await startPhone('android', sandbox, { photo });
  await phone.logIn(MEMBER);
  await phone.open('/claims/submit');
  await phone.press({ name: 'claims.submissionCenter.SUBMIT_CLAIM' });
  // Two questions of the claim form, each answered and then confirmed with Next.
  for (const answer of [/^A supplemental benefit/, /^Health screening/]) {
    await phone.press({ name: answer });
    await phone.press({ name: /^Next$/ });
  }
  await phone.press({ name: 'claims.attachFile.attachButton' });
  await phone.press({ name: /choose from my photos/i });
  await phone.arrive('Attachments');
  const texts = await phone.texts();
  stop();
  expect(texts).toContain('bill.jpg');
  expect(texts).toContain('1.0 MB');
});

test('Android 9 shows a document', async ({ sandbox }) => {
  // API level 28 is Android 9.
  const { phone, stop } = await startPhone('android', sandbox, { androidVersion: 28 });
  const screens = await openEob(phone);
  stop();
  expect(screens).toEqual(['a document']);
});

test('an iPhone shows a document whose base64 has line breaks and lacks its padding', async ({ sandbox }) => {
  // Without its line breaks the text has 11 characters, one short of a multiple of four, so a
  // strict decoder would refuse it.
  await sandbox.answer('GET_CLAIMS_EOB', { content: 'JVBE\r\nRi0x\r\nLjc' });
  const { phone, stop } = await startPhone('ios', sandbox);
  const screens = await openEob(phone);
  stop();
  expect(screens).toEqual(['a document']);
});

test('Android keeps the member signed in when the text of the phone is enlarged', async ({ sandbox }) => {
  const { phone, stop } = await startPhone('android', sandbox);
  await phone.logIn(MEMBER);
  await phone.enlargeText();
  const texts = await phone.texts();
  stop();
  expect(texts).toContain('Maria Alvarez');
});

test('Android does not lead to an old link when it starts the app anew', async ({ sandbox }) => {
  const { phone, stop } = await startPhone('android', sandbox, { oldLaunchUrl: 'tavrin://documents' });
  await phone.logIn(MEMBER);
  const texts = await phone.texts();
  stop();
  expect(texts).toContain('Maria Alvarez');
});
