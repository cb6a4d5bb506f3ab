/*
 * Drives the message handler as a web page would, with the default production configuration and
 * the English content but a fake service. `post` wraps a message in a native event, hands it over
 * and returns what was recorded: fetched addresses, injected scripts, links followed and warnings.
 * The cases cover which pages are obeyed, malformed messages, links to open and both outcomes of a
 * PDF download.
 */
import { withDefaults } from '@context/shared/appConfig';
import { tavrinContent } from '@context/shared/content';
import { writeAndPreviewFile } from '@core/files';
import { Environment } from '@core/models';
import { isOwnHost } from '@core/safety';
import type { ServiceEndpoint } from '@core/service';
import { consoleLog } from '@core/utils';
import { fakeDevice } from '@testing/platform/device';

import { handleWebViewMessage } from './handleWebViewMessage';

// The MIME type helpers stay real. Only the writing and previewing is replaced, so a test can read
// the name and extension it was given.
jest.mock('@core/files', () => ({ ...jest.requireActual('@core/files/mimeTypes'), writeAndPreviewFile: jest.fn() }));

const PORTAL = 'https://portal.plan.example/member';

async function post(message: unknown, { answer = new Blob(['%PDF']) as unknown, url = PORTAL } = {}) {
  const fetched: unknown[] = [];
  const injectJavaScript = jest.fn();
  const linkTo = jest.fn();
  const warn = jest.spyOn(consoleLog, 'warn').mockImplementation(() => undefined);
  handleWebViewMessage({
    businessContext: {
      getAppConfig: () => withDefaults(undefined, Environment.PROD),
      getAppContent: () => tavrinContent.EN,
      logger: { debug: jest.fn(), error: jest.fn(), info: jest.fn(), warn: jest.fn() },
      serviceProvider: {
        async callService<T>(endpoint: ServiceEndpoint<T>) {
          // The request carries the document's address in its `url` parameter, so this records
          // which PDF was asked for.
          fetched.push(endpoint.getParams()?.get('url'));
          return endpoint.asResponse(answer);
        },
        getHosts: () => [PORTAL],
        isOwnHost: (address) => isOwnHost(address, [PORTAL]),
      },
    },
    data: { nativeEvent: { data: typeof message === 'string' ? message : JSON.stringify(message), url } },
    navigationHandler: { linkTo },
    webViewRef: { current: { injectJavaScript } },
  });
  // The handler does not wait for its downloads. One turn of the timers lets their promises settle
  // before the results are read.
  await new Promise((resolve) => setTimeout(resolve));
  return { fetched, injectJavaScript, linkTo, warn };
}

beforeEach(() => jest.clearAllMocks());

// Several refused addresses contain a known host, but as the start of a longer host, in the query
// or before the `@`. A plain text search would accept them.
test.each([
  [PORTAL, true],
  ['https://www.pellora.example/visit', true],
  ['https://www.pellora.example.evil.test/', false],
  ['https://evil.test/?https://portal.plan.example', false],
  ['https://portal.plan.example@evil.test/', false],
  ['http://www.pellora.example/visit', false],
  ['data:text/html,https://portal.plan.example', false],
  ['about:blank', false],
])('a page at %s may navigate the app: %s', async (url, obeyed) => {
  const { linkTo } = await post({ type: 'MOBILE_NAVIGATION', payload: { action: '/claims' } }, { url });
  expect(linkTo).toHaveBeenCalledTimes(obeyed ? 1 : 0);
});

// `constructor` can be read from any ordinary object, so these cases would find something if the
// handlers were kept in one. The last has a known type but no action.
test.each([
  '',
  '{oops',
  'null',
  '[]',
  '{"type":"constructor"}',
  '{"type":"__proto__"}',
  '{"type":"MOBILE_NAVIGATION"}',
])('%j only warns', async (text) => {
  const { linkTo, warn } = await post(text);
  expect(warn).toHaveBeenCalledWith('Failed to handle webview event', expect.anything());
  expect(linkTo).not.toHaveBeenCalled();
});

test.each([
  ['tel:711', ['tel:711']],
  ['', []],
  ['intent://settings', []],
  [' javascript:steal()', []],
  ['file:///data/data/app/secrets', []],
])('OPEN_LINK of %j opens %j', async (url, opened) => {
  await post({ type: 'OPEN_LINK', payload: { url } });
  expect(fakeDevice.openedUrls).toEqual(opened);
});

test('a PDF is fetched from the mended address, named after it, and the page is told', async () => {
  const { fetched, injectJavaScript } = await post({
    type: 'PDF_DOWNLOAD',
    payload: { downloadURL: 'https://a.com//b.com//eob.pdf' },
  });
  // Only the first doubled slash after the scheme is mended; the later one stays.
  expect(fetched).toEqual(['https://a.com/b.com//eob.pdf']);
  expect(jest.mocked(writeAndPreviewFile).mock.calls[0]?.slice(0, 2)).toEqual(['eob', 'pdf']);
  expect(injectJavaScript).toHaveBeenCalledWith(expect.stringContaining('PDF_DOWNLOAD_FINISHED'));
});

test('a web page in place of the PDF is reported as a failed download', async () => {
  const { injectJavaScript } = await post(
    { type: 'PDF_DOWNLOAD', payload: { downloadURL: `${PORTAL}/eob.pdf` } },
    { answer: '<html>' },
  );
  expect(writeAndPreviewFile).not.toHaveBeenCalled();
  expect(injectJavaScript).toHaveBeenCalledWith(expect.stringContaining('PDF_DOWNLOAD_FAILED'));
});
