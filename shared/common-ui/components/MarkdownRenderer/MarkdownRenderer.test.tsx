/*
 * Draws markdown and HTML through the same component and checks what a reader can see and press.
 * One table feeds both kinds of source and expects the same result from each. Another holds
 * sources of which one word must remain, without a link. The last test covers what only HTML
 * brings along: classes and article links.
 */
import { render, screen, userEvent } from '@testing-library/react-native';

import { MarkdownRenderer } from './MarkdownRenderer';

// Both lists reach 4 in their own way: the markdown one starts at 3, the HTML one counts four
// items from 1.
test.each([
  [
    'markdown',
    { content: '# Sleep\n\nRest **well** & [read on][more].\n\n3. Dim\n4. Cool\n\n[more]: https://example.com/a' },
  ],
  [
    'HTML',
    {
      html: '<h1>Sleep</h1>\n  Rest <b>well</b> &amp;\n <a href="https://example.com/a">read on</a>.<ol><li>A<li>B<li>Dim<li>Cool</ol>',
    },
  ],
])('%s keeps its headings, sentences, numbering and links', async (_kind, source) => {
  const onLinkPress = jest.fn();
  await render(<MarkdownRenderer {...source} onLinkPress={onLinkPress} />);

  expect(screen.getByRole('heading', { name: 'Sleep' })).toBeOnTheScreen();
  expect(screen.getByText('Rest well & read on.')).toBeOnTheScreen();
  expect(screen.getByText('4.')).toBeOnTheScreen();
  await userEvent.press(screen.getByRole('link', { name: 'read on' }));
  expect(onLinkPress).toHaveBeenCalledWith('https://example.com/a');
});

// One address reads as a script only once its character references are decoded, and another is
// reached only through a definition.
test.each([
  {
    html: '<script>steal()</script><style>p{}</style><p onclick="steal()">Safe</p><iframe src="https://evil.test">x</iframe>',
  },
  { html: '<a href="javascript:steal()">Safe</a>' },
  { html: '<a href=" jAvA&#x09;script&colon;steal()">Safe</a>' },
  { html: '<a href="data:text/html,<script>steal()</script>">Safe</a>' },
  { html: '<svg onload="steal()"><script>steal()</script></svg><img src="x" onerror="steal()">Safe' },
  { content: '[Safe][x]\n\n[x]: intent://steal' },
  { content: '[Safe](javascript:steal())' },
  { content: '<script>steal()</script>\n\n<div>Safe</div>' },
])('only the text is left of %j', async (source) => {
  await render(<MarkdownRenderer {...source} testID="article" />);
  expect(screen.getByTestId('article')).toHaveTextContent('Safe');
  expect(screen.queryByRole('link')).toBeNull();
});

// An article link goes to onArticlePress even if it has an address too, as the first one does. The
// second has no address at all.
test('HTML keeps its classes and the articles that it links to', async () => {
  const onArticlePress = jest.fn();
  const onLinkPress = jest.fn();
  await render(
    <MarkdownRenderer
      classStyles={{ pale: { color: 'ivory' }, top: { display: 'none' } }}
      html='<div class="top"><h1>Hidden</h1></div><div class="box pale"><p>Pale</p></div><p>Read <a data-articleid="b2" href="https://example.com">more</a> <a data-articleid="c3">here</a></p>'
      onArticlePress={onArticlePress}
      onLinkPress={onLinkPress}
    />,
  );
  expect(screen.queryByText('Hidden')).toBeNull();
  // The colour belongs to the class of the div, yet must reach the text inside it.
  expect(screen.getByText('Pale')).toHaveStyle({ color: 'ivory' });
  await userEvent.press(screen.getByRole('link', { name: 'more' }));
  await userEvent.press(screen.getByRole('link', { name: 'here' }));
  expect(onArticlePress.mock.calls).toEqual([['b2'], ['c3']]);
  expect(onLinkPress).not.toHaveBeenCalled();
});
