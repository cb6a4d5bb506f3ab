/*
 * Draws a small coloured mark that tells whether a provider is in or out of network. Colour, icon
 * and spoken label all follow the one outOfNetwork flag.
 */
import { type StyleProp, View, type ViewStyle } from 'react-native';

import { Icon } from '@core/models';

import { useProviderFinderContext } from '../../ProviderFinderContext';

interface NetworkBadgeProps {
  /** Nothing shows where it is not known. */
  outOfNetwork: boolean | undefined;
  /** Places the badge on a portrait. */
  style: StyleProp<ViewStyle>;
}

export function NetworkBadge({ outOfNetwork, style }: NetworkBadgeProps) {
  const { content, getIcon, styles, theme } = useProviderFinderContext('appointmentProviderCard');
  // Compared with undefined so that false still draws the in-network mark. The check comes after
  // the context hook because hooks must run on every render.
  if (outOfNetwork === undefined) return null;
  const { error, success } = theme.colorScheme;
  return (
    <View
      accessible
      aria-label={outOfNetwork ? content.outOfNetwork : content.inNetwork}
      role="img"
      style={[style, { backgroundColor: outOfNetwork ? error : success }]}
    >
      {getIcon(outOfNetwork ? Icon.ERROR : Icon.CHECKMARK, { style: outOfNetwork ? styles.oonIcon : styles.innIcon })}
    </View>
  );
}
