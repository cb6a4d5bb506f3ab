/*
 * Shows at most one alert for the drug search and the price look-up together. The search goes
 * first: a drug that was not found is named in its own banner, and another search failure gets a
 * retry link. A price failure shows only while the search has no error to show.
 */
import { formatLabel } from '@core/format';
import { Link, PageAlert, Text } from '@ui';

import { useMessageCenterContextOnly } from '../../../MessageCenterContext';
import type { useDrugPrice } from './useDrugPrice';
import type { useDrugSearch } from './useDrugSearch';

interface ErrorBannerProps {
  price: ReturnType<typeof useDrugPrice>;
  search: ReturnType<typeof useDrugSearch>;
}

export function ErrorBanner({ price, search }: ErrorBannerProps) {
  const { apiErrorBanner, drugNotFoundErrorBanner, tryAgain } = useMessageCenterContextOnly().content.prescription;
  // Dismissing clears `hasError` but not `isNotFoundError`, so both are tested.
  if (search.hasError && search.isNotFoundError) {
    const body = formatLabel(drugNotFoundErrorBanner.body, { drugName: search.searchedDrugName });
    return (
      <PageAlert
        body={body}
        onDismiss={search.dismiss}
        testID="messageCenter.compose.drugNotFoundError"
        title={drugNotFoundErrorBanner.title}
        type="error"
      />
    );
  }
  if (!search.hasError && !price.error) return null;

  // The link retries whichever look-up the alert speaks for; only the search offers a dismissal.
  const body = (
    <>
      <Text bodySmall>{apiErrorBanner.body}</Text>
      <Link role="button" label={tryAgain} onPress={search.hasError ? search.retry : price.retry} />
    </>
  );
  return (
    <PageAlert
      accessibleChildren
      body={body}
      onDismiss={search.hasError ? search.dismiss : undefined}
      testID="messageCenter.compose.apiError"
      title={apiErrorBanner.title}
      type="error"
    />
  );
}
