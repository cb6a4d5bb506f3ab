/** Put first in the app's page: in a wide window it moves the app into the phone frame. A journey chooses its own size. */
export const FRAME_REDIRECT = `<script>
  if (window === top && innerWidth > 700 && !navigator.webdriver) location.replace('/phone#' + location.pathname + location.search);
</script>`;

// A real frame, so that the app measures a phone's window and its modals stay inside it.
export const PHONE_FRAME_PAGE = `<!doctype html>
<html lang="en">
  <meta charset="utf-8" />
  <title>Tavrin Health</title>
  <style>
    body { display: grid; place-items: center; height: 100vh; margin: 0; background: #e6ebf2; }
    iframe { width: 414px; max-width: calc(100vw - 24px); box-sizing: border-box; height: min(868px, 100vh - 32px); background: #fff; border: 12px solid #161b24; border-radius: 40px; box-shadow: 0 24px 60px #161b2455; }
    a, nav { position: fixed; bottom: 20px; font: 14px system-ui, sans-serif; color: #14539a; }
    a { right: 24px; }
    nav { left: 24px; }
    button { margin-right: 12px; padding: 0; border: 0; background: none; font: inherit; color: inherit; cursor: pointer; }
  </style>
  <iframe title="Tavrin Health" allow="camera; geolocation; clipboard-write; fullscreen"></iframe>
  <nav><button value="414">Phone</button><button value="844">Tablet</button><button value="1304">Desktop</button></nav>
  <a href="/files/sample-bills" target="_blank">Sample bills</a>
  <script>
    // The micro apps have layouts of their own for wide windows.
    document.querySelector('nav').addEventListener('click', ({ target }) => {
      if (target.value) document.querySelector('iframe').style.width = target.value + 'px';
    });
    const open = () => {
      const { pathname, search } = new URL(location.hash.slice(1), location.origin + '/');
      document.querySelector('iframe').src = location.origin + '/' + (pathname + search).replace(/^\\/+/, '');
    };
    addEventListener('hashchange', open);
    open();
  </script>
</html>`;
