/*
 * Routes the portal's addresses and draws those that have no handler of their own. portalPage
 * finds the session by the request's headers, takes the content from portalPages by name, and adds
 * the same two buttons, status line and script to it. Clicks go to the app as messages, and the
 * app's document events come back into the status line.
 */
import type { Context } from 'hono';
import { html, raw } from 'hono/html';

import { AppUrl, MessageType } from '@core/models';

import type { SandboxFeature } from '../../backend/feature';
import { findSession } from '../../backend/sessions';
import { titleOf } from '../../web/outsidePage';
import { page } from '../../web/page';
import { accessPage } from './accessPage';
import { doctorPage } from './doctorPage';
import { sayIn } from './language';
import { portalPages } from './pages';
import { profilePage } from './profilePage';
import { searchPage } from './searchPage';

const HOST = 'www.tavrin.example';

/**
 * Built once for both languages, so report takes its texts from the body's data attributes, which
 * portalPage fills for each request. A button with data-action opens the screen it names, so a
 * page can add one without touching the script.
 */
const SCRIPT = `<script>
  const post = (type, payload) => window.ReactNativeWebView?.postMessage(JSON.stringify({ type, payload }));
  const report = (text) => (document.getElementById('status').textContent = text);
  document.getElementById('pdf').onclick = () =>
    post('${MessageType.PDF_DOWNLOAD}', { downloadURL: location.origin + '/web/${HOST}/documents/member-guide.pdf' });
  for (const button of document.querySelectorAll('[data-action]'))
    button.onclick = () => post('${MessageType.MOBILE_NAVIGATION}', { action: button.dataset.action });
  document.addEventListener('${MessageType.PDF_DOWNLOAD_FINISHED}', () => report(document.body.dataset.done));
  document.addEventListener('${MessageType.PDF_DOWNLOAD_FAILED}', () => report(document.body.dataset.failed));
</script>`;

function portalPage(c: Context): Response | Promise<Response> {
  const name = c.req.param('name') ?? '';
  const session = findSession(c.req.raw.headers);
  const say = sayIn(session);
  // Without a session, or for a name that portalPages lacks, this is undefined, and the general
  // title and card take over.
  const content = session && portalPages[name]?.(session, say);
  const title = content?.title ?? say(titleOf(HOST, [name]), 'Portal para miembros');
  // The two status texts are written unescaped between single quotes, so a straight apostrophe in
  // one would end the string early.
  const body = html`${
      content?.body ??
      html`<p class="card">
        ${say('This stands in for a page of the member portal.', 'Esta página representa una del portal para miembros.')}
      </p>`
    }
    <button id="pdf">${say('Member guide (PDF)', 'Guía para miembros (PDF)')}</button>
    <button data-action="${AppUrl.ABOUT_FAQ}">${say('Frequent questions', 'Preguntas frecuentes')}</button>
    <p id="status" role="status"></p>
    ${raw(`<script>
      document.body.dataset.done = '${say('Downloaded', 'Descargada')}';
      document.body.dataset.failed = '${say('The download failed', 'Falló la descarga')}';
    </script>`)}
    ${raw(SCRIPT)}`;
  return c.html(page(title, body, say('en', 'es')));
}

/** The member portal. Each of its pages can talk to the app through the in-app browser's bridge. */
export const portal: SandboxFeature = {
  // The exact addresses come before :name, which would otherwise answer their GET requests. They
  // accept POST too, since a form without an action is sent to its own page.
  routes: (app) =>
    app
      .on(['GET', 'POST'], `/web/${HOST}/member/manage-access`, accessPage)
      .on(['GET', 'POST'], `/web/${HOST}/member/primary-care-provider`, doctorPage)
      .on(['GET', 'POST'], `/web/${HOST}/member/profile`, profilePage)
      .get(`/web/${HOST}/member/:name`, portalPage)
      .get('/web/:site{findcare\\.[^/]+}/search-providers/', searchPage),
};
