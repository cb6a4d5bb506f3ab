/*
 * Shows a single service code, either as a link that can be pressed or as its plain words.
 * CodeLink is the link itself and is also used by the code lists of the table view, while
 * TransactionServiceItem adds the fallback for incomplete codes.
 */
import { Text, TextLink } from '@microapps/ui';
import { CODE_PREFIX } from '@models/lib/common';

import { useSpendingAccountsContext } from '../useSpendingAccountsContext';
import type { ServiceCode } from './types';

interface CodeLinkProps {
  code: string;
  onPress: () => void;
  /**
   * Goes into the visible label only. The accessibility label leaves it out, so a separating comma
   * is not part of what a screen reader is given.
   */
  suffix?: string;
}

/** A code that explains itself when it is pressed. */
export function CodeLink({ code, onPress, suffix = '' }: CodeLinkProps) {
  const { content, testId } = useSpendingAccountsContext('transactionServiceItemCode');
  return (
    <TextLink
      accessibilityLabel={`${content.code} ${code} ${content.tapToViewDetails}`}
      label={`${CODE_PREFIX}${code}${suffix}`}
      onPress={onPress}
      testID={testId`service-code-${code}`}
    />
  );
}

interface TransactionServiceItemProps {
  item?: ServiceCode;
  onCodePress: () => void;
  type: 'code' | 'display';
}

/** One code of an accordion. */
export function TransactionServiceItem({ item, onCodePress, type }: TransactionServiceItemProps) {
  const { content } = useSpendingAccountsContext('transactionServiceItem');
  // Both parts are required whatever the type: a code without its words is shown as not available,
  // since a press would have nothing to explain.
  if (!item?.code || !item.display) return <Text>{content.notAvailable}</Text>;
  return type === 'code' ? <CodeLink code={item.code} onPress={onCodePress} /> : <Text>{item.display}</Text>;
}
