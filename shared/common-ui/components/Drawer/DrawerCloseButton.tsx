import { CloseIcon } from '../../icons/drawings';
import { useComponentContext, type ContentOverrides } from '../../theming/ComponentsContext';
import type { StyleOverrides } from '../../theming/makeStyles';
import { fendraColors } from '../../theming/palette';
import { Touchable } from '../Touchable/Touchable';

interface DrawerCloseButtonProps {
  content?: ContentOverrides<'drawerCloseButton'>;
  inverted?: boolean;
  onPress?: () => void;
  styles?: StyleOverrides<'drawerCloseButton'>;
}

export function DrawerCloseButton({ inverted, onPress, ...overrides }: DrawerCloseButtonProps) {
  const { content, styles } = useComponentContext('drawerCloseButton', overrides.styles, overrides.content);
  return (
    <Touchable
      aria-label={content.accessibilityLabel}
      onPress={onPress}
      style={styles.container}
      testID="drawerClosebutton"
    >
      <CloseIcon fill={inverted ? fendraColors.WHITE : fendraColors.GRAY_949494} style={styles.closeIcon} />
    </Touchable>
  );
}
