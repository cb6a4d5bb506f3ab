/** Put first in the app's page: in a wide window it moves the app into the phone frame. */
export const FRAME_REDIRECT = `<script>
  if (window === top && innerWidth > 700) location.replace('/phone#' + location.pathname + location.search);
</script>`;

// A real frame, so that the app measures a phone's window and its modals stay inside it.
export const PHONE_FRAME_PAGE = `<!doctype html>
<html lang="en">
  <meta charset="utf-8" />
  <title>Tavrin Health</title>
  <style>
    body { display: grid; place-items: center; height: 100vh; margin: 0; background: #e6ebf2; }
    iframe { width: 390px; height: min(844px, 100vh - 56px); background: #fff; border: 12px solid #161b24; border-radius: 40px; box-shadow: 0 24px 60px #161b2455; }
    a { position: fixed; right: 24px; bottom: 20px; font: 14px system-ui, sans-serif; color: #14539a; }
  </style>
  <iframe title="Tavrin Health" allow="camera; geolocation; clipboard-write; fullscreen"></iframe>
  <a href="/files/sample-bills" target="_blank">Sample bills</a>
  <script>
    const open = () => {
      const { pathname, search } = new URL(location.hash.slice(1), location.origin + '/');
      document.querySelector('iframe').src = location.origin + '/' + (pathname + search).replace(/^\\/+/, '');
    };
    addEventListener('hashchange', open);
    open();
  </script>
</html>`;
