/*
 * Draws an error icon beside a message, and passes the message to `useAnnouncement`, whose result
 * is spread on the alert's view. Looks come from the `textField` sheet, so the overrides that
 * restyle a field restyle its error too.
 */
import { View } from 'react-native';

import { useAnnouncement } from '@platform/accessibility/useAnnouncement';

import { Icon } from '../Icon/Icon';
import { IconNames } from '../Icon/IconNames';
import type { StyleTree } from '../theming/createStyles';
import { useStyles } from '../theming/TavrinComponents';
import { KitText } from '../Typography/KitText';
import type { TextFieldProps } from './TextField';

interface FieldErrorProps extends Pick<TextFieldProps, 'styleOverrides'> {
  text: string;
}

/** Below a field: what is wrong with it. `TextField` draws its own. */
export function FieldError({ styleOverrides, text }: FieldErrorProps) {
  // The icon's size is `alertImage.height` turned into a number, so an override has to give a
  // plain number: '50%' would become NaN.
  const styles = useStyles((tree: StyleTree) => tree.textField, styleOverrides);
  return (
    <View {...useAnnouncement(text)} role="alert" style={styles.errorContainer}>
      <View style={styles.alertImage}>
        <Icon color={styles.errorText.color} name={IconNames.ERROR} size={Number(styles.alertImage.height)} />
      </View>
      <KitText look={styles.errorText}>{text}</KitText>
    </View>
  );
}
