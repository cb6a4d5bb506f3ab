/*
 * Draws a circle with initials for each account it is given, then a down arrow, all inside one
 * touchable that runs the caller's onPress. It keeps no state: the position in the array decides
 * which circle is filled, and the text size setting decides whether first names appear.
 */
import { View } from 'react-native';

import { Icon } from '@core/models';
import { Text, Touchable, useHasLargeText } from '@ui';

import type { FamilyAvatar } from '../../features/familyaccounts/useFamilyMenu';
import { useTavrinContext } from '../../state';
import { menuStyles } from './menuStyles';

/** The accounts of the household, the open one first. The whole row opens the list in which to switch. */
export function FamilyAvatars({ avatars, onPress }: { avatars: FamilyAvatar[]; onPress: () => void }) {
  const { businessContext, content } = useTavrinContext();
  const styles = menuStyles(businessContext.theme);
  const { switchFamilyAccountsTitle } = content.familyAccounts.manageAccounts.nestedAddFamilyDrawer;
  // No name fits under a circle at large text.
  const showsNames = !useHasLargeText();

  // Index 0 gets the filled circle and the primary-coloured initials, so the caller must pass the
  // open account first. The circles are hidden from screen readers, which leaves them the first
  // names, when drawn, and the label on the arrow.
  return (
    <Touchable onPress={onPress} style={styles.avatars} testID="app.moreMenu.familyAvatars">
      {avatars.map(({ firstName, initials }, index) => (
        <View key={index} style={styles.avatar}>
          <View aria-hidden style={[styles.avatarCircle, index === 0 && styles.openAvatarCircle]}>
            <Text h5 maxFontSizeMultiplier={1.2} style={index === 0 ? styles.openInitials : styles.whiteText}>
              {initials}
            </Text>
          </View>
          {showsNames && (
            <Text caption numberOfLines={1} style={styles.avatarLabel}>
              {firstName}
            </Text>
          )}
        </View>
      ))}
      <View aria-label={switchFamilyAccountsTitle} role="img" style={styles.avatarArrow}>
        {businessContext.getIcon(Icon.ANGLE_DOWN, { style: styles.arrowIcon })}
      </View>
    </Touchable>
  );
}
