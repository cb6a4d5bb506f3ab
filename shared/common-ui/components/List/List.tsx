/*
 * Turns children into rows with a marker in front of each. The style type is resolved to a marker
 * text, which is then filled in with the row's position. Nested lists get a row without a marker
 * and are left out of the count.
 */
import { Children, isValidElement, type ReactNode } from 'react';
import { View } from 'react-native';

import { useComponentContext, type ContentOverrides } from '../../theming/ComponentsContext';
import type { StyleOverrides } from '../../theming/makeStyles';
import { template } from '../../utils/template';
import { Text } from '../Text/Text';
import { TextOrElement } from '../Text/TextOrElement';
import { getTextPreset, type TextPreset, type TextPresetFlags } from '../Text/textPresets';
import type { ListSheet } from './listStyles';

export interface ListProps extends TextPresetFlags {
  /** Strings, elements or nested lists. */
  children?: ReactNode;
  content?: ContentOverrides<'list'>;
  /** The position of the first item, for a list that is drawn one item at a time. */
  index?: number;
  styles?: StyleOverrides<'list'>;
  /** "disc", "decimal", "lowerAlpha", "upperAlpha", or the marker itself. */
  styleType?: string;
  testID?: string;
}

const ALPHABET = 'abcdefghijklmnopqrstuvwxyz';

/**
 * Position 0 gives 1, a and A; position 25 gives 26, z and Z. Letters start over after that, so
 * position 26 gives 27 but a again.
 */
function fillMarker(marker: string, position: number) {
  const letter = ALPHABET.charAt(position % ALPHABET.length);
  return template(marker, { decimal: position + 1, lowerAlpha: letter, upperAlpha: letter.toUpperCase() });
}

/** A bullet is only for the eye. */
const isSpoken = (marker: string) => /[\p{L}\p{N}]/u.test(marker);

/**
 * Matches a List element itself; a component that renders a List inside counts as an ordinary
 * item.
 */
const isNestedList = (item: ReactNode) => isValidElement(item) && item.type === List;

export function List({
  children,
  content: contentOverrides,
  index = 0,
  styles: overrides,
  styleType = 'disc',
  testID,
  ...presetFlags
}: ListProps) {
  const { styles, content } = useComponentContext('list', overrides, contentOverrides);
  // A name found among the content entries selects its text; any other styleType, such as a dash,
  // is itself the marker.
  const marker = Object.entries(content).find(([name]) => name === styleType)?.[1] ?? styleType;
  // toArray drops null, undefined and booleans, so a child left out by a condition uses up no
  // number. A fragment stays a single item.
  const items = Children.toArray(children);
  // Counts the ordinary items before this one. For text, nested list, text with an index of 0, the
  // positions are 0, none and 1, so a decimal list shows 1, nothing, 2. An index of 3 would start
  // it at 4.
  const positionOf = (at: number) => index + items.slice(0, at).filter((item) => !isNestedList(item)).length;

  return items.map((item, at) => (
    <ListItem
      key={isValidElement(item) ? item.key : at}
      marker={isNestedList(item) ? '' : fillMarker(marker, positionOf(at))}
      preset={getTextPreset(presetFlags)}
      styles={styles}
      testID={testID}
    >
      {item}
    </ListItem>
  ));
}

interface ListItemProps {
  children: ReactNode;
  marker: string;
  preset?: TextPreset;
  styles: ListSheet;
  testID?: string;
}

function ListItem({ children, marker, preset, styles, testID }: ListItemProps) {
  return (
    <View style={styles.container} testID={testID}>
      <Text aria-hidden={!isSpoken(marker)} preset={preset} styles={styles.marker}>
        {marker}
      </Text>
      <View style={styles.contentContainer}>
        <TextOrElement preset={preset}>{children}</TextOrElement>
      </View>
    </View>
  );
}
