/**
 * Builds small SVG landscapes as data URIs, so showing one takes no request. The markup is
 * percent-encoded because its colours contain a hash sign, which would otherwise cut the URI off
 * there.
 */
const picture = (from: string, to: string, hill: string) => ({
  uri: `data:image/svg+xml,${encodeURIComponent(
    `<svg xmlns="http://www.w3.org/2000/svg" viewBox="0 0 300 200" preserveAspectRatio="none"><defs><linearGradient id="g" x2="0" y2="1"><stop stop-color="${from}"/><stop offset="1" stop-color="${to}"/></linearGradient></defs><rect width="300" height="200" fill="url(#g)"/><circle cx="235" cy="55" r="22" fill="#fff6d6"/><path d="M0 150q75-60 150 0t150-10v60H0z" fill="${hill}"/></svg>`,
  )}`,
});

export const morning = picture('#7db8e8', '#e9f4fb', '#2f8f4e');
export const evening = picture('#2e3f73', '#d98a6a', '#1f3a4d');
