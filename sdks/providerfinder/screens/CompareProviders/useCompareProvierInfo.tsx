/*
 * Prepares one cell of the comparison: it picks the provider's share of the row by position and
 * supplies the handlers for its phone number, ratings and reviews. Whether Zelis ratings are
 * allowed for the provider's category decides which screen a press leads to. If the host lacks the
 * screen that was checked for, the handler is undefined, so the cell can tell that there is
 * nothing to press.
 */
import { useState } from 'react';

import { callPhoneNumber } from '@core/device';
import { resourceCache } from '@core/sdk';
import { Text } from '@ui';

import type { RatingPress } from '../../components/ProviderRatings/useCompareProviderRatings';
import { ProviderInformationType } from '../../constants';
import { useAllowZelisRatings } from '../../hooks/useAllowZelisRatings';
import { useHasScreen } from '../../hooks/useHasScreen';
import { useMemberContract } from '../../hooks/useMemberContract';
import { Screen } from '../../navigation/routes';
import { useProviderFinderContext } from '../../ProviderFinderContext';
import type { ProviderDetails } from '../../services/types';
import { PROVIDER_FINDER_TAGS } from '../../tags';
import { type CompareRow, Position } from './compareRow';

const { ACTIONS } = PROVIDER_FINDER_TAGS;

export interface CompareProviderInfoProps {
  data: CompareRow;
  position: Position;
  provider: ProviderDetails;
}

export function useCompareProvierInfo({ data, position, provider }: CompareProviderInfoProps) {
  const context = useProviderFinderContext('compareProviderInfo');
  const { content, metrics, navigation, providerFinderService, state, styles } = context;
  // These flags belong to a single cell, so opening the plans on one side leaves the other side as
  // it is.
  const [showInsurancePlans, setShowInsurancePlans] = useState(false);
  const [showRecognitions, setShowRecognitions] = useState(false);
  const { alphaPrefix } = useMemberContract();
  const allowZelisRatings = useAllowZelisRatings(provider.categoryCode);
  const hasScreen = useHasScreen();
  // Matches the order of CompareRow.data, the left provider's first.
  const dataIndex = position === Position.Left ? 0 : 1;
  const [prefix] = alphaPrefix;
  const brand = state.memberContext.brand?.primaryBrand;

  // Merely reading reviews, with the flag false or undefined, is not tracked as adding one.
  function trackReview(rateProvider: boolean | undefined) {
    if (rateProvider) metrics.trackAction(ACTIONS.PROVIDER_DETAILS_ADD_A_REVIEW);
  }

  // Serves both handlers as the route without Zelis ratings; the flag chooses between rating and
  // reading on the same screen.
  function openInformation({ rateProvider, reviewRatings }: RatingPress) {
    const { PROVIDER_REVIEWS, RATE_PROVIDER } = ProviderInformationType;
    const informationType = rateProvider ? RATE_PROVIDER : PROVIDER_REVIEWS;
    navigation.push(Screen.PROVIDER_INFORMATION, { informationType, reviewRatings });
  }

  return {
    ...context,
    allowZelisRatings,
    brand,
    dataIndex,
    infoNotAvailable: <Text style={styles.text}>{content.notAvailable}</Text>,
    onAfterHoursPhonePress({ afterHoursPhone }: Pick<ProviderDetails['address'], 'afterHoursPhone'>) {
      // The number is optional, and without one neither the tracking nor the call should happen.
      if (!afterHoursPhone) return;
      metrics.trackAction(ACTIONS.PROVIDER_DETAILS_AFTER_HOURS_PHONE_NUMBER_LINK);
      callPhoneNumber(afterHoursPhone);
    },
    onRatingPress: hasScreen(allowZelisRatings ? Screen.PROVIDER_REVIEWS_LIST : Screen.PROVIDER_INFORMATION)
      ? (press: RatingPress) => {
          // Tracked ahead of the branch, so a press to rate counts whichever screen opens.
          trackReview(press.rateProvider);
          if (!allowZelisRatings) {
            openInformation(press);
            return;
          }
          navigation.push(Screen.PROVIDER_REVIEWS_LIST, {
            addressIdentifier: provider.address.addressId,
            brand,
            prefix,
            providerCategoryCode: provider.categoryCode,
            providerIdentifier: provider.id,
          });
        }
      : undefined,
    onReviewPress: hasScreen(allowZelisRatings ? Screen.ADD_REVIEW : Screen.PROVIDER_INFORMATION)
      ? (press: RatingPress) => {
          trackReview(press.rateProvider);
          // The review form needs a press to rate as well as Zelis ratings; any other press goes
          // to the information screen.
          if (!press.rateProvider || !allowZelisRatings) {
            openInformation(press);
            return;
          }
          // The member may have written one since.
          resourceCache(providerFinderService.getReviewPermissions).clear();
          // Has to follow the clearing, or the new screen could still be served the permissions
          // cached earlier.
          navigation.push(Screen.ADD_REVIEW, { provider });
        }
      : undefined,
    prefix,
    providerSection: { ...data.data[dataIndex], viewType: data.viewType },
    setShowInsurancePlans,
    setShowRecognitions,
    showInsurancePlans,
    showRecognitions,
  };
}
