/*
 * Checks each reason for refusing a file by changing one valid second file at a time.
 */
import { FileCopyError } from '@core/files';
import { MimeType } from '@core/models';

import { validateFile } from './validateFiles';

test.each([
  [{ size: 4 }, undefined],
  [{ size: 11 }, FileCopyError.EXCEEDS_INDIVIDUAL_FILE_SIZE],
  [{ size: 5 }, FileCopyError.EXCEEDS_TOTAL_ATTACHMENT_SIZE],
  [{ name: 'first.pdf', size: 3 }, FileCopyError.DUPLICATE],
  [{ isPasswordProtected: true }, FileCopyError.PASSWORD_PROTECTED],
  [{ type: MimeType.PNG }, FileCopyError.INVALID_FILE_TYPE],
  [{ size: 0 }, FileCopyError.GENERIC],
])('a second file %j is refused as %s', (changes, expected) => {
  const first = { id: 1, name: 'first.pdf', size: 3, type: MimeType.PDF };
  // With 3 already listed, a size of 4 just reaches the total of 7 and passes, while 5 fits the
  // single limit but makes 8.
  const limits = { singleFileUploadSizeLimit: 5, totalUploadSizeLimit: 7 };
  expect(validateFile({ ...first, id: 2, name: 'second.pdf', size: 1, ...changes }, [first], limits)).toBe(expected);
});
