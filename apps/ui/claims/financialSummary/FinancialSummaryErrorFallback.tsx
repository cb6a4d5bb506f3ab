/*
 * Fills the error screen for the financial summary with the micro app's texts. The message is a
 * template whose contactUsLink slot takes a pressable link, which goes through the host's
 * navigation, while the retry handed in by the caller is passed on untouched.
 */
import { useNavigationHandler } from '@microapps/runtime';
import { formatLabelJsx, ScreenError, TextLink } from '@microapps/ui';

import { useClaimsMicroappContext } from '../useClaimsMicroappContext';

export function FinancialSummaryErrorFallback({ error, retry }: { error: Error; retry: () => void }) {
  const { content, testId } = useClaimsMicroappContext('financialSummaryErrorFallback');
  const { navigate } = useNavigationHandler();
  return (
    <ScreenError
      error={error}
      message={formatLabelJsx(content.errorMessage, {
        contactUsLink: (
          <TextLink
            label={content.contactUsLink}
            onPress={() => navigate('contact-us')}
            testID={testId`contact-us-link`}
          />
        ),
      })}
      onRetry={retry}
      testID={testId`errorState`}
      title={content.errorTitle}
    />
  );
}
