/*
 * Lays out the frame of the menu: gradient, scrim, a header with title and member name, and a
 * scrolling area for the children, the footer and the app version. The caller supplies children
 * and footer, while the member, texts and theme come from the app's context. Navigation state
 * alone decides whether a close button is drawn.
 */
import { useNavigation, useNavigationState } from '@react-navigation/native';
import type { ReactNode } from 'react';
import { ScrollView, View } from 'react-native';

import { formatLabel, getFullName, titleCaseFormat } from '@core/format';
import { Icon } from '@core/models';
import { useFocusOnArrival } from '@core/navigation';
import { device } from '@platform/device';
import { LinearGradient } from '@platform/gradient';
import { useInsets } from '@platform/safeArea';
import { Text, Touchable } from '@ui';

import { useTavrinContext } from '../../state';
import { menuStyles } from './menuStyles';

export function MenuContainer({ children, footer }: Record<'children' | 'footer', ReactNode>) {
  const { appState, businessContext, content } = useTavrinContext();
  const { getIcon, theme } = businessContext;
  const styles = menuStyles(theme);
  const navigation = useNavigation();
  // A state without a history counts as an empty one, so the button stays away. It takes two
  // entries, this screen and one before it, for goBack to have somewhere to go.
  const canClose = useNavigationState(({ history = [] }) => history.length > 1);
  const { top } = useInsets();

  // Without a profile both names are undefined, and the line under the title is left out if the
  // formatted name comes back empty.
  const { firstName, lastName } = appState.memberContext.profile ?? {};
  const memberName = titleCaseFormat(getFullName({ firstName, lastName }));

  // The scrim comes before the header and the scrolling area, so it tints the gradient and not the
  // texts.
  return (
    <LinearGradient
      colors={theme.colorScheme.gradients.default}
      style={[styles.background, { paddingTop: top }]}
      testID="app.moreMenu"
    >
      <View style={styles.scrim} />
      <View style={styles.header}>
        <View style={styles.titles}>
          <Text ref={useFocusOnArrival()} maxFontSizeMultiplier={1.3} role="heading" style={styles.title}>
            {content.moreMenu.title}
          </Text>
          {memberName ? (
            <Text body style={styles.whiteText}>
              {memberName}
            </Text>
          ) : null}
        </View>
        {canClose && (
          <Touchable aria-label={content.moreMenu.close} onPress={() => navigation.goBack()} style={styles.closeButton}>
            {getIcon(Icon.DELETE, { style: styles.closeIcon })}
          </Touchable>
        )}
      </View>
      <View style={styles.divider} />
      <ScrollView contentContainerStyle={styles.scrollContent}>
        {children}
        <View style={styles.spacer} />
        {footer}
        <Text bold caption style={styles.version}>
          {formatLabel(content.moreMenu.version, { version: device.appVersion })}
        </Text>
      </ScrollView>
    </LinearGradient>
  );
}
