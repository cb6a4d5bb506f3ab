/*
 * Runs one iframe for one source: it opens the page, gives it the message bridge and reports
 * loads, messages and navigations through the props, which are fetched anew at each use. A timer
 * and the load event both lead to `adoptPage`, which takes up each document once. `requestedUrl`
 * holds the address last asked for, so that a redirect can be told from it, while `visited` and
 * `ahead` form the session's own history. The owner has to call `close`, or the timer and the
 * window listener live on.
 */
import { element } from '../browser/dialog';
import { randomId } from '../crypto';
import { outsideUrl, settings } from '../settings';
import { openSource } from './openSource';
import type { WebViewProps, WebViewSource } from './types';

// A frame gives no notice of a new document before its load event, and the bridge should be there by then.
const NEW_PAGE_POLL_MS = 15;

/** Makes an iframe behave like the phone's web view. Only pages of the app's own origin can be followed inside. */
export class FrameSession {
  /**
   * The random name gives a form something to target, which is how `openSource` posts into this
   * frame.
   */
  private readonly frame = element('iframe', { name: randomId() });
  private readonly lifetime = new AbortController();
  private readonly poll = setInterval(() => this.adoptPage(), NEW_PAGE_POLL_MS);
  private readonly visited: string[] = [];
  /** The pages that were left by going back, the nearest last. */
  private ahead: string[] = [];
  private readonly sourceUrl: string;
  private page?: Document;
  private requestedUrl: string;
  private isRefused = false;

  constructor(
    host: HTMLElement,
    source: WebViewSource,
    private readonly props: () => WebViewProps,
  ) {
    this.sourceUrl = 'uri' in source ? source.uri : (source.baseUrl ?? 'about:blank');
    this.requestedUrl = this.sourceUrl;
    this.frame.title = props()['aria-label'] ?? 'Web page';
    this.frame.style.cssText = 'display:block;width:100%;height:100%;border:0';

    const { signal } = this.lifetime;
    this.frame.addEventListener('load', () => this.onLoad(), { signal });
    window.addEventListener('message', (event) => this.onWindowMessage(event), { signal });
    props().onLoadStart?.({ nativeEvent: { url: this.sourceUrl } });
    openSource(this.frame, host, source);
  }

  close() {
    clearInterval(this.poll);
    this.lifetime.abort();
    this.frame.remove();
  }

  /**
   * With A and B visited, B moves to `ahead` and A is loaded again. `onLoad` then finds A already
   * last in `visited`, so it neither adds it twice nor empties `ahead`. The first page has nothing
   * before it, hence the minimum of two.
   */
  goBack() {
    if (this.visited.length < 2) return;
    this.ahead.push(...this.visited.splice(-1));
    const previous = this.visited.at(-1);
    if (previous) this.frame.contentWindow?.location.replace(outsideUrl(previous));
  }

  goForward() {
    const next = this.ahead.pop();
    if (!next) return;
    // Added before the load, since `onLoad` would otherwise take the address for a new one and
    // empty `ahead`.
    this.visited.push(next);
    this.frame.contentWindow?.location.replace(outsideUrl(next));
  }

  reload() {
    this.frame.contentWindow?.location.replace(outsideUrl(this.currentUrl()));
  }

  stopLoading() {
    this.frame.contentDocument?.defaultView?.stop();
  }

  run(script: string | undefined) {
    const page = this.frame.contentDocument;
    // An inline script runs as soon as it is appended, so its element can be removed at once.
    // Where the document can't be read, as with a page of another origin, nothing runs.
    if (script) page?.documentElement?.appendChild(element('script', { textContent: script })).remove();
  }

  postMessage(message: string) {
    if (this.frame.contentDocument) this.frame.contentWindow?.postMessage(message, location.origin);
  }

  /** Where the sandbox stands in for an outside page, the app is told the address that it asked for. */
  private toAppUrl(url: string): string {
    const standIn = `${settings.sandboxUrl}/web/`;
    const isStandIn = outsideUrl(this.sourceUrl) !== this.sourceUrl && url.startsWith(standIn);
    return isStandIn ? `https://${url.slice(standIn.length)}` : url;
  }

  private currentUrl(): string {
    const page = this.frame.contentDocument;
    // A page of another origin has no readable document, so the answer is then the address last
    // asked for, wherever the page has gone since.
    return page ? this.toAppUrl(page.URL) : this.requestedUrl;
  }

  private mayLoad(url: string): boolean {
    return this.props().onShouldStartLoadWithRequest?.({ url, isTopFrame: true }) ?? true;
  }

  private onWindowMessage({ source, origin, data }: MessageEvent<unknown>) {
    // Other windows and frames can post to this window too, so the sender is compared with this
    // frame.
    if (source !== this.frame.contentWindow || typeof data !== 'string') return;
    // Of a foreign page only the origin is certain: the frame may have moved on unseen.
    const isKnown = this.frame.srcdoc !== '' || (this.frame.contentDocument !== null && origin === location.origin);
    this.props().onMessage?.({ nativeEvent: { data, url: isKnown ? this.currentUrl() : origin } });
  }

  private adoptPage() {
    const page = this.frame.contentDocument;
    const view = page?.defaultView;
    // A document already adopted is passed over, because a second pass would run the injected
    // script again and double the listeners.
    if (!page?.documentElement || !view || page === this.page || page.URL === 'about:blank') return;
    this.page = page;

    // A server's redirect shows only now that its page is there.
    const url = this.currentUrl();
    // The caller is asked only if the page's address differs from the requested one. A refused
    // page stays hidden, gets no bridge and doesn't enter `visited`.
    this.isRefused = url !== this.requestedUrl && !this.mayLoad(url);
    this.frame.style.visibility = this.isRefused ? 'hidden' : 'visible';
    if (this.isRefused) return;

    const postMessage = (data: unknown) => this.props().onMessage?.({ nativeEvent: { data: String(data), url } });
    // Comes before the injected script, which may already post through the bridge.
    Object.assign(view, { ReactNativeWebView: { postMessage } });
    this.run(this.props().injectedJavaScriptBeforeContentLoaded);
    page.addEventListener('click', (event) => this.onClick(event, view));
    view.navigation?.addEventListener('navigate', (event) => this.onNavigate(event));
  }

  /** Links to other apps and to new windows raise no navigate event. */
  private onClick(event: MouseEvent, view: typeof globalThis) {
    // Elements in the frame belong to the frame's own `Element` class, so a check against this
    // window's class would fail.
    const link = event.target instanceof view.Element ? event.target.closest('a') : null;
    if (!link?.href || event.defaultPrevented) return;
    const isWebLink = /^https?:$/.test(link.protocol);
    if (isWebLink && link.target !== '_blank') return;

    event.preventDefault();
    const targetUrl = this.toAppUrl(link.href);
    const { onOpenWindow } = this.props();
    // The click is already cancelled, so the answer isn't used: the call only tells the caller of
    // the link.
    if (!isWebLink) this.mayLoad(targetUrl);
    else if (onOpenWindow) onOpenWindow({ nativeEvent: { targetUrl } });
    else view.location.assign(link.href);
  }

  private onNavigate(event: NavigateEvent) {
    // A jump to an anchor keeps the document, so the caller isn't asked and no load start is
    // reported.
    if (event.destination.sameDocument) return;
    const url = this.toAppUrl(event.destination.url);
    if (!this.mayLoad(url)) return event.preventDefault();
    this.requestedUrl = url;
    this.props().onLoadStart?.({ nativeEvent: { url } });
  }

  private onLoad() {
    // A new frame can report its initial blank document as loaded; that counts only if a blank
    // page was asked for.
    if (this.frame.contentDocument?.URL === 'about:blank' && this.frame.src !== 'about:blank') return;
    this.adoptPage();
    const url = this.currentUrl();
    const { injectedJavaScript, onHttpError, onLoadEnd, onNavigationStateChange } = this.props();
    if (!this.isRefused) {
      if (this.visited.at(-1) !== url) {
        this.visited.push(url);
        this.ahead = [];
      }
      const statusCode = this.responseStatus();
      if (statusCode >= 400) onHttpError?.({ nativeEvent: { url, statusCode } });
      this.run(injectedJavaScript);
      const title = this.frame.contentDocument?.title ?? '';
      onNavigationStateChange?.({
        url,
        title,
        loading: false,
        canGoBack: this.visited.length > 1,
        canGoForward: this.ahead.length > 0,
      });
    }
    // Told for a refused page too, so a caller that waits for the end of loading hears of it.
    onLoadEnd?.({ nativeEvent: { url } });
  }

  private responseStatus(): number {
    const [entry] = this.frame.contentDocument?.defaultView?.performance.getEntriesByType('navigation') ?? [];
    // 0 means that the status is unknown, which `onLoad` doesn't report as an error.
    return entry && 'responseStatus' in entry ? Number(entry.responseStatus) : 0;
  }
}
