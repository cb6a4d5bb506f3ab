/*
 * Loads the statement summary for one card type and turns the outcome into the flags, texts and
 * press handlers that the card renders.
 */
import { useApi } from '@core/hooks';
import { AppUrl, BACK_TO_PREVIOUS_PARAM } from '@core/models';

import { useClaimsContext } from '../../ClaimsContext';
import type { EobSummaryRecord, EobSummaryRequest } from '../../contract';
import { EobCardType, eobCardTypeToScreenMap, getEobSummaryRequest } from './eobCards';

const askNothing = async () => undefined;

export function useEobLandingCard(cardType: EobCardType) {
  const { claimsService, content, navigation, navigationHandler, styles } = useClaimsContext();
  // Pharmacy EOBs are on a web page, and can't be counted from here.
  const load = cardType === EobCardType.PHARMACY ? askNothing : claimsService.getEobSummary;
  // With `askNothing` the data is undefined, and `undefined === 0` is false, so a pharmacy card
  // doesn't claim that there are no EOBs; only a loaded list of length 0 does.
  const { data, error, loading } = useApi<EobSummaryRecord | undefined, [EobSummaryRequest]>(load, [
    getEobSummaryRequest(cardType),
  ]);
  // Builds a handler rather than linking at once. The ID card handler stays undefined where the
  // host can't link there.
  const linkTo = (action: AppUrl) => () => navigationHandler.linkTo({ action, [BACK_TO_PREVIOUS_PARAM]: true });

  return {
    content: content.eobLandingPage,
    loading,
    loadingFailed: error !== undefined,
    noAvailableEob: data?.eobs.length === 0,
    onContactUsLinkPress: linkTo(AppUrl.CONTACT_US),
    onIDCardLinkPress: navigationHandler.canLinkTo(AppUrl.IDCARD_LANDING) ? linkTo(AppUrl.IDCARD_LANDING) : undefined,
    onNavigateToPress: () => navigation.navigate(eobCardTypeToScreenMap[cardType]),
    styles: styles.eobLanding,
  };
}
