/*
 * Chooses between the two kinds of provider picture and draws the one that fits.
 */
import { Circle } from '@ui';

import { useProviderFinderContextOnly } from '../../ProviderFinderContext';
import type { Provider } from '../../services/types';
import { getAvatar, getPlaceIcon, isIndividual } from '../../utils/providerKinds';
import { Avatar } from './Avatar';

interface ProviderAvatarProps {
  /**
   * Just the fields that the choice and the picture are worked out from, so a caller needs no
   * whole `Provider`.
   */
  provider: Pick<Provider, 'avatarImage' | 'categoryCode' | 'typeCodes'>;
}

/** A portrait for a person, an icon for a place. */
export function ProviderAvatar({ provider }: ProviderAvatarProps) {
  const { getIcon, styles } = useProviderFinderContextOnly();
  if (isIndividual(provider)) return <Avatar avatar={getAvatar(provider)} />;
  return <Circle size={44}>{getIcon(getPlaceIcon(provider), { style: styles.avatar.placeIcon })}</Circle>;
}
