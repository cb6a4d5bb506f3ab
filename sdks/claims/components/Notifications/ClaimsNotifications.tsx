/*
 * Offers the letters about claims behind a link and lists them in a drawer. The hook supplies the
 * letters, the state and the handlers, and this component only draws them: a plain link for one
 * claim, a card for all. Pressing a letter closes the drawer and starts the download, which is why
 * the loading indicator and the error stand outside the drawer. A letter's `downloadToken` is its
 * key in the list, so it must be unique there.
 */
import { View } from 'react-native';

import { formatDate, formatLabel } from '@core/format';
import { Icon } from '@core/models';
import { CTACard, Drawer, InlineAlert, LoadingIndicator, LongList, NavigationLink, PdfLink, Text } from '@ui';

import { useClaimsNotificationsDrawer } from './useClaimsNotificationsDrawer';

/** The link to the letters about claims, and their drawer. With `claimId`, only that claim's letters. */
export function ClaimsNotifications({ claimId }: { claimId?: string }) {
  const { content, getIconNode, hasFailed, isDownloading, isDrawerVisible, notifications, styles, ...drawer } =
    useClaimsNotificationsDrawer(claimId);
  // With no letters there is no link either, which also covers a summary that isn't there yet. The
  // return must stay below the hook, since React needs the same hooks on every render.
  if (notifications.length === 0) return null;

  return (
    <>
      {claimId ? (
        <NavigationLink
          icon={getIconNode(Icon.MESSAGE)}
          label={content.viewAll}
          onPress={drawer.claimsNotificationsDrawerToggle}
          testID="claims.notifications.link"
        />
      ) : (
        <CTACard
          icon={getIconNode(Icon.MESSAGE)}
          onPress={drawer.claimsNotificationsDrawerToggle}
          subtitle={content.description}
          testID="claims.notifications.link"
          title={content.viewAll}
        />
      )}
      {isDownloading && <LoadingIndicator style={styles.status} />}
      {hasFailed && (
        <InlineAlert onDismiss={drawer.onErrorDismiss} styles={{ container: styles.status }} type="error">
          {content.downloadError}
        </InlineAlert>
      )}
      <Drawer onRequestClose={drawer.onClaimsNotificationsDrawerClose} title={content.title} visible={isDrawerVisible}>
        <LongList
          items={notifications}
          keyOf={({ downloadToken }) => downloadToken}
          renderItem={(letter) => {
            // Shown under the title and also spoken with the link, so that a screen reader can
            // tell apart links that all have the same visible label.
            const claim = formatLabel(content.claim, { claimId: letter.claimId, date: formatDate(letter.date) });
            return (
              <View style={styles.notificationSection}>
                <View style={styles.textContainer}>
                  <Text h5>{letter.title}</Text>
                  <Text bodySmall>{claim}</Text>
                </View>
                <PdfLink
                  accessibilityLabel={`${content.viewLetter}: ${letter.title}, ${claim}`}
                  label={content.viewLetter}
                  onPress={() => drawer.onClaimNotificationPress(letter)}
                  styles={styles.link}
                />
              </View>
            );
          }}
        />
      </Drawer>
    </>
  );
}
