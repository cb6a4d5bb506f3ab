import { formatLabel } from '@core/format';

import { useProviderFinderContextOnly } from '../../ProviderFinderContext';

/** Words for a rating, whose star is only drawn. */
export function useSpokenRating(stars: string, totalReviews: number): string | undefined {
  const { rating } = useProviderFinderContextOnly().content.providerCard;
  return stars ? formatLabel(rating, { stars, totalReviews }) : undefined;
}
