/*
 * Lays out the browser's top bar in three parts: back and forward buttons, the page's title and
 * address, and a close button. A thin progress bar follows while the page loads. It keeps no
 * state: the caller says what is disabled and how far loading is, and handles each press.
 */
import { View } from 'react-native';

import { ChevronLeftIcon, ChevronRightIcon } from '../../icons/drawings';
import { useComponentContext } from '../../theming/ComponentsContext';
import { applyLayers } from '../../theming/layers';
import type { StyleOverrides } from '../../theming/makeStyles';
import { DrawerCloseButton } from '../Drawer/DrawerCloseButton';
import { ProgressBar } from '../ProgressBar/ProgressBar';
import { Text } from '../Text/Text';
import { Touchable } from '../Touchable/Touchable';
import { inAppBrowserHeaderVariants } from './inAppBrowserStyles';

export interface InAppBrowserHeaderProps {
  /**
   * Stops presses and fades the button to 0.3; the button keeps its place. The same goes for
   * `disableGoForward`.
   */
  disableGoBack?: boolean;
  disableGoForward?: boolean;
  /**
   * Wins over the label from the content, as does the one for going forward.
   */
  goBackButtonAccessibilityLabel?: string;
  goForwardButtonAccessibilityLabel?: string;
  /**
   * Takes out the buttons but not their container, whose fixed width keeps the title in the
   * middle.
   */
  hideNavigationButtons?: boolean;
  inverted?: boolean;
  /**
   * A fraction of 1. At 0.4 the bar shows, and at 1 or when left out it does not.
   */
  loadingProgress?: number;
  onClosePress?: () => void;
  onGoBackPress?: () => void;
  onGoForwardPress?: () => void;
  styles?: StyleOverrides<'inAppBrowserHeader'>;
  subtitle?: string;
  /**
   * An empty title or subtitle is turned into null by the conditional. With `&&` the empty string
   * would become a child of a `View`, where React Native allows no bare text.
   */
  title?: string;
}

export function InAppBrowserHeader({
  hideNavigationButtons,
  inverted,
  loadingProgress = 1,
  onClosePress,
  subtitle,
  title,
  ...props
}: InAppBrowserHeaderProps) {
  const { content, styles: sheet } = useComponentContext('inAppBrowserHeader', props.styles);
  // The progress bar's color is part of the sheet, so `inverted` changes it here along with the
  // texts and arrows.
  const styles = applyLayers(sheet, { params: { inverted }, variants: inAppBrowserHeaderVariants });
  // In the order they appear on screen. The label is also the React key, so the two labels must
  // differ.
  const buttons = [
    {
      Arrow: ChevronLeftIcon,
      disabled: props.disableGoBack,
      label: props.goBackButtonAccessibilityLabel ?? content.goBackButtonAccessibilityLabel,
      onPress: props.onGoBackPress,
    },
    {
      Arrow: ChevronRightIcon,
      disabled: props.disableGoForward,
      label: props.goForwardButtonAccessibilityLabel ?? content.goForwardButtonAccessibilityLabel,
      onPress: props.onGoForwardPress,
    },
  ];

  return (
    <View>
      <View style={styles.container}>
        <View style={styles.navigationIconsWrapper}>
          {!hideNavigationButtons &&
            buttons.map(({ Arrow, disabled, label, onPress }) => (
              <Touchable
                aria-label={label}
                disabled={disabled}
                key={label}
                onPress={onPress}
                style={[styles.navigationButton, disabled && { opacity: 0.3 }]}
              >
                <Arrow style={styles.navigationIcon} />
              </Touchable>
            ))}
        </View>
        <View style={styles.browserContentWrapper}>
          {title ? (
            <Text h5 role="heading" styles={styles.headerText}>
              {title}
            </Text>
          ) : null}
          {/* The end of a host name says whose page it is. */}
          {subtitle ? (
            <Text caption ellipsizeMode="head" styles={styles.urlText}>
              {subtitle}
            </Text>
          ) : null}
        </View>
        <View style={styles.closeButtonContainer}>
          <DrawerCloseButton inverted={inverted} onPress={onClosePress} styles={styles.drawerCloseButton} />
        </View>
      </View>
      {loadingProgress < 1 && (
        <ProgressBar
          accessibilityLabel={content.loadingAccessibilityLabel}
          color={styles.progressBarColor}
          progress={loadingProgress}
          styles={styles.progressBar}
        />
      )}
    </View>
  );
}
