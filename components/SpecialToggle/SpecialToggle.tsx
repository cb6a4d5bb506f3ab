/*
 * Draws a large toggle whose look and spoken state both follow the caller's selected; a press only
 * calls onPress. The state is put into the label in words, ahead of the caller's label or the
 * content, and again into the testID in English. A parent can move the screen reader here through
 * the ref, which offers that one method and not the native view.
 */
import { type Ref, useImperativeHandle, useRef } from 'react';
import { View, type AccessibilityRole, type HostInstance, type ViewProps } from 'react-native';

import { accessibility } from '@platform/accessibility';
import { Touchable, type Overrides } from '@ui';

import { Icon } from '../Icon/Icon';
import { IconNames } from '../Icon/IconNames';
import { texts as allTexts, useTexts } from '../texts';
import type { StyleTree } from '../theming/createStyles';
import { useStyles } from '../theming/TavrinComponents';
import { KitText } from '../Typography/KitText';

export interface SpecialToggleHandle {
  /** Moves the screen reader to the toggle. */
  accessibilityFocus: () => void;
}

interface SpecialToggleProps {
  accessibilityLabel?: string;
  /**
   * Polite unless set, so that on Android the screen reader speaks up when the label changes with
   * the state.
   */
  accessibilityLiveRegion?: ViewProps['accessibilityLiveRegion'];
  /**
   * As 'button' the toggle leaves out aria-checked, which does not belong to that role; the label
   * still tells the state.
   */
  accessibilityRole?: AccessibilityRole;
  content: string;
  onPress: () => void;
  ref?: Ref<SpecialToggleHandle>;
  selected: boolean;
  /**
   * The check mark's size is Number(iconToggle.height), so an override there has to be a number:
   * '50%' would give NaN.
   */
  styleOverrides?: Overrides<StyleTree['specialToggle']>;
}

const selectSheet = (tree: StyleTree) => tree.specialToggle;

/** A large radio button with a check mark. */
export function SpecialToggle({
  content,
  accessibilityLabel = content,
  accessibilityLiveRegion = 'polite',
  accessibilityRole = 'radio',
  onPress,
  ref,
  selected,
  styleOverrides,
}: SpecialToggleProps) {
  const styles = useStyles(selectSheet, styleOverrides);
  const texts = useTexts();
  const toggle = useRef<HostInstance>(null);
  // Made only once, yet never out of date: toggle.current is read when the method is called, not
  // when the handle is made.
  useImperativeHandle(ref, () => ({ accessibilityFocus: () => accessibility.focus(toggle.current) }), []);

  // With words for the label and the English texts for the testID, a test finds the toggle in any
  // language as long as the caller's own label stays the same.
  const describe = (words: typeof texts) => `${selected ? words.selected : words.notSelected} ${accessibilityLabel}`;
  // The check mark is drawn in both states and hidden by opacity, so the content beside it does
  // not move.
  return (
    <View>
      <Touchable
        ref={toggle}
        accessibilityLabel={describe(texts)}
        accessibilityLiveRegion={accessibilityLiveRegion}
        accessibilityRole={accessibilityRole}
        activeOpacity={1}
        aria-checked={accessibilityRole === 'button' ? undefined : selected}
        onPress={onPress}
        testID={describe(allTexts.en)}
      >
        <View
          style={[
            styles.rootContainer,
            selected ? styles.specialToggleBackgroundSelected : styles.specialToggleBackgroundUnSelected,
          ]}
        >
          <View style={[styles.specialIconToggleShape, selected && styles.selectedIconOuterStyles]}>
            <View style={[styles.specialIconToggleFiller, { opacity: selected ? 1 : 0 }]}>
              <View style={styles.iconToggle}>
                <Icon color="white" name={IconNames.CHECKMARK} size={Number(styles.iconToggle.height)} />
              </View>
            </View>
          </View>
          <View style={styles.specialToggleContentContainer}>
            <KitText look={selected ? styles.specialToggleSelectedContent : styles.specialToggleUnSelectedContent}>
              {content}
            </KitText>
          </View>
        </View>
      </Touchable>
    </View>
  );
}
