/*
 * Turns the messages that a web page posts into actions of the app. `handleWebViewMessage` checks
 * the sender's address, parses the text, looks up the type in `handlers` and starts the handler
 * found with the payload and the bridge. The two download handlers catch and log their own
 * failures, and the PDF one also tells the page how it ended. Other errors, whether thrown or
 * rejected, end in `warn`.
 */
import { openLink } from '@core/device';
import { eventBus, SearchEvent } from '@core/events';
import { getExtensionFromMimeType, writeAndPreviewFile } from '@core/files';
import type { InAppBrowserProps, NavigationHandler } from '@core/host';
import { BACK_TO_PREVIOUS_PARAM, EncodingType, MessageType } from '@core/models';
import { getOrigin, maskSecrets } from '@core/safety';
import { consoleLog, getStringProp, isPlainObject } from '@core/utils';
import { surveys } from '@platform/vendors';
import type { WebViewMessageEvent } from '@platform/webview';

import type { BusinessContext } from '../business';
import { dispatchInPage, type WebViewRef } from './pageEvents';
import { ssoPdf } from './ssoPdf';
import { isTrustedPage } from './trustedPages';

interface Bridge extends Pick<InAppBrowserProps, 'beforeDocument'> {
  businessContext: Pick<BusinessContext, 'getAppConfig' | 'getAppContent' | 'logger' | 'serviceProvider'>;
  navigationHandler: Pick<NavigationHandler, 'linkTo'>;
  webViewRef: WebViewRef;
}

type Payload = Record<string, unknown>;

const warn = (error: unknown) => consoleLog.warn('Failed to handle webview event', error);

/**
 * An empty text counts as missing. The error ends the handler, and `downloadPdf` turns it into a
 * failed event for the page.
 */
function required(payload: Payload, field: string): string {
  const text = getStringProp(payload, field);
  if (!text) throw new Error(`The message has no ${field}`);
  return text;
}

/**
 * The address is read inside the `try`, so a message without one also gets the failed event.
 */
async function downloadPdf(payload: Payload, { beforeDocument, businessContext, webViewRef }: Bridge): Promise<void> {
  try {
    await ssoPdf(businessContext)(required(payload, 'downloadURL'), beforeDocument);
    dispatchInPage(webViewRef, MessageType.PDF_DOWNLOAD_FINISHED);
  } catch (error) {
    businessContext.logger.error('Could not download PDF from webview', { error });
    dispatchInPage(webViewRef, MessageType.PDF_DOWNLOAD_FAILED);
  }
}

/**
 * Here the file itself comes in the message, so nothing is fetched. The page is not told the
 * outcome, and a missing name is passed on as an empty text.
 */
async function downloadAttachment(payload: Payload, { beforeDocument, businessContext }: Bridge): Promise<void> {
  try {
    const base64 = getStringProp(payload, 'base64');
    if (!base64) throw new Error('Chat ID and File ID are required to download the attachment');
    await writeAndPreviewFile(
      getStringProp(payload, 'fileName') ?? '',
      getExtensionFromMimeType(getStringProp(payload, 'fileType')),
      base64,
      EncodingType.BASE64,
      businessContext.getAppContent().webViewDownload.success,
      beforeDocument,
    );
  } catch (error) {
    businessContext.logger.error('Failed to download Chat Attachment document', { error });
  }
}

/**
 * A map, because the page chooses the key: on an object, 'constructor' would find an inherited
 * member. `OPEN_LINK` with an empty url does nothing, whereas an empty `action` or
 * `conversationId` throws.
 */
const handlers = new Map<unknown, (payload: Payload, bridge: Bridge) => void | Promise<void>>([
  [MessageType.ANALYTICS, (payload) => surveys.setCustomParameters(payload)],
  [MessageType.BASE64_DOWNLOAD, downloadAttachment],
  [
    MessageType.GENAI_CONVERSATION_ID,
    (payload) =>
      eventBus.emit(SearchEvent.GENAI_CONVERSATION_ID, { conversationId: required(payload, 'conversationId') }),
  ],
  [
    MessageType.MOBILE_NAVIGATION,
    (payload, { navigationHandler }) =>
      navigationHandler.linkTo({
        action: required(payload, 'action'),
        params: isPlainObject(payload.params) ? payload.params : undefined,
        [BACK_TO_PREVIOUS_PARAM]: Boolean(payload[BACK_TO_PREVIOUS_PARAM]),
      }),
  ],
  [MessageType.OPEN_LINK, (payload) => (payload.url ? openLink(required(payload, 'url')) : undefined)],
  [MessageType.PDF_DOWNLOAD, downloadPdf],
]);

/** Acts on what a page has posted. Never throws, and does not wait for the work that it starts. */
export function handleWebViewMessage({ data, ...bridge }: Bridge & { data: WebViewMessageEvent }): void {
  try {
    const { data: text, url } = data.nativeEvent;
    // A member can browse from our pages to anyone's, and every page can post messages.
    if (!isTrustedPage(url, bridge.businessContext))
      throw new Error(`Ignored a message from ${getOrigin(url) ?? 'an unknown page'}`);
    if (!text) throw new Error(`Received event from webview but unable to process! ${text}`);

    // Valid JSON need not be an object: 'null' parses without an error. Whatever is not a plain
    // object gets an undefined type, which has no handler.
    const message: unknown = JSON.parse(text);
    const { payload, type } = isPlainObject(message) ? message : { payload: undefined, type: undefined };
    const handle = handlers.get(type);
    if (!handle) throw new Error(`Received a mobile navigation event but unable to process! ${maskSecrets(text)}`);
    // A handler can fail in two ways: a throw lands in the `catch` below, a later rejection in
    // this one. Those that return nothing have no promise, hence the `?.`. A payload that is no
    // plain object becomes an empty one, so `required` can name the missing field.
    void handle(isPlainObject(payload) ? payload : {}, bridge)?.catch(warn);
  } catch (error) {
    warn(error);
  }
}
