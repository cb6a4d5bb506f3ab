/*
 * Draws one stored account as a row with two separate buttons, one to sign in and one to remove
 * it. The icon and its spoken label depend on whether biometric login is enabled for the account.
 * The row decides nothing itself and reports both presses to its parent.
 */
import ScanFace from 'lucide-react-native/icons/scan-face';
import { View } from 'react-native';

import { formatLabel, getCommercialAccountType } from '@core/format';
import { Business, Icon } from '@core/models';
import { createIcon, Text, Touchable } from '@ui';

import { useAuthContextOnly } from '../../AuthContext';
import type { StoredAccount } from '../../services/accounts/types';
import { usernameMask } from '../../services/accounts/username';

/**
 * Created once, outside the component. A new component type on each render would make React
 * remount the icon every time.
 */
const BiometricIcon = createIcon(ScanFace);

interface StoredUsernameProps {
  account: StoredAccount;
  isLast: boolean;
  onPress: () => void;
  onRemovePress: () => void;
}

export function StoredUsername({ account, isLast, onPress, onRemovePress }: StoredUsernameProps) {
  const { content, getIcon, styles: sheets } = useAuthContextOnly();
  const labels = content.storedUsername;
  const styles = sheets.storedUsername;

  const { biometricLoginEnabled, businessContextConfig: config } = account;
  // The masked form is used for the visible text and for the spoken label of the remove button, so
  // the full name appears in neither.
  const username = usernameMask(account.username);
  // An account without a stored configuration takes the commercial branch with an undefined unit.
  // If no type comes back, the second line of text is left out.
  const accountType =
    config?.business === Business.TOLVA
      ? labels.accountTypes.medicaid
      : getCommercialAccountType(config?.memberBusinessUnit, labels.accountTypes);

  return (
    <View style={[styles.container, isLast && styles.containerNoBorder]}>
      <Touchable onPress={onPress} style={styles.account} testID="auth.storedAccounts.account">
        <View
          aria-label={biometricLoginEnabled ? labels.biometricSignInAs : labels.signInAs}
          role="img"
          style={styles.avatar}
        >
          {biometricLoginEnabled ? (
            <BiometricIcon style={styles.accountIcon} />
          ) : (
            getIcon(Icon.USER_MALE_CIRCLE, { style: styles.accountIcon })
          )}
        </View>
        <View style={styles.texts}>
          <Text h3 maxFontSizeMultiplier={1.25} style={styles.text}>
            {username}
          </Text>
          {accountType && (
            <Text bodySmall maxFontSizeMultiplier={1.4} style={styles.text}>
              {accountType}
            </Text>
          )}
        </View>
      </Touchable>
      <Touchable aria-label={formatLabel(labels.remove, { username })} onPress={onRemovePress} style={styles.remove}>
        {getIcon(Icon.DELETE, { style: styles.removeIcon })}
      </Touchable>
    </View>
  );
}
