/*
 * These tests draw markdown or HTML with the component and check what ends up on the screen. They
 * cover which links can be pressed, how nested lists are flattened, and how headings gather or
 * indent what follows them. The fake device records opened addresses, so a press can be checked
 * without leaving the app.
 */
import { screen, userEvent } from '@testing-library/react-native';

import { renderWithKit } from '@testing/microappKit';
import { fakeDevice } from '@testing/platform/device';

import { Text } from '../Text/Text';
import { MarkdownRenderer } from './MarkdownRenderer';

test('a link is reported and opened; one with a strange scheme is only text', async () => {
  const onLinkPress = jest.fn();
  await renderWithKit(
    <MarkdownRenderer
      content={'See [the plan](https://example.com/plan), [this](intent://scan) or [that](javascript:alert(1)).'}
      onLinkPress={onLinkPress}
    />,
    { width: 1280 },
  );
  // `getByRole` throws on more than one match, so this also proves that the other two addresses
  // gave no link.
  await userEvent.press(screen.getByRole('link'));
  expect(onLinkPress).toHaveBeenCalledWith('https://example.com/plan');
  expect(fakeDevice.openedUrls).toEqual(['https://example.com/plan']);
});

test('HTML is drawn without what could run in it, and a list keeps what is nested', async () => {
  await renderWithKit(
    <MarkdownRenderer
      html="<script>steal()</script><ol><li>One<ul><li>Inner</li></ul></li><li>Two</li></ol>"
      testID="a"
    />,
  );
  expect(screen.getByTestId('a')).toHaveTextContent('1.One•Inner2.Two');
});

test('an override takes the section below its heading, and deeper headings are indented', async () => {
  const content = '# A\n\na\n\n## B\n\nb\n\n### C\n\nc\n\n## D\n\nd';
  const { rerender } = await renderWithKit(
    <MarkdownRenderer
      components={{
        h2: ({ children, text }) => (
          <>
            <Text>{`[${text}]`}</Text>
            <Text testID={`section-${text}`}>{children}</Text>
          </>
        ),
      }}
      content={content}
    />,
  );
  // The section of B runs through the deeper C and ends at D, which has the same depth.
  expect(screen.getByTestId('section-B')).toHaveTextContent('bCc');
  expect(screen.getByTestId('section-D')).toHaveTextContent('d');

  await rerender(<MarkdownRenderer content={content} renderOptions={{ indentationLevels: [2, 3] }} />);
  const indentOf = (text: string) => screen.getByText(text).parent?.props.style.marginStart;
  // With levels 2 and 3, "C" passes both but doesn't count its own, which gives 16, while "c"
  // counts both, which gives 32.
  expect(['A', 'a', 'B', 'b', 'C', 'c', 'D', 'd'].map(indentOf)).toEqual([0, 0, 0, 16, 16, 32, 0, 16]);
});

test.each(['```\ncode\n```', ''])('%j draws nothing', async (content) => {
  await renderWithKit(<MarkdownRenderer content={content} testID="a" />);
  expect(screen.queryByTestId('a')).toBeNull();
});
