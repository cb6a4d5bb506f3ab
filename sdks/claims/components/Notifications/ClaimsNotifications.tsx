import { useState } from 'react';
import { View } from 'react-native';

import { formatDate, formatLabel } from '@core/format';
import { Icon } from '@core/models';
import { Drawer, InlineAlert, Link, LoadingIndicator, NavigationLink, Text } from '@ui';

import type { NotificationDocument } from '../../contract';
import { useClaimsNotificationsDrawer } from './useClaimsNotificationsDrawer';

/** The link to the letters about claims, and their drawer. With `claimId`, only that claim's letters. */
export function ClaimsNotifications({ claimId }: { claimId?: string }) {
  const [isDrawerVisible, setDrawerVisible] = useState(false);
  const [isDownloading, setDownloading] = useState(false);
  const [hasFailed, setHasFailed] = useState(false);
  const drawer = useClaimsNotificationsDrawer(setDrawerVisible, setDownloading);
  const { content, getIconNode, notifications, styles } = drawer;

  const letters = claimId ? notifications.filter((letter) => letter.claimId === claimId) : notifications;
  if (letters.length === 0) return null;

  async function open({ downloadToken, fileName }: NotificationDocument) {
    setHasFailed(false);
    setHasFailed(!(await drawer.onClaimNotificationPress(downloadToken, fileName)));
  }

  return (
    <>
      <NavigationLink
        icon={getIconNode(Icon.MESSAGE)}
        label={content.viewAll}
        onPress={drawer.claimsNotificationsDrawerToggle}
        subtitle={claimId ? undefined : content.description}
        testID="claims.notifications.link"
      />
      {isDownloading && <LoadingIndicator style={styles.status} />}
      {hasFailed && (
        <InlineAlert onDismiss={() => setHasFailed(false)} styles={{ container: styles.status }} type="error">
          {content.downloadError}
        </InlineAlert>
      )}
      <Drawer onRequestClose={drawer.onClaimsNotificationsDrawerClose} title={content.title} visible={isDrawerVisible}>
        {letters.map((letter) => (
          <View key={letter.downloadToken} style={styles.notificationSection}>
            <View style={styles.textContainer}>
              <Text h5>{letter.title}</Text>
              <Text bodySmall>
                {formatLabel(content.claim, { claimId: letter.claimId, date: formatDate(letter.date) })}
              </Text>
            </View>
            <Link
              accessibilityLabel={`${content.viewLetter}: ${letter.title}`}
              icon={getIconNode(Icon.PDF)}
              label={content.viewLetter}
              onPress={() => void open(letter)}
              styles={styles.link}
            />
          </View>
        ))}
      </Drawer>
    </>
  );
}
