/*
 * Tells the user why the app cannot be used and offers the menu, saved ID cards, a reload and a
 * call to support. `useAppUnavailable` picks the problem and supplies the handlers. Labels and
 * styles are read from the `context` it hands back, so there is no second call to the context hook
 * here.
 */
import { Image, ScrollView, View } from 'react-native';
import { SafeAreaView } from 'react-native-safe-area-context';

import { formatLabel } from '@core/format';
import { Icon } from '@core/models';
import { useFocusOnArrival } from '@core/navigation';
import { device } from '@platform/device';
import { Button, Text } from '@ui';

import { HeaderButton } from './HeaderButton';
import { useAppUnavailable } from './useAppUnavailable';

/**
 * `useFocusOnArrival` is a hook called inside the JSX, so the heading must not move into a
 * conditional branch. The heading is also a polite live region: a screen reader announces it when
 * the problem changes while the screen is open.
 */
export function AppUnavailable() {
  const { context, hasOfflineIdCards, onIdCardPress, onMenuPress, onReloadAppPress, onTechSupportPress, problem } =
    useAppUnavailable();
  const { appUpdateAvailable, getIcon, logo } = context;
  const labels = context.content.appUnavailable;
  const styles = context.styles.appUnavailable;

  // The header row is laid out in reverse, so the menu button comes first in the tree but stands
  // at the far end. With no saved cards it keeps that place, as a lone child sits where the row
  // starts.
  return (
    <SafeAreaView style={styles.container} testID="coldState.appUnavailable">
      <ScrollView contentContainerStyle={styles.contentContainer}>
        <View style={styles.headerContainer}>
          <HeaderButton
            appUpdateAvailable={appUpdateAvailable}
            icon={Icon.MENU}
            label={labels.menu}
            onPress={onMenuPress}
            reverse
          />
          {hasOfflineIdCards && <HeaderButton icon={Icon.ID_CARD} label={labels.idCards} onPress={onIdCardPress} />}
        </View>
        <View style={styles.message}>
          {logo && (
            <View aria-hidden style={styles.logoPlate}>
              <Image resizeMode="contain" source={logo} style={styles.tavrinLogo} />
            </View>
          )}
          {getIcon(problem.icon, { style: styles.mainIcon })}
          <Text ref={useFocusOnArrival()} aria-live="polite" h2 role="heading" style={styles.errorText}>
            {problem.title}
          </Text>
          <Text style={styles.errorText}>{problem.body}</Text>
        </View>
        <View>
          <Button inverted onPress={onReloadAppPress} testID="coldState.appUnavailable.reload" title={labels.reload} />
          <Button onPress={onTechSupportPress} title={labels.callSupport} transparent />
          <Text caption style={styles.appVersionText}>
            {formatLabel(labels.version, { build: device.buildNumber, version: device.appVersion })}
          </Text>
        </View>
      </ScrollView>
    </SafeAreaView>
  );
}
