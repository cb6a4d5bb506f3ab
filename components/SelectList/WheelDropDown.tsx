/*
 * Lays out a header with two arrows and a closing button above a wheel. The wheel reports an index
 * and the arrows a step of -1 or 1; the caller works out the new choice and passes it back as
 * current, which sets the wheel. Nothing is stored here, so without that round trip an arrow has
 * no effect on the wheel.
 */
import { StyleSheet, View } from 'react-native';

import { Touchable, useAfterWheels, WheelPicker } from '@ui';

import { Icon } from '../Icon/Icon';
import { IconNames } from '../Icon/IconNames';
import { useTexts } from '../texts';
import type { StyleTree } from '../theming/createStyles';
import { centered } from '../theming/shapes';
import { BodyCopy } from '../Typography/Typography';

interface WheelDropDownProps {
  /**
   * An index into items. The wheel is given indices as its values, so what it reports needs no
   * lookup.
   */
  current: number;
  items: readonly { label: string }[];
  label: string;
  onChoose: (index: number) => void;
  onDone: () => void;
  onStep: (steps: number) => void;
  styles: StyleTree['selectList'];
}

/** What a select box unfolds on iOS. */
export function WheelDropDown({ current, items, label, onChoose, onDone, onStep, styles }: WheelDropDownProps) {
  const texts = useTexts();
  // Not onDone itself: that folds this part up, and a wheel taken down can report no further
  // choice.
  const finish = useAfterWheels(onDone);
  return (
    <View style={styles.dropDownContainer}>
      <View style={styles.dropDownHeader}>
        <Touchable accessibilityLabel={texts.selectList.previous} onPress={() => onStep(-1)} style={layout.target}>
          <View style={[centered, styles.dropDownHeaderLeftIcon]}>
            <Icon name={IconNames.ANGLE_LEFT} size={20} />
          </View>
        </Touchable>
        <Touchable accessibilityLabel={texts.selectList.next} onPress={() => onStep(1)} style={layout.target}>
          <View style={[centered, styles.dropDownHeaderRightIcon]}>
            <Icon name={IconNames.ANGLE_RIGHT} size={20} />
          </View>
        </Touchable>
        <View style={layout.spacer} />
        <Touchable onPress={finish} style={layout.target}>
          <BodyCopy maxFontSizeMultiplier={1.5} style={styles.dropDownHeaderClose}>
            {texts.done}
          </BodyCopy>
        </Touchable>
      </View>
      <View style={styles.pickerIos}>
        <WheelPicker
          accessibilityLabel={label}
          items={items.map((item, index) => ({ label: item.label, value: index }))}
          onValueChange={onChoose}
          styles={wheel}
          value={current}
        />
      </View>
    </View>
  );
}

/**
 * Fills what the sheet's fixed height leaves: 265 less two borders of 1, a header of 44 and the
 * header's border of 1 is 218. Change these together.
 */
const wheel = { container: { height: 218 } };

/**
 * By the default sheet an arrow is 10 + 2 * 18 = 46 wide but only 20 high, so the minimum of 44
 * counts for its height. The spacer pushes the closing button to the far end.
 */
const layout = StyleSheet.create({ spacer: { flexGrow: 1 }, target: { ...centered, minHeight: 44, minWidth: 44 } });
