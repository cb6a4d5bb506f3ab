/*
 * Lays out the form for adding a bank account, with its alerts in a header above the fields.
 * Values, checks and saving live in useReimbursementModal; the fields are tied to it through
 * control, and this component only maps its results to messages. A save that succeeds ends in
 * onBankAccountSave, while cancelling goes straight to the caller without touching the form.
 */
import { View } from 'react-native';

import { BankAccountTypeCode, Icon } from '@core/models';
import { Button, InlineAlert, InputScroll, Link, Text } from '@ui';
import { FormSelect } from '@ui/form';

import { useClaimsContextOnly } from '../../ClaimsContext';
import { FormText } from '../../components/Form/FormText';
import { ClaimsFeatures, ClaimsIllustrationAsset } from '../../contract';
import { useReimbursementModal } from './useReimbursementModal';

/**
 * The select lists the types in this order and looks up each label in the content by its code, so
 * a code added here needs a label in accountTypes too.
 */
const ACCOUNT_TYPES = [
  BankAccountTypeCode.PERSONAL_CHECKING,
  BankAccountTypeCode.PERSONAL_SAVINGS,
  BankAccountTypeCode.BUSINESS_CHECKING,
  BankAccountTypeCode.BUSINESS_SAVINGS,
];
/**
 * Shared by the three number fields. Bank numbers should be neither suggested nor corrected by the
 * keyboard.
 */
const NUMBER = { autoComplete: 'off', autoCorrect: false, keyboardType: 'number-pad' } as const;

interface ReimbursementModalProps {
  /**
   * Called after the account update was accepted, not when the save button is pressed.
   */
  onBankAccountSave: () => void;
  onReimbursementCancelPress: () => void;
}

export function ReimbursementModal({ onBankAccountSave, onReimbursementCancelPress }: ReimbursementModalProps) {
  const { content, features, getIconNode, getIllustration, styles: sheets } = useClaimsContextOnly();
  const { accountTypes, addReimbursement: texts, paymentAPIError } = content.onlineClaimsSubmission.uploadClaim;
  const styles = sheets.editReimbursement;
  const {
    accountNumberError,
    control,
    hasFailed,
    isLoading,
    isPageAlert,
    onEwsLinkPress,
    onSavePress,
    routingNumberError,
    scrollRef,
  } = useReimbursementModal({ onBankAccountSave });
  // With the flag on, the subheading and the picture of a check are left out; the form itself
  // stays the same.
  const showsCheck = !features.isEnabled(ClaimsFeatures.CLAIMS_MODERNIZATION);

  // The alerts sit at the very top because the hook scrolls to y 0 through scrollRef when a save
  // is declined or fails. The length limits of 9 and 17 repeat those of the validation schema and
  // should change together with them. Cancel is disabled during a save, so that button cannot
  // close the form while an update is under way.
  return (
    <InputScroll ref={scrollRef} styles={{ contentContainer: styles.modalContent }}>
      <View style={styles.modalHeader}>
        {hasFailed && (
          <InlineAlert testID="claim.onlineClaimSubmissionContactAndReimbursement.addReimburementError" type="error">
            {paymentAPIError}
          </InlineAlert>
        )}
        {isPageAlert && (
          <InlineAlert networkRelated={false} type="error">
            <Text bodySmall>{texts.ewsError}</Text>
            <Link
              icon={getIconNode(Icon.CIRCLED_RIGHT)}
              iconEnd
              label={texts.ews}
              onPress={onEwsLinkPress}
              testID="claim.onlineClaimSubmission.reimbursementModal.ewsLink"
            />
          </InlineAlert>
        )}
        {showsCheck && <Text style={styles.lineStyle}>{texts.addSubHeading}</Text>}
        <Text h4 role="heading" style={styles.heading}>
          {texts.bankAccountInformation}
        </Text>
        {showsCheck && getIllustration(ClaimsIllustrationAsset.BANK_CHECK)}
      </View>
      <FormText
        {...NUMBER}
        control={control}
        errorMessage={routingNumberError}
        label={texts.routingNumber}
        maxLength={9}
        name="routingNumber"
      />
      <FormText
        {...NUMBER}
        control={control}
        errorMessage={accountNumberError}
        label={texts.accountNumber}
        maxLength={17}
        name="accountNumber"
      />
      <FormText
        {...NUMBER}
        control={control}
        label={texts.confirmAccountNumber}
        maxLength={17}
        name="confirmAccountNumber"
      />
      <FormSelect
        control={control}
        items={ACCOUNT_TYPES.map((value) => ({ label: accountTypes[value], value }))}
        label={texts.accountType}
        name="bankAccountType"
        placeholder={texts.placeHolder}
      />
      <FormText autoComplete="given-name" control={control} label={texts.firstName} name="firstName" />
      <FormText autoComplete="family-name" control={control} label={texts.lastName} name="lastName" />
      <Button loading={isLoading} onPress={onSavePress} title={texts.save} />
      <Button disabled={isLoading} inverted onPress={onReimbursementCancelPress} title={content.claimForm.cancel} />
    </InputScroll>
  );
}
