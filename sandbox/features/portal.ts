/*
 * Serves one generic page for any member address of the portal, apart from the profile, which has
 * its own handler. The page's buttons send JSON messages to the app through
 * window.ReactNativeWebView, and document events from the app fill the status line. In a plain
 * browser that object is missing, so a click sends nothing.
 */
import { html, raw } from 'hono/html';

import { AppUrl, MessageType } from '@core/models';

import type { SandboxFeature } from '../backend/feature';
import { titleOf } from '../web/outsidePage';
import { page } from '../web/page';
import { profilePage } from './profilePage';

const HOST = 'www.tavrin.example';

/**
 * The script looks up the buttons pdf and app as soon as it runs, so it has to stand after them in
 * the page; otherwise setting onclick on null would throw.
 */
const SCRIPT = `<script>
  const post = (type, payload) => window.ReactNativeWebView?.postMessage(JSON.stringify({ type, payload }));
  const report = (text) => (document.getElementById('status').textContent = text);
  document.getElementById('pdf').onclick = () =>
    post('${MessageType.PDF_DOWNLOAD}', { downloadURL: location.origin + '/web/${HOST}/documents/member-guide.pdf' });
  document.getElementById('app').onclick = () => post('${MessageType.MOBILE_NAVIGATION}', { action: '${AppUrl.ABOUT_FAQ}' });
  document.addEventListener('${MessageType.PDF_DOWNLOAD_FINISHED}', () => report('Downloaded · Descargada'));
  document.addEventListener('${MessageType.PDF_DOWNLOAD_FAILED}', () => report('The download failed · Falló la descarga'));
</script>`;

/** The member portal. Each of its pages can talk to the app through the in-app browser's bridge. */
export const portal: SandboxFeature = {
  // The profile comes first, because the route with :name matches its address too.
  routes: (app) =>
    app.on(['GET', 'POST'], `/web/${HOST}/member/profile`, profilePage).get(`/web/${HOST}/member/:name`, (c) =>
      c.html(
        page(
          titleOf(HOST, [c.req.param('name')]),
          html`<p class="card">
              This stands in for a page of the member portal.
              <span class="quiet" lang="es">Esta página representa una del portal para miembros.</span>
            </p>
            <button id="pdf">Member guide (PDF) · <span lang="es">Guía</span></button>
            <button id="app">Frequent questions · <span lang="es">Preguntas</span></button>
            <p id="status" role="status"></p>
            ${raw(SCRIPT)}`,
        ),
      ),
    ),
};
