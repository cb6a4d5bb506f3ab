import { useEffect, useState } from 'react';
import { Animated, Easing, useWindowDimensions, View } from 'react-native';

import { Icon } from '@core/models';
import { hasNativeDriver } from '@platform/animations';
import { FullScreenModal, renderIcon, Touchable } from '@ui';

import { useIDCardContext } from '../IDCardContext';
import { ImageContainer } from './ImageContainer';

const TURN_DURATION = 300;
const MARGIN = { phone: 60, tablet: 200 };

function IdCardCloseIcon({ onIconPress }: { onIconPress: () => void }) {
  const { content, getIcon, styles } = useIDCardContext();
  return (
    <Touchable
      aria-label={content.idCard.close}
      onPress={onIconPress}
      style={styles.idCard.closeIconWrapper}
      testID="closeIcon"
    >
      {renderIcon(getIcon(Icon.DELETE), styles.idCard.closeIcon)}
    </Touchable>
  );
}

/** One face of a card, turned to lie along the upright screen. */
export function ZoomableIdCard({
  isVisible,
  onIconPress,
  uri,
}: {
  isVisible: boolean;
  onIconPress: () => void;
  uri: string;
}) {
  const { content, state, styles, theme } = useIDCardContext();
  const { width } = useWindowDimensions();
  const [turn] = useState(() => new Animated.Value(0));

  useEffect(() => {
    if (!isVisible) return;
    turn.setValue(0);
    Animated.timing(turn, {
      duration: TURN_DURATION,
      easing: Easing.ease,
      toValue: 1,
      useNativeDriver: hasNativeDriver,
    }).start();
  }, [isVisible, turn]);

  if (!isVisible) return null;
  const rotate = turn.interpolate({ inputRange: [0, 1], outputRange: ['0deg', '90deg'] });
  return (
    <FullScreenModal
      backgroundColor={theme.colorScheme.white}
      label={content.idCard.fullScreen}
      onRequestClose={onIconPress}
    >
      <IdCardCloseIcon onIconPress={onIconPress} />
      <View style={styles.idCard.zoomStage}>
        <Animated.View style={{ transform: [{ rotate }] }}>
          <ImageContainer
            accessibilityLabel={content.idCard.fullScreen}
            height={width - (state.isTablet ? MARGIN.tablet : MARGIN.phone)}
            testID="idCard.fullScreen"
            uri={uri}
          />
        </Animated.View>
      </View>
    </FullScreenModal>
  );
}
