/*
 * Runs the file helpers on a fake device and looks at the files that are left, the calls to the
 * platform and the modals on the event bus. Android is the default, where a document is saved to
 * the downloads, registered and opened in a viewer; the tests of the iOS preview and its clean-up
 * set `fakeDevice.os` first. The expectations on `paths()` count on a device that is empty when a
 * test begins.
 */
import { files } from '@platform/files';
import { images } from '@platform/images';
import { permissions } from '@platform/permissions';
import { pickers } from '@platform/pickers';
import { fakeDevice, vendorCalls } from '@testing/platform/device';

import {
  androidDownloadBase64,
  checkAttachmentFileType,
  cleanupDocumentsDirectory,
  cropCameraImage,
  documentPicker,
  DocumentUploadCategories,
  isDocumentPickerError,
  isPasswordProtectedFile,
  readBlobAsDataUrl,
  removeFilteAtPath,
  writeAndPreviewFile,
  writeFileToDocuments,
} from '.';
import { CommonModalEvent, eventBus } from '../events';
import { runCleanUp } from '../lifecycle';
import { EncodingType, MimeType } from '../models';
import { delay } from '../utils';

const { BASE64, UTF8 } = EncodingType;
/**
 * Just enough to pass `assertPdf`, which looks for `%PDF-` near the start of the decoded bytes.
 */
const PDF = btoa('%PDF-1.7');
/** The start of an old Excel workbook, after some of its container. */
const WORKBOOK = `${'\x09\x08'.padEnd(512)}\x09\x08\x10\0\0\x06\x05\0${'\0'.repeat(12)}`;
const paths = () => [...fakeDevice.files.keys()];
/**
 * The title also becomes the file name. This one tries to climb out of its folder and must end up
 * as `Form.pdf`.
 */
const download = { description: 'Saved', mime: MimeType.PDF, showNotification: true, title: '../Form' };

beforeEach(() => jest.spyOn(console, 'warn').mockImplementation(() => {}));
// Also undoes the spies that single tests put on `files` and `permissions`, so that a refusal or a
// pending preview doesn't reach the next test.
afterEach(() => jest.restoreAllMocks());

// An extension that the name already has isn't added again, whatever its dot or case, and path
// separators inside a name turn into underscores.
test.each([
  ['Letter', '.PDF', 'Letter.pdf'],
  ['Letter.pdf', 'pdf', 'Letter.pdf'],
  ['Letter.pdf', '', 'Letter.pdf'],
  ['../../databases/app', '/../pdf', 'databases_app.pdf'],
])('%s with the extension %j is saved and opened as %s', async (name, extension, fileName) => {
  // A blob is read as base64 whatever the encoding argument says, so it goes through the PDF check
  // even with `UTF8`.
  await writeAndPreviewFile(name, extension, new Blob(['%PDF-1.7']), UTF8, 'Saved');
  const [path = ''] = paths();
  expect(path).toMatch(new RegExp(`^/downloads/\\d+/${fileName}$`));
  await expect(files.read(path, 'utf8')).resolves.toBe('%PDF-1.7');
  expect(vendorCalls('files', 'open')).toEqual([[path, MimeType.PDF]]);
  expect(vendorCalls('files', 'registerDownload')).toMatchObject([[{ description: 'Saved', path }]]);
});

// The check runs before the permission is asked for and before the write, so a refused page leaves
// nothing behind.
test.each([
  ['a blob', new Blob(['<html>Try again later</html>'])],
  ['base64', btoa('<html>Try again later</html>')],
  ['text', '<html>'],
  ['nothing', ''],
])('an error page that comes as %s in the place of a PDF is neither saved nor opened', async (_as, page) => {
  await expect(writeAndPreviewFile('Letter', 'pdf', page, BASE64, '')).rejects.toThrow();
  expect(paths()).toEqual([]);
});

test('a PDF may begin after other bytes, and its base64 may have line breaks', async () => {
  // The mark starts at byte 900. `assertPdf` decodes 1368 base64 characters, which make 1368 / 4 *
  // 3 = 1026 bytes, so the mark is still among them. It cuts off twice that length before tidying,
  // to have enough left once the line breaks are gone.
  const pdf = btoa(`${'\n'.repeat(900)}%PDF-1.7${' '.repeat(900)}`).replace(/.{76}/g, '$&\r\n');
  await writeAndPreviewFile('Letter', 'pdf', pdf, BASE64, '');
  expect(paths()).toHaveLength(1);
});

test('the other writers stay in their folders too', async () => {
  await writeFileToDocuments('../card', 'png', 'AA==', BASE64);
  await expect(androidDownloadBase64(PDF, 'pdf', BASE64, download)).resolves.toBe(true);
  expect(paths()).toEqual(['/documents/opened/card.png', expect.stringMatching(/^\/downloads\/\d+\/Form.pdf$/)]);
});

test.each([
  ['for good is told why, and where to change it', 'blocked', 1],
  ['this once is asked again next time', 'denied', 0],
] as const)('whoever keeps the app out of the downloads %s', async (_name, status, expected) => {
  jest.spyOn(permissions, 'request').mockResolvedValue(status);
  const onModal = jest.fn();
  const subscription = eventBus.on(CommonModalEvent.SHOW, onModal);
  await expect(writeAndPreviewFile('Letter', 'pdf', PDF, BASE64, '')).rejects.toThrow();
  subscription.remove();
  expect(paths()).toEqual([]);
  // With 0 expected this compares with an empty list, and so proves that no modal was shown.
  expect(onModal.mock.calls).toEqual(Array(expected).fill([{ preset: 'noStorage' }]));
});

test('a download that fails is not reported as saved', async () => {
  // The file is already written at this point. `androidDownloadBase64` waits for the registration
  // and turns its failure into `false`, while `writeAndPreviewFile` logs it and still opens the
  // file.
  jest.spyOn(files, 'registerDownload').mockRejectedValue(new Error('full'));
  await expect(androidDownloadBase64(PDF, 'pdf', BASE64, download)).resolves.toBe(false);
});

test('on iOS the clean-up removes previewed documents, but not one that is still being opened', async () => {
  fakeDevice.os = 'ios';
  // Exported claims are among them.
  for (const name of ['opened/claims.csv', 'store.db']) await files.write(`/documents/${name}`, '', 'utf8');
  // Stands for a preview that is still loading: until it settles, `whileInUse` keeps the path
  // among those that the clean-up skips.
  const opening = Promise.withResolvers<void>();
  jest.spyOn(files, 'open').mockReturnValue(opening.promise);

  await writeAndPreviewFile('Letter', 'pdf', PDF, BASE64, '');
  await cleanupDocumentsDirectory();
  // The exported claims are gone, the letter is kept because it is in use, and the database lies
  // outside the folder that is cleaned.
  expect(paths()).toEqual(['/documents/store.db', '/documents/opened/Letter.pdf']);

  opening.resolve();
  // Gives `whileInUse` time to release the path and to note that there is something to clean.
  // Without that note the next clean-up would return at once.
  await delay(0);
  await cleanupDocumentsDirectory();
  expect(paths()).toEqual(['/documents/store.db']);
});

test.each([
  ['the member is told', async () => {}, 1],
  ['the next member is not', () => runCleanUp('familySwitch'), 0],
])('where an iPhone cannot show a document, %s', async (_name, meanwhile, expected) => {
  fakeDevice.os = 'ios';
  const onModal = jest.fn();
  const subscription = eventBus.on(CommonModalEvent.SHOW, onModal);
  const opening = Promise.withResolvers<void>();
  jest.spyOn(files, 'open').mockReturnValue(opening.promise);
  await writeAndPreviewFile('Letter', 'pdf', PDF, BASE64, '');
  // `writeAndPreviewFile` began to watch the member when it started the preview, so a family
  // switch now silences the error modal.
  await meanwhile();
  opening.reject(new Error('not supported'));
  // The failure is handled after this turn. Removing the subscription sooner would miss the modal.
  await delay(0);
  subscription.remove();
  expect(onModal).toHaveBeenCalledTimes(expected);
});

test('chosen documents and photos become uniform records', async () => {
  // The two answers for `pickDocuments` are used up in order: first the nameless file, then the
  // scan. With neither a name nor a type, the first gets no extension.
  jest.mocked(pickers.pickDocuments).mockResolvedValueOnce([{ uri: 'file:///a' }]);
  jest.mocked(pickers.pickPhotos).mockResolvedValueOnce([{ name: 'IMG 1.jpg', type: 'image/JPG', uri: 'file:///b' }]);
  jest.mocked(pickers.pickDocuments).mockResolvedValueOnce([{ name: 'scan', type: MimeType.PDF, uri: 'file:///c' }]);
  const [document] = await documentPicker(DocumentUploadCategories.FILES);
  const [scan] = await documentPicker(DocumentUploadCategories.FILES);
  expect(scan?.name).toBe('scan.pdf');
  const [photo] = await documentPicker(DocumentUploadCategories.PHOTO, { pickMultiple: true });
  expect(document).toMatchObject({ fileCopyUri: 'file:///a', name: 'unknown' });
  // Ids come from one counter shared by all pickers, so only the distance to the scan is known
  // here, not the number itself.
  expect(photo).toEqual({
    fileCopyUri: 'file:///b',
    id: scan!.id + 1,
    name: 'IMG 1.jpg',
    size: 0,
    type: MimeType.JPEG,
  });
});

test('documents that cannot be taken over reject with a picker error', async () => {
  jest.mocked(pickers.pickDocuments).mockRejectedValueOnce(new Error('copy failed'));
  // The `catch` turns the rejection into the verdict of `isDocumentPickerError`. Had the picker
  // given a list, the result would not be `true`. A photo picker that fails gives an empty list
  // instead.
  await expect(documentPicker(DocumentUploadCategories.FILES).catch(isDocumentPickerError)).resolves.toBe(true);
});

// In a workbook the place of the bytes decides: both long samples contain `\x2f\0`, but only the
// one that has it right after `WORKBOOK` is protected. The word that marks a PDF means nothing
// there.
test.each([
  [MimeType.PDF, 'trailer << /Encrypt 5 0 R >>', true],
  [MimeType.PDF, 'trailer << /Root 1 0 R >> Encryp', false],
  [MimeType.PDF, '', false],
  [MimeType.XLS, `${WORKBOOK}\x2f\0\x06\0`, true],
  [MimeType.XLS, `${WORKBOOK}\x42\0\x02\0\x2f\x06 \x2f\0`, false],
  [MimeType.XLS, 'Encrypt', false],
])('a %s file holding %j is password-protected: %s', async (type, content, expected) => {
  await files.write('/cache/picked', content, 'utf8');
  await expect(isPasswordProtectedFile({ fileCopyUri: 'file:///cache/picked', id: 1, name: 'a', type })).resolves.toBe(
    expected,
  );
});

test('a blob without a type reads as a PDF', async () => {
  await expect(readBlobAsDataUrl(new Blob(['a']))).resolves.toBe('data:application/pdf;base64,YQ==');
});

test('a photo is cropped to the framed window', async () => {
  // x = 1000 * 0.1 = 100 and y = 2000 * 0.3 = 600. The far edges lie at 1000 * 0.9 = 900 and 2000
  // * 0.65 = 1300, which leaves 800 by 700.
  await cropCameraImage({ top: 0.3, bottom: 0.35, left: 0.1, right: 0.1 }, { uri: 'photo', width: 1000, height: 2000 });
  expect(images.crop).toHaveBeenCalledWith('photo', { x: 100, y: 600, width: 800, height: 700 }, expect.any(Number));
});

test.each([
  ['..', '..'],
  ['/data/data/app/databases/main', 'db'],
  ['file:///etc/hosts', ''],
  ['%2e%2e%2fsecret', 'pdf'],
  ['..\\..\\secret', 'pdf'],
  ['letter', '/../../secret'],
  ['letter\u0000.exe', 'pdf'],
  ['', ''],
])('the hostile name %j with the extension %j is one file in its folder', async (name, extension) => {
  const path = await writeFileToDocuments(name, extension, 'text', UTF8);
  // One segment that begins with a word character and goes on with word characters and dots, so no
  // separator, percent sign or leading dot gets through. An empty name must still give a file.
  expect(path).toMatch(/^\/documents\/opened\/\w[\w.]*$/);
  // Removing by the returned path shows that it is where the file really went, and that nothing
  // was written elsewhere.
  await removeFilteAtPath(path);
  expect(paths()).toEqual([]);
});

test('an attachment is a document or a picture', () => {
  const types = [MimeType.PDF, MimeType.JPEG, MimeType.ZIP, 'text/html', undefined];
  expect(types.filter(checkAttachmentFileType)).toEqual([MimeType.PDF, MimeType.JPEG]);
});
