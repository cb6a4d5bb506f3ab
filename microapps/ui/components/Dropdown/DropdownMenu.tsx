/*
 * Shows the options in a window of their own, at a position worked out from the field's measured
 * place and the window's size. Focus stays on the list as a whole: arrow keys, Home and End move a
 * highlighted index, which aria-activedescendant reports, and Enter or Space chooses the option
 * there. Presses and keys both end in onChoose, and the parent decides whether the menu then
 * closes. Selection is read from the values passed in, while highlight and hover are local and
 * vanish with the menu.
 */
import type { TokenSets } from '@models/lib/common/theme';
import { useEffect, useRef, useState } from 'react';
import { type HostInstance, ScrollView, StyleSheet, useWindowDimensions, View } from 'react-native';

import { clamp } from '@core/utils';
import { accessibility } from '@platform/accessibility';
import { groupTabIndex } from '@platform/accessibility/groupTabIndex';
import { Pressable } from '@platform/pressable';

import { useComponentsTheme } from '../../theme';
import type { WebKeyEvent } from '../../utils/webKeys';
import { KitWindow } from '../Dialog/KitWindow';
import { Icon } from '../Icon/Icon';
import { Text } from '../Text/Text';
import type { DropdownItem, DropdownValue } from './Dropdown';

/** Where the field stands in the window. */
export interface MenuPlace {
  height: number;
  left: number;
  top: number;
  width: number;
}

interface DropdownMenuProps {
  id: string;
  isMulti: boolean;
  items: readonly DropdownItem[];
  label: string | undefined;
  onChoose: (value: DropdownValue) => void;
  onClose: () => void;
  place: MenuPlace;
  testID?: string;
  tokens: TokenSets['dropdown'];
  values: readonly DropdownValue[];
}

/** A browser's role, which a phone lacks. */
const LISTBOX: object = { role: 'listbox' };

const GAP = 4;
const MIN_WIDTH = 120;

/**
 * Prefers the space below and opens upwards only if the menu does not fit there and there is more
 * room above. In a window 800 high, a field at top 600 with height 56 leaves 136 below and 592
 * above, so a menu of size 300 opens up with bottom 204.
 */
function findPosition(
  { height, left, top, width }: MenuPlace,
  window: { height: number; width: number },
  size: number,
) {
  // The gap counts twice: once between field and menu, once between menu and window edge.
  const below = window.height - top - height - 2 * GAP;
  const above = top - 2 * GAP;
  const opensUp = below < size && above > below;
  // A narrow field still gets a readable menu: a width of 80 becomes 120. The left edge is then
  // limited by this wider value, so that the menu does not run past the right side.
  const menuWidth = Math.max(width, MIN_WIDTH);
  return {
    left: clamp(left, 0, window.width - menuWidth),
    maxHeight: Math.min(size, opensUp ? above : below),
    width: menuWidth,
    ...(opensUp ? { bottom: window.height - top + GAP } : { top: top + height + GAP }),
  };
}

/** The options, below their field, or above it where there is more room. */
export function DropdownMenu({
  id,
  isMulti,
  items,
  label,
  onChoose,
  onClose,
  place,
  testID = 'dropdown',
  tokens,
  values,
}: DropdownMenuProps) {
  const { effects } = useComponentsTheme();
  const window = useWindowDimensions();
  const list = useRef<HostInstance>(null);
  // Starts on the first selected option in item order. With none selected, findIndex gives -1,
  // which is raised to 0.
  const [highlighted, setHighlighted] = useState(() =>
    Math.max(
      0,
      items.findIndex(({ value }) => values.includes(value)),
    ),
  );
  const [hovered, setHovered] = useState<number>();
  // The list needs focus as soon as it is mounted, since the key handler sits on it and not on the
  // options.
  useEffect(() => accessibility.focus(list.current), []);

  const getOptionId = (index: number) => `${id}-option-${index}`;
  // Worked out anew on each render from the current highlight. Arrows stop at the ends and do not
  // wrap: with three items, ArrowDown on index 2 stays at 2.
  const targets: Partial<Record<string, number>> = {
    ArrowDown: Math.min(highlighted + 1, items.length - 1),
    ArrowUp: Math.max(highlighted - 1, 0),
    End: items.length - 1,
    Home: 0,
  };
  const handleKeyDown = (event: WebKeyEvent) => {
    const target = targets[event.key];
    const item = event.key === 'Enter' || event.key === ' ' ? items[highlighted] : undefined;
    // Other keys, such as Tab, keep their usual effect, because preventDefault is not reached for
    // them.
    if (target === undefined && !item) return;
    event.preventDefault();
    if (target !== undefined) setHighlighted(target);
    // The highlight may rest on a disabled option, but Enter and Space do not choose it.
    if (item && !item.disabled) onChoose(item.value);
  };

  // Typed as a plain object because View's own props do not declare onKeyDown; spreading it gets
  // past the type check.
  const keyProps: object = { onKeyDown: handleKeyDown };
  return (
    <KitWindow dimmed={false} dismissable label={label} onRequestClose={onClose} style={styles.window}>
      <View
        {...keyProps}
        {...LISTBOX}
        aria-activedescendant={getOptionId(highlighted)}
        aria-label={label}
        aria-multiselectable={isMulti}
        id={id}
        ref={list}
        style={[
          styles.menu,
          effects.elevation[2],
          { backgroundColor: tokens.backgroundColor, borderRadius: tokens.borderRadius },
          findPosition(place, window, tokens.menuMaxHeight),
        ]}
        tabIndex={0}
      >
        <ScrollView role="none" style={{ borderRadius: tokens.borderRadius }}>
          {items.map((item, index) => {
            const isSelected = values.includes(item.value);
            // A selected option keeps its selected background, so highlight and hover light up
            // only the others.
            const isLit = !isSelected && (index === highlighted || index === hovered);
            const restColor = item.disabled ? tokens.disabledTextColor : tokens.textColor;
            // Selected wins over disabled: an option that is both gets the selected text colour.
            const color = isSelected ? tokens.selectedTextColor : restColor;
            return (
              <Pressable
                aria-selected={isSelected}
                disabled={item.disabled}
                id={getOptionId(index)}
                key={item.value}
                onHoverIn={() => setHovered(index)}
                onHoverOut={() => setHovered(undefined)}
                onPress={() => onChoose(item.value)}
                role="option"
                style={[
                  styles.item,
                  { paddingHorizontal: tokens.itemPaddingHorizontal, paddingVertical: tokens.itemPaddingVertical },
                  isSelected && { backgroundColor: tokens.selectedBackgroundColor },
                  isLit && { backgroundColor: tokens.hoverBackgroundColor },
                ]}
                tabIndex={groupTabIndex(false)}
                testID={`${testID}-item-${item.value}`}
              >
                {isMulti && <Icon color={color} name={isSelected ? 'checkbox-marked' : 'checkbox-blank-outline'} />}
                <Text style={[styles.label, { color }]} variant={tokens.textVariant}>
                  {item.label}
                </Text>
              </Pressable>
            );
          })}
        </ScrollView>
      </View>
    </KitWindow>
  );
}

const styles = StyleSheet.create({
  item: { alignItems: 'center', flexDirection: 'row', gap: 12, minHeight: 44 },
  label: { flexShrink: 1 },
  menu: { outlineWidth: 0, position: 'absolute' },
  window: {},
});
