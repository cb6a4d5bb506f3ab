/*
 * Explains the terms shown on a screen in a dialog. The hook turns field labels into sorted
 * definitions, and is exported so that a caller can learn whether there are any terms before
 * offering the dialog.
 */
import { TermsDialog } from '@microapps/ui';

import { useSpendingAccountsContext } from '../useSpendingAccountsContext';

interface TermsOptions {
  /** What is shown, by the key of its definition. */
  termLabels?: Readonly<Record<string, string>>;
}

export function useAccountDetailTermsData({ termLabels = {} }: TermsOptions) {
  const { content, language } = useSpendingAccountsContext('accountDetailTermsData');
  // Typed as partial because a field key may have no definition.
  const definitions: Partial<Record<string, string>> = content.termDefinitions;
  const terms = Object.entries(termLabels)
    .flatMap(([key, name]) => {
      // A label without a definition yields an empty array, which flatMap drops. The rest are
      // sorted by name in the app's language.
      const description = definitions[key];
      return description ? [{ description, name }] : [];
    })
    .sort((a, b) => a.name.localeCompare(b.name, language));
  return { terms };
}

interface AccountDetailTermsDialogProps extends TermsOptions {
  onDismiss: () => void;
  testID?: string;
  visible: boolean;
}

export function AccountDetailTermsDialog({ onDismiss, termLabels, testID, visible }: AccountDetailTermsDialogProps) {
  const { content } = useSpendingAccountsContext('accountDetailTermsDialog');
  const { terms } = useAccountDetailTermsData({ termLabels });
  return <TermsDialog content={content} onDismiss={onDismiss} terms={terms} testID={testID} visible={visible} />;
}
