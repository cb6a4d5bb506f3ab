import { decodeEntities, stripCustomEncodedTags, stripHTMLTags } from './plainText';

test.each([
  [decodeEntities('AT&T &amp; Doctor&rsquo;s&#32;office?a=1&copy=2'), 'AT&T & Doctor’s office?a=1&copy=2'],
  [decodeEntities('&lt;no subject&gt; &nosuch;'), '<no subject> &nosuch;'],
  [stripHTMLTags('<p class="a">Ages < 18<br/>and > 65 &amp; others</p>'), 'Ages < 18 and > 65 & others'],
  [stripCustomEncodedTags('&lt;b&gt;Free&lt;/b&gt; if &lt; 18'), 'Free if < 18'],
])('%j is %j', (actual, expected) => expect(actual).toBe(expected));
