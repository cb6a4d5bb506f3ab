/*
 * Lets the user pick one item and holds its own copy of the choice beside the caller's
 * selectedItem. On Android a change of the caller's value replaces that copy during render, and an
 * effect then reports the item; on iOS neither happens. A pick from the menu, the wheel or the
 * arrows goes through one function, which stores the item and reports it. The box shows the own
 * copy on Android but selectedItem on iOS, where the text thus changes only when the caller passes
 * the pick back.
 */
import { type Ref, useEffect, useEffectEvent, useState } from 'react';
import { Keyboard, View, type AccessibilityRole, type HostInstance } from 'react-native';

import { formatLabel } from '@core/format';
import { clamp } from '@core/utils';
import { accessibility } from '@platform/accessibility';
import { system } from '@platform/system';
import { Touchable, type Overrides } from '@ui';

import { Icon } from '../Icon/Icon';
import { IconNames } from '../Icon/IconNames';
import { type KitTexts, texts as allTexts, useTexts } from '../texts';
import type { StyleTree } from '../theming/createStyles';
import { centered } from '../theming/shapes';
import { useStyles } from '../theming/TavrinComponents';
import { BodyCopy, H5 } from '../Typography/Typography';
import { OptionMenu } from './OptionMenu';
import { WheelDropDown } from './WheelDropDown';

/** Within one list the labels are unique. */
export interface SelectListItem {
  label: string;
  /**
   * Compared with ===, so an object must be the very one in the list, not an equal copy.
   */
  value: unknown;
}

interface SelectListProps<Item extends SelectListItem> {
  accessibilityLabel?: string;
  accessibleRef?: Ref<HostInstance>;
  fieldAccessibilityRole?: AccessibilityRole;
  fieldLabel: string;
  items: readonly Item[];
  /** On Android also told the item that the list starts with. */
  onSelectItem: (item: Item | undefined) => void;
  /** On iOS only. */
  placeholder?: string;
  selectedItem?: Item;
  styleOverrides?: Overrides<StyleTree['selectList']>;
}

const selectSheet = (tree: StyleTree) => tree.selectList;

/**
 * A falsy value, undefined included, gives the first item; a value that no item has gives
 * undefined.
 */
const findItem = <Item extends SelectListItem>(items: readonly Item[], value: unknown): Item | undefined =>
  value ? items.find((item) => item.value === value) : items[0];

/** A drop-down menu on Android, a wheel under the box on iOS. */
export function SelectList<Item extends SelectListItem>({
  accessibilityLabel,
  accessibleRef,
  fieldAccessibilityRole,
  fieldLabel,
  items,
  onSelectItem,
  placeholder,
  selectedItem,
  styleOverrides,
}: SelectListProps<Item>) {
  const styles = useStyles(selectSheet, styleOverrides);
  const texts = useTexts();
  const [isOpen, setOpen] = useState(false);
  const callersValue = selectedItem?.value;
  const itemOfCaller = system.isAndroid ? findItem(items, callersValue) : selectedItem;
  // callersValue is stored beside the item to tell a change by the caller from a pick made here.
  const [own, setOwn] = useState({ callersValue, item: itemOfCaller });
  // Set while rendering, so that React renders again before the old item reaches the screen. The
  // test ends this, as both values agree in the next pass; Object.is also counts NaN as equal to
  // itself, where !== would loop.
  if (system.isAndroid && !Object.is(own.callersValue, callersValue)) setOwn({ callersValue, item: itemOfCaller });
  const ownItem = own.item;
  // -1 if there is no own item or its label is not in the list.
  const current = items.findIndex(({ label }) => label === ownItem?.label);

  const choose = (index: number) => {
    // Keeps the caller's value as it was, so the pick stands until that value changes.
    setOwn({ callersValue, item: items[index] });
    onSelectItem(items[index]);
  };

  // An effect event sees the latest onSelectItem and item, so a callback made anew on each render
  // does not set off the effect.
  const report = useEffectEvent(() => onSelectItem(itemOfCaller));
  // Runs after the first render and after each change of the value. A pick that the caller passes
  // back is thus reported a second time, so onSelectItem must bear repeats.
  useEffect(() => {
    if (system.isAndroid) report();
  }, [callersValue]);

  const step = async (steps: number) => {
    // In a list of 3, a step of 1 from index 2 stays at 2, and from -1, nothing chosen, either
    // arrow lands on 0. A step held at an end still reports its item again.
    const index = clamp(current + steps, 0, items.length - 1);
    choose(index);
    const label = items[index]?.label;
    // Asked only after the choice is made, so the wheel does not wait for the answer.
    if (label && (await accessibility.isScreenReaderEnabled())) {
      accessibility.announce(formatLabel(texts.selectList.announcement, { label }));
    }
  };

  // Takes the texts as a parameter, so that the testID can use the English ones whatever language
  // the label is in.
  const describe = ({ selectList }: KitTexts) =>
    accessibilityLabel ||
    selectList.open + (ownItem?.label ? formatLabel(selectList.current, { label: ownItem.label }) : '');
  const toggle = () => {
    setOpen(!isOpen);
    Keyboard.dismiss();
  };

  return (
    <View style={styles.rootContainer}>
      <H5 accessibilityLabel={fieldLabel} accessibilityRole={fieldAccessibilityRole} testID={fieldLabel}>
        {fieldLabel}
      </H5>
      <Touchable
        ref={accessibleRef}
        accessibilityLabel={describe(texts)}
        // An iPhone says so of this role, for which the web's own attribute is not allowed.
        accessibilityState={{ expanded: isOpen }}
        activeOpacity={1}
        onPress={toggle}
        role="spinbutton"
        style={[
          system.isAndroid ? styles.selectBoxContainerAndroid : styles.selectBoxContainer,
          isOpen && styles.selectBoxContainerFocused,
        ]}
        testID={describe(allTexts.en)}
      >
        {system.isAndroid ? (
          <View style={[{ justifyContent: 'center' }, styles.pickerAndroid]}>
            <BodyCopy style={styles.selectBoxText}>{ownItem?.label}</BodyCopy>
          </View>
        ) : (
          <BodyCopy style={[styles.selectBoxText, !selectedItem && placeholder ? styles.placeholder : undefined]}>
            {selectedItem?.label || placeholder}
          </BodyCopy>
        )}
        <View style={[centered, system.isAndroid ? styles.expandIconAndroid : styles.expandIcon]}>
          <Icon name={IconNames.ANGLE_DOWN} size={20} />
        </View>
      </Touchable>
      {system.isAndroid ? (
        <OptionMenu
          current={current}
          items={items}
          label={fieldLabel}
          onChoose={(index) => {
            // Closed here, since the menu leaves that to its caller.
            setOpen(false);
            choose(index);
          }}
          onClose={() => setOpen(false)}
          visible={isOpen}
        />
      ) : (
        isOpen && (
          <WheelDropDown
            current={current}
            items={items}
            label={fieldLabel}
            onChoose={choose}
            onDone={toggle}
            onStep={(steps) => void step(steps)}
            styles={styles}
          />
        )
      )}
    </View>
  );
}
