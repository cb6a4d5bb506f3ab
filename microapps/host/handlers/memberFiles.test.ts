/*
 * Checks that files written for a member disappear, whether they come from the core helpers, a
 * micro app's file operations or copies in the cache. The fake device's file list is compared
 * before and after removal, on each system.
 */
import { removeMemberFiles, writeAndPreviewFile, writeFileToDocuments } from '@core/files';
import { onMemberChange, runCleanUp } from '@core/lifecycle';
import { EncodingType } from '@core/models';
import { files } from '@platform/files';
import { fakeDevice } from '@testing/platform/device';

import { createFileOperations } from './files';

const { BASE64 } = EncodingType;
const paths = () => [...fakeDevice.files.keys()];

test('no file outlives its member, whichever screen wrote it, nor an app that was ended', async () => {
  fakeDevice.os = 'ios';
  // Not a member's document, so it must survive each removal.
  const stays = '/documents/store.db';
  await files.write(stays, '', 'utf8');
  const copies = [
    'Camera/card.jpg',
    'DocumentPicker/1/bill.pdf',
    'ImageManipulator/card.jpg',
    'ImagePicker/bill.jpg',
    'shown.pdf',
  ];
  const writeAll = async () => {
    for (const copy of copies) await files.write(`/cache/${copy}`, '', 'utf8');
    await writeAndPreviewFile('Letter', 'pdf', btoa('%PDF-'), BASE64, '');
    await writeFileToDocuments('card', 'png', 'AA==', BASE64);
    const { fileSystem } = createFileOperations('EN');
    await fileSystem.writeFile(`${fileSystem.getDocumentDir()}/eob.pdf`, 'AA==', 'base64');
  };

  // The first round calls the removal directly, with no listener registered; the second lets the
  // logout trigger it.
  await writeAll();
  await removeMemberFiles();
  expect(paths()).toEqual([stays]);

  const stop = onMemberChange(removeMemberFiles);
  await writeAll();
  // Nine is the store, the five copies and one file from each of the three writers.
  expect(paths()).toHaveLength(9);
  await runCleanUp('logout');
  expect(paths()).toEqual([stays]);
  stop();
});

test('on Android no document takes the place of an earlier one, and none outlives its member', async () => {
  fakeDevice.os = 'android';
  const { fileSystem } = createFileOperations('EN');
  // Both rounds use the same names, so four paths mean that neither writer replaced its earlier
  // file.
  for (const text of ['denied', 'approved']) {
    await writeAndPreviewFile('Letter', 'pdf', text, EncodingType.UTF8, '');
    await fileSystem.writeFile(`${fileSystem.getDownloadDir()}/EOB.pdf`, text, 'utf8');
  }
  expect(paths()).toHaveLength(4);
  await removeMemberFiles();
  expect(paths()).toEqual([]);
});
