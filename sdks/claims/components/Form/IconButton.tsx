/*
 * Draws an icon as a pressable button. `label` is what a screen reader says, and the style's
 * minimum size keeps the touch area usable however small the icon is.
 */
import type { Icon } from '@core/models';
import { Touchable } from '@ui';

import { useClaimsContext } from '../../ClaimsContext';

interface IconButtonProps {
  icon: Icon;
  label: string;
  onPress: () => void;
  testID?: string;
}

export function IconButton({ icon, label, ...props }: IconButtonProps) {
  const { getIcon, styles } = useClaimsContext('claimForm');
  return (
    <Touchable {...props} aria-label={label} style={styles.iconButton}>
      {getIcon(icon, { style: styles.icon })}
    </Touchable>
  );
}
