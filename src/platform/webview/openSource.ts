import { element } from '../browser/dialog';
import { isSandboxUrl, outsideUrl } from '../settings';
import type { WebViewSource } from './types';

const BRIDGE = `<script>window.ReactNativeWebView = { postMessage: (data) => parent.postMessage(String(data), '*') }</script>`;

/** A frame cannot send headers, so the sandbox gets them in a cookie that lasts just long enough. */
function handHeadersToSandbox(url: string, headers: Record<string, string>) {
  const value = new URLSearchParams(headers).toString();
  document.cookie = `x-sandbox-headers=${value}; path=${new URL(url).pathname}; max-age=5; samesite=strict`;
}

function post(frame: HTMLIFrameElement, action: string, body = '') {
  const form = element('form', { method: 'post', action, target: frame.name, hidden: true });
  new URLSearchParams(body).forEach((value, name) => form.append(element('input', { name, value })));
  frame.after(form);
  form.submit();
  form.remove();
}

export function openSource(frame: HTMLIFrameElement, host: HTMLElement, source: WebViewSource): void {
  if ('html' in source) {
    // Markup that is handed in would otherwise run with the app's own origin.
    frame.sandbox.add('allow-scripts', 'allow-forms');
    frame.srcdoc = source.html.replace(/^(\s*<!doctype[^>]*>)?/i, `$1${BRIDGE}`);
    host.append(frame);
    return;
  }

  const url = /^(https?|blob|data):/i.test(source.uri) ? outsideUrl(source.uri) : 'about:blank';
  if (source.headers && isSandboxUrl(url)) handHeadersToSandbox(url, source.headers);
  if (source.method !== 'POST') frame.src = url;
  host.append(frame);
  if (source.method === 'POST') post(frame, url, source.body);
}
