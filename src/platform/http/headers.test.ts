/*
 * Pins the edge cases of the header helpers: joined cookies, colons in values, and empty against
 * absent headers.
 */
import { parseHeaders, presentHeaders, splitSetCookie } from './headers';

// In the third row the comma after `Wed` is followed by `21` and a space instead of `name=`, so it
// does not split; the one before `b=` does, even without a space.
test.each([
  [null, []],
  ['a=1; Path=/, b=2', ['a=1; Path=/', 'b=2']],
  ['a=1; Expires=Wed, 21 Oct 2026 07:28:00 GMT,b=x==', ['a=1; Expires=Wed, 21 Oct 2026 07:28:00 GMT', 'b=x==']],
])('splits the joined cookies %j', (joined, cookies) => expect(splitSetCookie(joined)).toEqual(cookies));

test('keeps the colons in a header value', () => {
  expect(parseHeaders('Location: https://a.example:8443/\r\nX-Empty:\r\n').get('location')).toBe(
    'https://a.example:8443/',
  );
});

test('leaves out an absent header but not an empty one', () => {
  expect(presentHeaders({ Authorization: undefined, 'X-Brand': '' })).toEqual([['x-brand', '']]);
});
