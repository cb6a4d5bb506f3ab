/*
 * Shows the options as a scrolling group of radio buttons in a card over the screen. The caller
 * owns both the choice and the visibility: a press reports an index, a press outside or the back
 * button asks to close, and nothing changes here until new props arrive. The menu also goes when
 * the screen loses focus.
 */
import { Animated, ScrollView, StyleSheet, View } from 'react-native';

import { ModalFrame, Touchable, useIsScreenFocused, useModalTransition, useOpeningGuard } from '@ui';

import { shadowDownRight } from '../theming/shapes';
import { useColorScheme } from '../theming/TavrinComponents';
import { BodyCopy } from '../Typography/Typography';

interface OptionMenuProps {
  /**
   * An index into items; -1 marks none of them.
   */
  current: number;
  /**
   * The labels serve as React keys, so a repeated one would confuse the rows.
   */
  items: readonly { label: string }[];
  label: string;
  /**
   * Choosing does not close the menu; the caller has to turn visible off as well.
   */
  onChoose: (index: number) => void;
  onClose: () => void;
  visible: boolean;
}

/** The list that a select box opens on Android. */
export function OptionMenu({ current, items, label, onChoose, onClose, visible }: OptionMenuProps) {
  // The focus hook comes first, so that it runs even while visible is false.
  const isShown = useIsScreenFocused() && visible;
  const openingGuard = useOpeningGuard(isShown);
  const { mounted, progress } = useModalTransition(isShown);
  const { header } = useColorScheme();
  // Stays below the last hook, since a closed menu has to run the same hooks as an open one.
  if (!mounted) return null;

  return (
    <ModalFrame
      backdropColor="#00000033"
      label={label}
      onBackdropPress={onClose}
      onRequestClose={onClose}
      progress={progress}
      visible={isShown}
    >
      <View style={styles.stage}>
        <Animated.View style={[styles.menu, { opacity: progress }]}>
          <ScrollView aria-label={label} role="radiogroup">
            {items.map((item, index) => (
              <Touchable
                aria-checked={index === current}
                key={item.label}
                onPress={() => onChoose(index)}
                role="radio"
                style={[styles.option, index === current && { backgroundColor: header.subsection.background }]}
              >
                <BodyCopy style={index === current && { color: header.subsection.text }}>{item.label}</BodyCopy>
              </Touchable>
            ))}
          </ScrollView>
        </Animated.View>
      </View>
      {openingGuard}
    </ModalFrame>
  );
}

/**
 * A long list stops at 80% of the stage and scrolls. minHeight lets an option grow with large
 * text, and box-none lets a press beside the menu pass through the stage.
 */
const styles = StyleSheet.create({
  menu: { ...shadowDownRight(0.3), backgroundColor: 'white', borderRadius: 4, maxHeight: '80%', paddingVertical: 8 },
  option: { justifyContent: 'center', minHeight: 48, paddingHorizontal: 20, paddingVertical: 8 },
  stage: { flex: 1, justifyContent: 'center', padding: 30, pointerEvents: 'box-none' },
});
