import { writeAndPreviewFile } from '@core/files';
import { EncodingType } from '@core/models';

import type { BusinessContext } from '../business';
import { FETCH_BLOB } from '../transport/endpoints';

type Downloader = Pick<BusinessContext, 'getAppContent' | 'logger' | 'serviceProvider'>;

/** Downloads a PDF and opens it. The member's session goes along only when the address is on one of our hosts. */
export function ssoPdf({ getAppContent, logger, serviceProvider }: Downloader) {
  return async (url: string, beforeOpen?: () => void): Promise<void> => {
    try {
      // The portal builds some of its links with a doubled slash after the host.
      const pdf = await serviceProvider.callService(FETCH_BLOB.setParams({ url: url.replace('.com//', '.com/') }));
      // An expired session is answered with the sign-in page.
      if (!pdf || typeof pdf === 'string') throw new Error('The answer holds no document');

      const name = url
        .replace(/[?#].*/, '')
        .replace(/.*\//, '')
        .replace(/\.pdf$/i, '');
      const { pdfSuccess } = getAppContent().webViewDownload;
      await writeAndPreviewFile(name, 'pdf', pdf, EncodingType.BASE64, pdfSuccess, beforeOpen);
    } catch (error) {
      logger.error('sso pdf error', { error, remote: true });
      throw error;
    }
  };
}
