import { View } from 'react-native';

import { FamilyAccounts } from '@core/models';
import { InlineAlert, Link, LoadingIndicator, Text } from '@ui';

import { AddFamilyAccountSection, AddFamilyMemberRow } from './AddFamilyAccountSection';
import { addFamilyAccountsStyles } from './addFamilyAccountsStyles';
import { DeclinedOrRemovedAlerts } from './DeclinedOrRemovedAlerts';
import { type AddFamilyAccountsProps, useAddFamilyAccounts } from './useAddFamilyAccounts';

/** The household, as a list of the accounts that its head can open. */
export function AddFamilyAccounts(props: AddFamilyAccountsProps) {
  const { errorType, fetchFamilyAccounts, isLoading, onAddPress } = props;
  const { accounts, canAdd, onDismissError, texts, theme } = useAddFamilyAccounts(props);
  const styles = addFamilyAccountsStyles(theme);

  if (!accounts) return null;
  if (isLoading) return <LoadingIndicator size="large" style={styles.loading} />;

  return (
    <View style={styles.container}>
      {errorType && (
        <InlineAlert onDismiss={onDismissError} type="error">
          {errorType === FamilyAccounts.ErrorType.GET_FAMILY_ACCOUNT_ERROR ? (
            <View>
              <Text bodySmall>{texts.getError}</Text>
              <Link label={texts.tryAgain} onPress={fetchFamilyAccounts} />
            </View>
          ) : (
            texts.switchError
          )}
        </InlineAlert>
      )}
      <DeclinedOrRemovedAlerts />
      <Text>{texts.message}</Text>
      <View>
        {accounts.map((account, index) => (
          <AddFamilyAccountSection key={index} {...account} />
        ))}
        {canAdd && <AddFamilyMemberRow onPress={onAddPress} />}
      </View>
    </View>
  );
}
