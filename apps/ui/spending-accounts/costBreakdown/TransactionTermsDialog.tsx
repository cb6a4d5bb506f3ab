/*
 * Shows the glossary for a claim in a terms dialog. The hook picks the pharmacy or the medical
 * word list from the claim's type and service, puts the brand into the descriptions and returns
 * them with the title; the dialog adds the close button and passes visibility through.
 */
import { TermsDialog } from '@microapps/ui';
import { ClaimType } from '@models/lib/claims';
import { ServiceType } from '@models/lib/spending-accounts';

import { formatLabel } from '@core/format';

import { useSpendingAccountsContext } from '../useSpendingAccountsContext';

interface TermsOptions {
  claimTypeCode?: ClaimType;
  serviceType?: ServiceType;
}

function useTransactionTermsData({ claimTypeCode, serviceType }: TermsOptions) {
  const { brand, genericTitle, medicalTerms, pharmacyTerms } =
    useSpendingAccountsContext('transactionTermsData').content;
  // Either sign is enough: a claim typed as medical but with a pharmacy service gets the pharmacy
  // terms. With neither value given, the medical list is used. The cost columns are chosen
  // differently, since getColumns takes its pharmacy table by claim type alone.
  const isPharmacy = claimTypeCode === ClaimType.Pharmacy || serviceType === ServiceType.Pharmacy;
  // Only the descriptions go through formatLabel with the brand; the names stay as they are in the
  // content.
  const terms = (isPharmacy ? pharmacyTerms : medicalTerms).map(({ description, name }) => ({
    description: formatLabel(description, { brand }),
    name,
  }));
  return { terms, title: genericTitle };
}

interface TransactionTermsDialogProps extends TermsOptions {
  onDismiss: () => void;
  /**
   * Chosen by the caller and used as it is, not built with the context's testId helper.
   */
  testID: string;
  visible: boolean;
}

/** Explains the words of a bill. */
export function TransactionTermsDialog({ onDismiss, testID, visible, ...options }: TransactionTermsDialogProps) {
  const { closeButton } = useSpendingAccountsContext('transactionTermsDialog').content;
  const { terms, title } = useTransactionTermsData(options);
  return (
    <TermsDialog
      content={{ closeButton, title }}
      onDismiss={onDismiss}
      terms={terms}
      testID={testID}
      visible={visible}
    />
  );
}
