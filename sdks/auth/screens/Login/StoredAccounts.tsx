/*
 * Lists the accounts kept on the device and offers a way to sign in with another one. A press on
 * an account goes to useStoredAccounts, which is given the biometric login to run. Removal takes
 * two steps: the row's button only names the account, and the popup then confirms or cancels.
 */
import type { Ref } from 'react';
import { type HostInstance, View } from 'react-native';

import { formatLabel } from '@core/format';
import { Button, Popup, Text } from '@ui';

import { useAuthContextOnly } from '../../AuthContext';
import { usernameMask } from '../../services/accounts/username';
import { StoredUsername } from './StoredUsername';
import { useStoredAccounts, type RunBiometricLogin } from './useStoredAccounts';

interface StoredAccountsProps {
  onAnotherAccountPress: () => void;
  runBiometricLogin: RunBiometricLogin;
  titleRef: Ref<HostInstance>;
}

export function StoredAccounts({ onAnotherAccountPress, runBiometricLogin, titleRef }: StoredAccountsProps) {
  const { content, styles } = useAuthContextOnly();
  // accountToRemove doubles as the popup's open state: undefined means closed. There is no
  // separate flag that could disagree with it.
  const { accounts, accountToRemove, onAccountPress, onRemoveCancel, onRemoveConfirm, onRemovePress } =
    useStoredAccounts(runBiometricLogin);
  const { anotherAccount, removal, title } = content.storedUsername;

  // The user name is the row's key and so must be unique in the list. The popup shows it masked,
  // just as the row does.
  return (
    <View>
      <Text ref={titleRef} h3 role="heading" style={styles.loginSelect.title}>
        {title}
      </Text>
      <View style={styles.storedUsername.list}>
        {accounts.map((account, index) => (
          <StoredUsername
            account={account}
            isLast={index === accounts.length - 1}
            key={account.username}
            onPress={() => onAccountPress(account)}
            onRemovePress={() => onRemovePress(account)}
          />
        ))}
      </View>
      <Button
        onPress={onAnotherAccountPress}
        testID="auth.storedAccounts.anotherAccount"
        title={anotherAccount}
        transparent
      />
      <Popup
        buttons={[
          { text: removal.cancel, style: 'cancel', onPress: onRemoveCancel },
          { text: removal.confirm, onPress: onRemoveConfirm },
        ]}
        message={accountToRemove && formatLabel(removal.message, { username: usernameMask(accountToRemove.username) })}
        onRequestClose={onRemoveCancel}
        title={removal.title}
        visible={accountToRemove !== undefined}
      />
    </View>
  );
}
