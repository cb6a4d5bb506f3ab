import { View } from 'react-native';

import { Icon } from '@core/models';
import { Touchable } from '@ui';

import { useProviderFinderContext } from '../../ProviderFinderContext';

interface RecommendedButtonsProps {
  accessibilityLabel: string;
  disabled?: boolean;
  onRecommendedChange: (recommended: boolean) => void;
  /** Nothing while the member has not chosen. */
  recommended: boolean | null;
}

/** Thumbs up or down. */
export function RecommendedButtons({
  accessibilityLabel,
  disabled,
  onRecommendedChange,
  recommended,
}: RecommendedButtonsProps) {
  const { content, getIcon, styles } = useProviderFinderContext('recommendedButtons');

  const button = (value: boolean, label: string, [filled, outlined]: [Icon, Icon], testID: string) => (
    <Touchable
      aria-checked={recommended === value}
      aria-label={label}
      disabled={disabled}
      onPress={() => onRecommendedChange(value)}
      role="radio"
      style={value ? styles.thumbUpButton : styles.thumbDownButton}
      testID={testID}
    >
      {recommended === value
        ? getIcon(filled, { style: styles.iconInverted })
        : getIcon(outlined, { style: styles.icon })}
    </Touchable>
  );

  return (
    <View aria-label={accessibilityLabel} role="radiogroup" style={styles.container}>
      {button(true, content.yes, [Icon.THUMB_UP_FILLED, Icon.THUMB_UP], 'recommend-thumb_up')}
      {button(false, content.no, [Icon.THUMB_DOWN_FILLED, Icon.THUMB_DOWN], 'recommend-thumb_down')}
    </View>
  );
}
