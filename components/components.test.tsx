/*
 * Checks rules of the kit through its public index: which text an error gets, which variants are
 * refused, what is drawn, and what a screen reader is told. Components are rendered and then
 * looked up by role, text or test id, as a user or an automation would find them. Tests that
 * depend on the platform set `fakeDevice` before they render, because some components act as soon
 * as they appear.
 */
import { render, screen, userEvent, waitFor } from '@testing-library/react-native';

import { fakeDevice } from '@testing/platform/device';
import { ComponentsContext, defaultComponentsColors, kitContent, makeStyles } from '@ui';

import {
  BannerAlertMessage,
  BodyCopyWithLinks,
  BodyLink,
  Button,
  type ButtonType,
  FendraLineChart,
  getBusinessErrorContent,
  H3,
  H5,
  IconNames,
  IllustrationCard,
  IllustrationCardType,
  MediaCard,
  type MediaCardType,
  PageAlert,
  ProgressBar,
  SelectList,
  SpecialToggle,
  ToggleableIcon,
} from '.';

/**
 * The keys overlap on purpose. Code 17 has a prefixed and a bare text, to show which one wins; the
 * prefixed text of 18 is empty, to show that an empty text is passed over.
 */
const content = {
  err17: 'prefixed',
  17: 'bare',
  500: 'status',
  uknGet: 'default',
  empty: '',
  err18: '',
  18: 'eighteen',
};

// Each row holds the rule, the response, the default key and the expected text. In the first row
// three texts could apply, `err17`, `17` and `500`, and the prefixed one wins. Codes come as
// numbers and as strings. The last row guards against a plain property lookup, which would find
// the `constructor` that every object inherits and return a function instead of a text.
test.each([
  ['a prefixed code before a bare one', { data: { errorCode: 17 }, status: 500 }, 'uknGet', 'prefixed'],
  ['a bare code when the prefixed text is empty', { data: { errorCode: '18' } }, 'uknGet', 'eighteen'],
  ['the status for an unknown code', { data: { errorCode: 'X' }, status: 500 }, 'uknGet', 'status'],
  ['the default for an unknown status', { status: 404 }, 'uknGet', 'default'],
  ['the generic text for an empty default', undefined, 'empty', expect.stringContaining('We’re sorry')],
  [
    'the generic text for a code that names a member of every object',
    { data: { errorCode: 'constructor' } },
    undefined,
    expect.stringContaining('We’re sorry'),
  ],
])('an error is told by %s', (_rule, response, defaultKey, expected) => {
  expect(getBusinessErrorContent(response, content, defaultKey)).toEqual(expected);
});

// 404 has no text in `content`, so "status" can only come from the key '500' in the last argument.
test('a status key replaces the status of the response', () => {
  expect(getBusinessErrorContent({ status: 404 }, content, 'uknGet', '500')).toBe('status');
});

test('a banner message knows until when it shows', () => {
  // With the clock held at 1000, no options give 4000, a default duration of 3000. A duration of 0
  // gives 1000, so zero is not taken for missing, and an explicit end of 0 wins over the 1005 that
  // the duration would give.
  jest.spyOn(Date, 'now').mockReturnValue(1000);
  const until = (options: ConstructorParameters<typeof BannerAlertMessage>[0]) =>
    new BannerAlertMessage(options).showUntilTime;
  expect([until({}), until({ durationMS: 0 }), until({ durationMS: 5, showUntilTime: 0 })]).toEqual([4000, 1000, 0]);
  jest.restoreAllMocks();
});

// The casts get values past the type checker that no variant has. The messages are compared as
// written, spelling included, so a change to one in a component has to be made here too.
test('a type without a variant is refused by name', async () => {
  const refused = [
    [
      <Button key="b" type={'small primary white' as ButtonType} />,
      'no button available for type: small primary white',
    ],
    [<MediaCard key="m" type={7 as MediaCardType} />, 'cannot create media card for type 7'],
    [<IllustrationCard key="l" type={IllustrationCardType.LARGE_HORIZONTAL_LEFT} />, 'Unkown Illustation Card Type'],
    [
      <IllustrationCard key="s" onPressButton={() => {}} type={IllustrationCardType.SMALL_VERTICAL} />,
      'you are using the wrong illustration card. cannot create a small vertical illustration card with header or button text',
    ],
  ] as const;
  // React logs an error thrown while rendering; the empty mock keeps these expected ones out of
  // the test output.
  jest.spyOn(console, 'error').mockImplementation();
  for (const [element, message] of refused) await expect(render(element)).rejects.toThrow(message);
  jest.restoreAllMocks();
});

// Both headings are given red. `H3` keeps the colour of its sheet, while `H5` takes the style and
// also lets the caller's role replace that of a header.
test('headings take a style by their level, and a role from their caller', async () => {
  await render(
    <>
      <H3 style={{ color: 'red' }}>Three</H3>
      <H5 accessibilityRole="none" style={{ color: 'red' }}>
        Five
      </H5>
    </>,
  );
  expect(screen.getByRole('header', { name: 'Three' })).toHaveStyle({ color: '#333333' });
  expect(screen.getByText('Five')).toHaveStyle({ color: 'red' });
  expect(screen.queryByRole('header', { name: 'Five' })).toBeNull();
});

test('a link is found by its text, or as "bodyLink" when it is only an icon', async () => {
  await render(
    <>
      <BodyLink>Reload</BodyLink>
      <BodyLink accessibilityLabel="More" iconName={IconNames.PLUS} />
    </>,
  );
  expect(screen.getByRole('link', { name: 'Reload' })).toHaveProp('testID', 'Reload');
  expect(screen.getByRole('link', { name: 'More' })).toHaveProp('testID', 'bodyLink');
});

// Two links share the tag `a`, and the first one is used. `tag:b` has no link and `TAG:a` differs
// in case, so both remain plain text. The press hands over the link's `linkData`, here 1.
test('markers become links, and unknown ones stay as written', async () => {
  const onPressLink = jest.fn();
  await render(
    <BodyCopyWithLinks
      links={[
        { linkData: 1, tag: 'a', text: 'first' },
        { linkData: 2, tag: 'a', text: 'second' },
      ]}
      onPressLink={onPressLink}
      text="tag:a and tag:b or TAG:a"
    />,
  );
  await userEvent.press(screen.getByTestId('first_1'));
  expect(onPressLink.mock.calls).toEqual([[1]]);
  expect(screen.getByText('first and tag:b or TAG:a')).toBeOnTheScreen();
});

// `formatX` returns an empty text so that no label of the other axis can be mistaken for a number
// of the scale. The gap in the data must not pull the level scale down to 0.
test('the scale of a weight begins near it, and that of anything else at zero', async () => {
  const chart = { data: [181, undefined, 183], formatX: () => '' };
  const { rerender } = await render(<FendraLineChart {...chart} isLevel />);
  expect(screen.getByText('181')).toBeOnTheScreen();
  expect(screen.queryByText('0')).toBeNull();
  await rerender(<FendraLineChart {...chart} />);
  expect(screen.getByText('0')).toBeOnTheScreen();
});

test('a bar beyond its end is full, and no more', async () => {
  await render(<ProgressBar percentageComplete={130} />);
  expect(screen.getByRole('progressbar', { name: 'Percentage Complete' })).toHaveAccessibilityValue({ now: 100 });
});

// `showing` is set, so the missing id alone keeps the alert away.
test('a page alert without an id never shows', async () => {
  await render(<PageAlert headline="Added" id={undefined} showing type="success" />);
  expect(screen.queryByText('Added')).toBeNull();
});

// The alert is first drawn hidden and then shown under the same id, so the announcement comes from
// the change. It joins headline and body into one text, and `waitFor` allows for its arriving
// after the render.
test('an iPhone says what a page alert reports', async () => {
  fakeDevice.os = 'ios';
  const draw = (showing: boolean) => (
    <PageAlert body="Two days" headline="Added" id={1} showing={showing} type="success" />
  );
  await render(draw(false));
  await screen.rerender(draw(true));
  await waitFor(() => expect(fakeDevice.announcements).toEqual(['Added. Two days']));
});

const ITEMS = [
  { label: 'Running', value: 'run' },
  { label: 'Yoga', value: 'yoga' },
];

// The report comes on rendering, without a press. Items are matched by `value`: the caller's empty
// label still leads to the full Yoga item. For an unknown value the callback is still called once,
// with undefined.
test.each([
  ['the first item without a selection', undefined, ITEMS[0]],
  ['the item of the caller’s value', { label: '', value: 'yoga' }, ITEMS[1]],
  ['no item for a value that it lacks', { label: '', value: 'swim' }, undefined],
])('on Android a select list reports %s', async (_case, selectedItem, reported) => {
  const onSelectItem = jest.fn();
  await render(<SelectList fieldLabel="Habit" items={ITEMS} onSelectItem={onSelectItem} selectedItem={selectedItem} />);
  expect(onSelectItem.mock.calls).toEqual([[reported]]);
});

// Here rendering reports nothing. The list has to be opened first, and the first step from no
// selection lands on the first item, which is both reported and announced.
test('on iOS a select list tells a screen reader what a step has chosen', async () => {
  Object.assign(fakeDevice, { os: 'ios', screenReader: true });
  const onSelectItem = jest.fn();
  await render(<SelectList fieldLabel="Habit" items={ITEMS} onSelectItem={onSelectItem} />);
  expect(onSelectItem).not.toHaveBeenCalled();
  await userEvent.press(screen.getByTestId('Press to select a new option. '));
  await userEvent.press(screen.getByRole('button', { name: 'Select Next' }));
  expect(onSelectItem.mock.calls).toEqual([[ITEMS[0]]]);
  expect(fakeDevice.announcements).toEqual(['Selected Running']);
});

// The accessible name is Spanish while the `testID` keeps its English words, so a lookup by test
// id works in either language.
test('what the kit says by itself follows the language; what automation finds does not', async () => {
  await render(
    <ComponentsContext value={{ content: kitContent.ES, styles: makeStyles(defaultComponentsColors) }}>
      <SpecialToggle content="Yoga" onPress={() => {}} selected={false} />
      <ToggleableIcon icon={IconNames.THUMB_UP} />
    </ComponentsContext>,
  );
  expect(screen.getByRole('radio', { name: 'no seleccionado Yoga' })).toHaveProp('testID', 'not selected Yoga');
  expect(screen.getByRole('button', { name: 'pulgar hacia arriba' })).toBeOnTheScreen();
});
