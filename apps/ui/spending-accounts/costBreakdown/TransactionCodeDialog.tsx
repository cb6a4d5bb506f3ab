/*
 * Lists the codes of a service in a terms dialog, each code as the term and its display text as
 * the explanation. The caller owns the visibility and the choice of the highlighted code.
 */
import { TermsDialog } from '@microapps/ui';

import { useSpendingAccountsContext } from '../useSpendingAccountsContext';
import type { ServiceCode } from './types';

interface TransactionCodeDialogProps {
  codes?: readonly ServiceCode[];
  highlightCode?: string;
  onDismiss: () => void;
  visible: boolean;
}

export function TransactionCodeDialog({ codes = [], highlightCode, onDismiss, visible }: TransactionCodeDialogProps) {
  const { content, testId } = useSpendingAccountsContext('transactionCodeDialog');
  // With no codes nothing is mounted, even while visible is true.
  if (codes.length === 0) return null;
  return (
    <TermsDialog
      content={{ closeButton: content.close, title: content.title }}
      highlightTermName={highlightCode}
      onDismiss={onDismiss}
      terms={codes.map(({ code = '', display = '' }) => ({ description: display, name: code }))}
      testID={testId`codeDialog`}
      visible={visible}
    />
  );
}
