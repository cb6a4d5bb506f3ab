/*
 * Shows its children in a bordered box beside an error or info icon, and makes the box pressable
 * when there is a handler. The children get a setter through `AlertContext` to report that they
 * hold controls, and that state decides how the pressable box is offered to assistive technology.
 */
import { type ReactNode, useMemo, useState } from 'react';
import { View } from 'react-native';

import { useAnnouncement } from '@platform/accessibility/useAnnouncement';
import { textOf } from '@platform/text/textOf';
import { AlertContext, Touchable, touchOnly, type Overrides } from '@ui';

import { Icon } from '../Icon/Icon';
import { IconNames } from '../Icon/IconNames';
import type { StyleTree } from '../theming/createStyles';
import { useStyles } from '../theming/TavrinComponents';

export interface InlineAlertProps {
  children?: ReactNode;
  /** Makes the whole box pressable. */
  onPress?: () => void;
  styleOverrides?: Overrides<StyleTree['inlineAlert']>;
  type?: 'error' | 'info';
}

const selectSheet = (tree: StyleTree) => tree.inlineAlert;

export function InlineAlert({ children, onPress, styleOverrides, type }: InlineAlertProps) {
  const styles = useStyles(selectSheet, styleOverrides);
  const [hasControls, setAccessibleChildren] = useState(false);
  // The state setter is stable, so one context object lasts as long as the alert. A new object on
  // each render would make the consumers among the children render again too.
  const context = useMemo(() => ({ setAccessibleChildren }), []);
  // A missing `type` counts as info, both for the icon and for the announcement.
  const isError = type === 'error';
  // The hook runs for both types, as hooks must, and "off" is what keeps an info box quiet.
  const liveRegion = useAnnouncement(textOf(children), { politeness: isError ? 'polite' : 'off' });
  // The error style comes second, so its left border colour replaces that of the container while
  // the other borders stay as they are.
  const box = {
    ...liveRegion,
    style: [styles.alertContainer, isError && styles.errorContainer],
  } as const;

  const content = (
    <>
      <View style={styles.leftContainer}>
        <View style={styles.alertImage}>
          <Icon
            color={isError ? styles.errorContainer.borderLeftColor : styles.alertContainer.borderLeftColor}
            name={isError ? IconNames.ERROR : IconNames.INFO}
            size={Number(styles.alertImage.height)}
          />
        </View>
      </View>
      <View style={styles.rightContainer}>
        <AlertContext value={context}>{children}</AlertContext>
      </View>
    </>
  );

  // Both forms share the box props. In the pressable one they are spread after `touchOnly`, so
  // they win where the two set the same prop.
  if (!onPress) return <View {...box}>{content}</View>;
  return (
    // A control inside would be out of reach if the box were one itself.
    <Touchable {...(hasControls ? touchOnly : undefined)} {...box} onPress={onPress}>
      {content}
    </Touchable>
  );
}
