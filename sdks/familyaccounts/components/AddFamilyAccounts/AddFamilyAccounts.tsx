import { View } from 'react-native';

import { FamilyAccounts, ID } from '@core/models';
import { InlineAlert, Link, LoadingIndicator, Text } from '@ui';

import { useFamilyAccountsContext } from '../../FamilyAccountsContext';
import { useSwitchFamilyAccount } from '../../hooks/useSwitchFamilyAccount';
import type { SetError, SetLoading } from '../../hooks/useUpdateFamilyAccount';
import { dependentsWith } from '../../utils/household';
import { AddFamilyAccountSection, AddFamilyMemberRow } from './AddFamilyAccountSection';
import { addFamilyAccountsStyles } from './addFamilyAccountsStyles';
import { DeclinedOrRemovedAlerts } from './DeclinedOrRemovedAlerts';

const { AccessStatus, ErrorType, MemberType } = FamilyAccounts;

interface AddFamilyAccountsProps {
  errorType: FamilyAccounts.ErrorType | undefined;
  fetchFamilyAccounts: () => void;
  isLoading: boolean;
  onAddPress: () => void;
  /** The member has chosen an account, and is in it. */
  onCancel: () => void;
  setErrorType: SetError;
  setIsLoading: SetLoading;
}

/** The household, as a list of the accounts that its head can open. */
export function AddFamilyAccounts(props: AddFamilyAccountsProps) {
  const { errorType, fetchFamilyAccounts, isLoading, onAddPress, onCancel, setErrorType, setIsLoading } = props;
  const { content, familyAccountDetails, hasSwitchedAccounts, memberContext, theme } = useFamilyAccountsContext();
  const { handleFamilyMemberSwitch, onDismissErrorAlert } = useSwitchFamilyAccount();
  const styles = addFamilyAccountsStyles(theme);
  const texts = content.manageAccounts.addFamilyAccounts;

  const head = familyAccountDetails?.memberInfo;
  if (!head) return null;
  if (isLoading) return <LoadingIndicator size="large" style={styles.loading} />;

  // Only dependants have an id in the household, so none stands for its head.
  const currentId = hasSwitchedAccounts.dependent ? memberContext.profile?.ids?.[ID.HCID] : undefined;

  function accountRow(member: typeof head & object, hcid?: string) {
    const isCurrent = hcid ? hcid === currentId : !hasSwitchedAccounts.dependent;
    const open = async () => {
      if (isCurrent || (await handleFamilyMemberSwitch(member.type, setIsLoading, setErrorType, hcid))) onCancel();
    };
    return (
      <AddFamilyAccountSection
        key={hcid}
        isCurrent={isCurrent}
        memberInitials={member.initials}
        memberName={member.name}
        memberType={member.type}
        onFamilyMemberPress={() => void open()}
      />
    );
  }

  return (
    <View style={styles.container}>
      {errorType && (
        <InlineAlert onDismiss={() => onDismissErrorAlert(setErrorType)} type="error">
          {errorType === ErrorType.GET_FAMILY_ACCOUNT_ERROR ? (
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
        {accountRow(head)}
        {dependentsWith(head, AccessStatus.APPROVED).map((dependent) => accountRow(dependent, dependent.healthCareId))}
        {dependentsWith(head, AccessStatus.PENDING).map(({ healthCareId, initials, name }) => (
          <AddFamilyAccountSection
            key={healthCareId}
            isPendingMember
            memberInitials={initials}
            memberName={name}
            memberType={MemberType.DEPENDENT}
          />
        ))}
        {!hasSwitchedAccounts.dependent && <AddFamilyMemberRow onPress={onAddPress} />}
      </View>
    </View>
  );
}
