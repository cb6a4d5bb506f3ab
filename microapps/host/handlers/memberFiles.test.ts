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
  const stays = '/documents/store.db';
  await files.write(stays, '', 'utf8');
  const copies = ['Camera/card.jpg', 'DocumentPicker/1/bill.pdf', 'ImageManipulator/card.jpg', 'ImagePicker/bill.jpg'];
  const writeAll = async () => {
    for (const copy of copies) await files.write(`/cache/${copy}`, '', 'utf8');
    await writeAndPreviewFile('Letter', 'pdf', 'AA==', BASE64, '');
    await writeFileToDocuments('card', 'png', 'AA==', BASE64);
    await createFileOperations('EN').fileSystem.writeFile('/documents/eob.pdf', 'AA==', 'base64');
  };

  await writeAll();
  await removeMemberFiles();
  expect(paths()).toEqual([stays]);

  const stop = onMemberChange(removeMemberFiles);
  await writeAll();
  expect(paths()).toHaveLength(8);
  await runCleanUp('logout');
  expect(paths()).toEqual([stays]);
  stop();
});
