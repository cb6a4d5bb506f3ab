/*
 * Pins down which addresses readRedirect takes for the end of a visit.
 */
import { readRedirect } from './connectRedirect';

// The undefined cases cover a longer host, our address inside a query, a longer path and an
// address without a site.
test.each([
  ['https://www.tavrin.example/validic/oauth2/redirect?state=1', 'connected'],
  ['https://www.tavrin.example/validic/oauth2/redirect?error=access_denied', 'refused'],
  ['https://www.tavrin.example.evil.test/validic/oauth2/redirect', undefined],
  ['https://partner.example/?next=https://www.tavrin.example/validic/oauth2/redirect', undefined],
  ['https://www.tavrin.example/validic/oauth2/redirect/more', undefined],
  ['about:blank', undefined],
])('%s means %s', (url, expected) => expect(readRedirect(url)).toBe(expected));
