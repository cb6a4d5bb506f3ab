/*
 * Checks buttons, links, radios, tabs, folding areas, lists and cards by what a member or a screen
 * reader meets: role, name, state and reported calls. Several tests define a draw function and
 * rerender with other props, because the point there is how a mounted control reacts to its owner.
 * Asserting the whole list of mock calls shows both what was reported and that nothing else was.
 */
import { fireEvent, render, screen, userEvent } from '@testing-library/react-native';
import { View } from 'react-native';

import {
  Accordion,
  AccordionIfNeeded,
  Button,
  CheckBox,
  CTACard,
  EmbeddedLinkTextWrapper,
  ExpandableArea,
  Link,
  List,
  NavigationLink,
  Radio,
  StarRating,
  Tabs,
  Text,
} from '..';

// While loading, the spinner must not replace the accessible name, and the press is swallowed.
// After the rerender the handler runs once with no arguments: the press event is not passed on, so
// a handler with optional parameters doesn't receive it by accident.
test.each([
  ['a button', 'button', (props: object) => <Button title="Send" {...props} />],
  ['a link', 'link', (props: object) => <Link label="Send" {...props} />],
])('%s that is loading is busy, keeps its name and takes no presses', async (_name, role, draw) => {
  const onPress = jest.fn();
  await render(draw({ loading: true, onPress }));
  await userEvent.press(screen.getByRole(role, { busy: true, disabled: true, name: 'Send' }));
  expect(onPress).not.toHaveBeenCalled();

  await screen.rerender(draw({ onPress }));
  await userEvent.press(screen.getByRole(role, { name: 'Send' }));
  expect(onPress.mock.calls).toEqual([[]]);
});

test('a row that leaves the app says so', async () => {
  await render(<NavigationLink external label="Forms" />);
  expect(screen.getByRole('link', { name: 'Forms' })).toHaveProp('accessibilityHint', 'Opens a page outside the app');
});

test('a check box outside a field speaks for itself', async () => {
  await render(<CheckBox checked accessibilityLabel="Dental" />);
  expect(screen.getByRole('checkbox', { name: 'Dental' })).toBeChecked();
});

// The value passed in is a new object with the same id as the first item's, so a comparison by
// reference would leave no radio checked.
test('a radio group selects by content, speaks its choice, and a label that is an element by its text', async () => {
  const onValueChange = jest.fn();
  const items = [
    { children: <Text>We will write to you.</Text>, label: 'Mail', value: { id: 1 } },
    {
      children: <Text>We will call you.</Text>,
      label: (
        <View>
          <Text>Phone</Text>
          <Text>Mobile</Text>
        </View>
      ),
      value: { id: 2 },
    },
  ];
  await render(<Radio items={items} onValueChange={onValueChange} value={{ id: 1 }} />);

  const chosen = screen.getByRole('radio', { name: 'Mail, 1 of 2' });
  expect(chosen).toBeChecked();
  expect(chosen).toHaveProp('accessibilityLiveRegion', 'assertive');
  // The query would throw if the second item's text were shown too, so this also proves that just
  // the chosen item unfolds its children.
  expect(screen.getByText(/We will/)).toHaveTextContent('We will write to you.');
  // The label is a view with two texts; the spoken name joins them with a blank and adds the
  // position.
  await userEvent.press(screen.getByRole('radio', { checked: false, name: 'Phone Mobile, 2 of 2' }));
  expect(onValueChange).toHaveBeenCalledWith({ id: 2 }, 1);
});

// The tab that is already selected is pressed first and must leave no call. Pressing Open then
// moves the selection without new props, since the component keeps the current tab itself after
// initialTab.
test('tabs report a change of tab, and no press on the selected one', async () => {
  const onTabChange = jest.fn();
  const tabs = [
    { key: 'open', label: 'Open' },
    { key: 'paid', label: 'Paid' },
  ];
  await render(<Tabs initialTab={1} onTabChange={onTabChange} tabs={tabs} />);

  await userEvent.press(screen.getByRole('tab', { name: 'Paid', selected: true }));
  await userEvent.press(screen.getByRole('tab', { name: 'Open' }));
  expect(screen.getByRole('tab', { selected: true })).toHaveTextContent('Open');
  expect(onTabChange.mock.calls).toEqual([[tabs[0], 0]]);
});

// The press opens the accordion although its owner still passes false, so it holds its own state.
test('an accordion opens on a press, and follows its owner', async () => {
  const onVisibilityToggle = jest.fn();
  const draw = (expanded: boolean) => (
    <Accordion expanded={expanded} label="Costs" onVisibilityToggle={onVisibilityToggle}>
      <Text>$20 copay</Text>
    </Accordion>
  );
  await render(draw(false));

  await userEvent.press(screen.getByRole('button', { expanded: false, name: 'Costs' }));
  expect(screen.getByRole('button')).toBeExpanded();
  expect(screen.getByText('$20 copay')).toBeOnTheScreen();
  expect(onVisibilityToggle).toHaveBeenCalledWith(true);

  // The owner has to go to true first: the prop was false from the start, and passing false again
  // would be no change to follow.
  await screen.rerender(draw(true));
  await screen.rerender(draw(false));
  expect(screen.queryByText('$20 copay')).toBeNull();
});

// The threshold itself still fits, so 60 gives no link and 61 does. The content must exist just
// once after unfolding, not as a measured copy beside a visible one.
test('content gets a show-more link only when it is taller than the threshold', async () => {
  await render(
    <AccordionIfNeeded contentThreshold={60} testID="content">
      <Text>Limits</Text>
    </AccordionIfNeeded>,
  );
  const layOut = (height: number) =>
    fireEvent(screen.getByTestId('content'), 'layout', { nativeEvent: { layout: { height } } });

  await layOut(60);
  expect(screen.queryByRole('button')).toBeNull();
  await layOut(61);
  await userEvent.press(screen.getByRole('button', { name: 'Show more' }));
  expect(screen.getByRole('button', { name: 'Show less' })).toBeExpanded();
  expect(screen.getAllByText('Limits')).toHaveLength(1);
});

// The last check doesn't wait for any animation: content that is still folding on the screen must
// already be gone for queries and screen readers.
test('a folded area is out of reach from the moment it starts to fold', async () => {
  const draw = (isCollapsed: boolean) => (
    <ExpandableArea isCollapsed={isCollapsed}>
      <Text>Details</Text>
    </ExpandableArea>
  );
  await render(draw(true));
  await screen.rerender(draw(false));
  expect(screen.getByText('Details')).toBeOnTheScreen();
  await screen.rerender(draw(true));
  expect(screen.queryByText('Details')).toBeNull();
});

// Numbering passes over a nested list, so c is 2 and not 3. The index counts from zero, which
// makes 4 the letter E, and after the 26 letters index 26 begins at a again.
test.each([
  [
    'skips a nested list',
    <List key="" styleType="decimal">
      a<List>b</List>c
    </List>,
    '1.a•b2.c',
  ],
  [
    'counts from its index',
    <List key="" index={4} styleType="upperAlpha">
      x
    </List>,
    'E.x',
  ],
  [
    'starts the alphabet again',
    <List key="" index={26} styleType="lowerAlpha">
      x
    </List>,
    'a.x',
  ],
  [
    'takes any other type as the marker',
    <List key="" styleType="–">
      x
    </List>,
    '–x',
  ],
])('a list %s', async (_case, list, text) => {
  await render(<View testID="list">{list}</View>);
  expect(screen.getByTestId('list')).toHaveTextContent(text);
});

// Without onChange the stars are a single image with the rating in its name. With onChange they
// become radios, and the fourth reports 4, the rating itself and not its index.
test('stars are one picture, or a choice when they can be changed', async () => {
  await render(<StarRating rating={3.5} />);
  expect(screen.getByRole('img', { name: '3.5 out of 5 stars' })).toBeOnTheScreen();

  const onChange = jest.fn();
  await screen.rerender(<StarRating onChange={onChange} rating={2} />);
  await userEvent.press(screen.getByRole('radio', { name: '4 out of 5 stars' }));
  expect(onChange).toHaveBeenCalledWith(4);
});

// The dismiss button lies within the card's pressable area, so its press must not reach the card.
// The rest of the footer has no action of its own and does open the card.
test("dismissing a card's footer does not open the card", async () => {
  const [onDismiss, onPress] = [jest.fn(), jest.fn()];
  await render(<CTACard footer={{ onDismiss, text: 'New' }} onPress={onPress} title="Rewards" />);

  await userEvent.press(screen.getByRole('button', { name: 'Dismiss' }));
  expect(onDismiss).toHaveBeenCalled();
  expect(onPress).not.toHaveBeenCalled();
  await userEvent.press(screen.getByText('New'));
  expect(onPress).toHaveBeenCalled();
});

// The link is part of a paragraph's text, so the paragraph itself answers the activate action and
// calls the link's handler.
test("a screen reader follows a paragraph's link by activating the paragraph", async () => {
  const onPress = jest.fn();
  await render(<EmbeddedLinkTextWrapper onPress={onPress}>Read the terms</EmbeddedLinkTextWrapper>);
  await fireEvent(screen.getByText('Read the terms'), 'accessibilityAction', {
    nativeEvent: { actionName: 'activate' },
  });
  expect(onPress).toHaveBeenCalled();
});
