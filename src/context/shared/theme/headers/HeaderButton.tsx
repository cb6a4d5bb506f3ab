import { useNavigation } from '@react-navigation/native';
import { StyleSheet, View } from 'react-native';

import type { HeaderIconOptions } from '@core/host';
import { Icon } from '@core/models';
import { MIN_TOUCH_TARGET, Text, Touchable } from '@ui';

import type { HeaderContext } from './types';

interface HeaderButtonProps extends HeaderIconOptions {
  context: HeaderContext;
  icon: Icon;
  testID: string;
}

export function HeaderButton({
  accessibilityLabel,
  context,
  disabled,
  icon,
  notifications,
  onPress,
  testID,
}: HeaderButtonProps) {
  const { colorScheme, getIcon, scale } = context;
  const badgeSize = 16 * scale;
  return (
    <Touchable
      aria-disabled={disabled}
      aria-label={accessibilityLabel}
      disabled={disabled}
      onPress={onPress}
      style={styles.button}
      testID={testID}
    >
      {getIcon(icon, {
        style: { color: colorScheme.white, height: 24 * scale, opacity: disabled ? 0.37 : 1, width: 24 * scale },
      })}
      {notifications ? (
        <View
          aria-hidden
          style={[
            styles.badge,
            {
              backgroundColor: colorScheme.error,
              borderRadius: badgeSize / 2,
              minHeight: badgeSize,
              minWidth: badgeSize,
            },
          ]}
        >
          <Text caption maxFontSizeMultiplier={1.5} style={{ color: colorScheme.white }}>
            {notifications}
          </Text>
        </View>
      ) : null}
    </Touchable>
  );
}

type BackButtonProps = Pick<HeaderButtonProps, 'context'> & Partial<HeaderButtonProps>;

export function HeaderBackButton({
  accessibilityLabel,
  context,
  icon = Icon.ARROWS_LONG_LEFT,
  onPress,
  ...props
}: BackButtonProps) {
  const navigation = useNavigation();
  return (
    <HeaderButton
      {...props}
      accessibilityLabel={accessibilityLabel ?? context.getBackLabel()}
      context={context}
      icon={icon}
      onPress={onPress ?? (() => navigation.goBack())}
      testID="app.screen.back"
    />
  );
}

const styles = StyleSheet.create({
  badge: {
    alignItems: 'center',
    justifyContent: 'center',
    paddingHorizontal: 2,
    position: 'absolute',
    right: 4,
    top: 4,
  },
  button: { alignItems: 'center', justifyContent: 'center', minHeight: MIN_TOUCH_TARGET, minWidth: MIN_TOUCH_TARGET },
});
