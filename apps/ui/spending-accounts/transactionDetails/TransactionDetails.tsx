/*
 * Loads one transaction's details and shows its status, claim timeline, cost breakdown, document
 * button and print button. TransactionDetails sets up the query boundary, LoadedDetails fetches
 * inside it, and the fetched record is handed down, so the parts below need no loading state of
 * their own. The breakdown and the document button both depend on the claim that getClaimDetails
 * finds: without one the breakdown renders nothing and the button gets no document id. The
 * transaction passed in by the caller is still needed beside the details, for the status text, the
 * print-out and the error view.
 */
import { Button, QueryBoundary, Text } from '@microapps/ui';
import type { AccountTransaction, TransactionDetails as Details } from '@models/lib/spending-accounts';
import { useSuspenseQuery } from '@tanstack/react-query';
import { useState } from 'react';
import { View } from 'react-native';

import { useAccountAnalytics, useSelectedAccount } from '../account/useSelectedAccount';
import { TransactionCodeDialog } from '../costBreakdown/TransactionCodeDialog';
import { TransactionCostTable } from '../costBreakdown/TransactionCostTable';
import { TransactionSummary } from '../costBreakdown/TransactionSummary';
import { TransactionTermsDialog } from '../costBreakdown/TransactionTermsDialog';
import type { ServiceCode } from '../costBreakdown/types';
import { spendingAccountsRpc } from '../rpc';
import { useSpendingAccountsContext } from '../useSpendingAccountsContext';
import { getClaimDetails } from './getClaimDetails';
import { TransactionDetailsError } from './TransactionDetailsError';
import { TransactionDocumentButton } from './TransactionDocumentButton';
import { TransactionPrintButton } from './TransactionPrintButton';
import { TransactionStatusSection } from './TransactionStatusSection';
import { TransactionTimelineSection } from './TransactionTimelineSection';
import { usePrintDetails } from './usePrintDetails';
import { useTransactionDetailsSummary } from './useTransactionDetailsSummary';

interface TransactionDetailsProps {
  onClose: () => void;
  transaction: AccountTransaction;
  transactionId: string;
}

/**
 * Suspends until the data is there and throws when the first load fails, so a caller must sit
 * under a boundary that handles both. In return the result needs no check for undefined.
 */
function useDetails(transactionId: string) {
  const { selectedAccountId = '' } = useSelectedAccount();
  const { transactionDetails } = spendingAccountsRpc.useProcedures().spendingAccounts.v1;
  return useSuspenseQuery(transactionDetails.queryOptions({ accountId: selectedAccountId, transactionId })).data;
}

/**
 * One value stands for both dialogs, so they can't be open together: an object opens the code
 * dialog, 'terms' opens the terms dialog, and undefined opens neither.
 */
type Window = { codes: ServiceCode[]; highlighted?: string } | 'terms';

function CostBreakdown({ details }: { details: Details }) {
  const { content, isDesktop, testId } = useSpendingAccountsContext('transactionDetails');
  const analyticsProperties = useAccountAnalytics();
  const [shownWindow, setShownWindow] = useState<Window>();
  const claim = getClaimDetails(details);
  // This return stays below the hooks, since React needs the same hooks to run on each render even
  // when a claim comes or goes.
  if (!claim) return null;

  // With three codes, index 1 highlights the second one. An index past the end leaves highlighted
  // undefined, and the dialog still opens.
  const onCodePress = (codes: ServiceCode[], index: number) =>
    setShownWindow({ codes, highlighted: codes[index]?.code });
  const close = () => setShownWindow(undefined);
  // For 'terms' or undefined this leaves codes undefined, which hides the code dialog. An empty
  // codes array still counts as shown, because Boolean([]) is true.
  const { codes, highlighted } = typeof shownWindow === 'object' ? shownWindow : {};
  const breakdown = {
    claimServiceDetails: claim,
    onCodePress,
    viewTermsButton: (
      <Button
        analyticsProperties={analyticsProperties}
        icon="information-outline"
        label={content.viewTermsButton}
        noPadding
        onPress={() => setShownWindow('terms')}
        testID={testId`viewTermsButton`}
        variant="text"
      />
    ),
  };
  return (
    <>
      {isDesktop ? <TransactionCostTable {...breakdown} /> : <TransactionSummary {...breakdown} showTotalRow />}
      <TransactionCodeDialog codes={codes} highlightCode={highlighted} onDismiss={close} visible={Boolean(codes)} />
      <TransactionTermsDialog
        claimTypeCode={claim.type?.code}
        onDismiss={close}
        serviceType={claim.serviceType}
        testID={testId`terms`}
        visible={shownWindow === 'terms'}
      />
    </>
  );
}

/**
 * Has to be a child of the boundary in TransactionDetails: a boundary catches what its children
 * throw, not what the component rendering it throws, so calling useDetails one level up would
 * bypass it.
 */
function LoadedDetails({ transaction, transactionId }: Omit<TransactionDetailsProps, 'onClose'>) {
  const { styles, testId } = useSpendingAccountsContext('transactionDetails');
  const details = useDetails(transactionId);
  const { getStatusDescription, getTimelineDates } = useTransactionDetailsSummary();
  const printDetails = usePrintDetails(transaction, details);
  const remarks = getStatusDescription(details);
  const claim = getClaimDetails(details);
  return (
    <View style={styles.container} testID={testId`container`}>
      <View style={styles.transactionStatusSection}>
        <TransactionStatusSection transaction={transaction} whatYouPay={details.patientResponsibility} />
        {remarks ? <Text>{remarks}</Text> : null}
      </View>
      <TransactionTimelineSection getTimelineDates={getTimelineDates} transaction={details} />
      <CostBreakdown details={details} />
      <View style={styles.documentButtonContainer}>
        <TransactionDocumentButton documentId={claim?.documentId} />
        <TransactionPrintButton onPress={printDetails} testID={testId`printButton`} />
      </View>
    </View>
  );
}

/** What is known about a transaction. If it can't be had, the list stays as it is. */
export function TransactionDetails({ onClose, transaction, transactionId }: TransactionDetailsProps) {
  return (
    <QueryBoundary
      errorFallback={(error, retry) => (
        <TransactionDetailsError claimNumber={transaction.claimNumber} error={error} onClose={onClose} retry={retry} />
      )}
    >
      <LoadedDetails transaction={transaction} transactionId={transactionId} />
    </QueryBoundary>
  );
}
