/*
 * Frames the details of one provider with a share and a close button and with the drawer for
 * further information. The props that it doesn't use itself go on to ProviderDetailsContent. That
 * content and InformationDrawer are siblings under one InformationDrawerContextProvider, through
 * which they can share state.
 */
import { View } from 'react-native';
import Animated, { FadeIn, FadeOut } from 'react-native-reanimated';

import { Icon } from '@core/models';
import { useInsets } from '@platform/safeArea';
import { Touchable } from '@ui';

import { InformationDrawer } from '../InformationDrawer/InformationDrawer';
import { InformationDrawerContextProvider } from '../InformationDrawer/InformationDrawerContext';
import { ProviderDetailsContent, type ProviderDetailsContentProps } from './ProviderDetailsContent';
import { useProviderDetailsWrapper } from './useProviderDetailsWrapper';

interface ProviderDetailsWrapperProps extends ProviderDetailsContentProps {
  /** Lays the buttons over the details instead of above them. */
  hasFloatingButtons?: boolean;
  /**
   * Leaves out both buttons, so whoever sets it has to offer another way to dismiss the details.
   */
  hideHeaderButtons?: boolean;
  onDismiss: () => void;
}

/** The details of one provider, over the screen that they were opened from. */
export function ProviderDetailsWrapper({
  hasFloatingButtons = false,
  hideHeaderButtons = false,
  onDismiss,
  ...params
}: ProviderDetailsWrapperProps) {
  const { content, getIcon, onSharePress, styles, testId, theme } = useProviderDetailsWrapper({
    onDismiss,
    provider: params.provider,
  });

  // Only floating buttons need the top inset, as they are laid out from the upper edge of the
  // container.
  const { top } = useInsets();

  // The buttons and the drawer stand outside the error boundary, so an error that it catches in
  // the content doesn't take the close button away.
  return (
    <View style={styles.container} testID={testId`details`}>
      {!hideHeaderButtons && (
        <Animated.View
          entering={FadeIn}
          exiting={FadeOut}
          style={[styles.headerButtonsContainer, hasFloatingButtons && [styles.floatingButtons, { paddingTop: top }]]}
        >
          <Touchable aria-label={content.share} onPress={onSharePress} style={styles.headerTarget} testID="share">
            {getIcon(Icon.SHARE, { style: styles.headerButton })}
          </Touchable>
          <Touchable aria-label={content.close} onPress={onDismiss} style={styles.headerTarget} testID="dismiss">
            {getIcon(Icon.CLOSE_LEFT_RAIL, { style: styles.headerButton })}
          </Touchable>
        </Animated.View>
      )}
      <InformationDrawerContextProvider>
        <theme.errorBoundary.screen>
          <ProviderDetailsContent {...params} />
        </theme.errorBoundary.screen>
        <InformationDrawer />
      </InformationDrawerContextProvider>
    </View>
  );
}
