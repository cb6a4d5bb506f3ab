/*
 * Checks that a previewed letter opens for everyone, but is registered as a download only when
 * nobody is emulating the member.
 */
import { writeAndPreviewFile } from '@core/files';
import { EncodingType } from '@core/models';
import { vendorCalls } from '@testing/platform/device';
import { renderScreen } from '@testing/render';

import { SensitiveFileCleanup } from './SensitiveFileCleanup';

test.each([
  ['the member’s own phone', undefined, 1],
  ['a representative’s phone', { representativeId: 'R1' }, 0],
])('a letter that is opened stays in the downloads of %s', async (_whose, emulation, kept) => {
  // The component has to be mounted first, because its effect is what sets whether downloads are
  // kept.
  await renderScreen(<SensitiveFileCleanup>{null}</SensitiveFileCleanup>, { hosted: true, member: { emulation } });
  await writeAndPreviewFile('Letter', 'pdf', btoa('%PDF-1.7'), EncodingType.BASE64, 'Saved');
  expect(vendorCalls('files', 'open')).toHaveLength(1);
  // Without emulation one download is registered; with representative `R1` there is none.
  expect(vendorCalls('files', 'registerDownload')).toHaveLength(kept);
});
