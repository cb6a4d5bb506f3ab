import type { ProviderFinderIllustration } from '../../illustrations';
import { useProviderFinderContextOnly } from '../../ProviderFinderContext';

interface AvatarProps {
  avatar: ProviderFinderIllustration;
  /** In points, whatever the scale of the screen. */
  size?: number;
}

/** The portrait of a provider. */
export function Avatar({ avatar, size }: AvatarProps) {
  const { getIllustration, styles } = useProviderFinderContextOnly();
  return getIllustration(avatar, {
    style: [styles.avatar.avatar, size !== undefined && { height: size, width: size }],
  });
}
