/*
 * Fetches a card's images again on request and words its coverage types for display. A digital
 * result takes the place of the old card in the shared state, and whatever else comes back ends in
 * a page alert.
 */
import { useState } from 'react';

import { IdCard } from '@core/models';
import { getStringProp, mapValues } from '@core/utils';
import { usePageAlert } from '@ui';

import { IDCardFeatures } from '../contract';
import { useIDCardContext } from '../IDCardContext';
import type { IDCard } from '../services/types';

export function useTransientIdCard(card: IDCard) {
  const { content, features, idCardService, logger, setState, state } = useIDCardContext();
  const { addError, clearAlerts } = usePageAlert();
  const [isRefreshing, setRefreshing] = useState(false);

  // Finds the card by object identity in the state as it is at the update. If a reload has put new
  // objects there meanwhile, none matches and the cards stay as they are.
  const replaceWith = (digital: IDCard) =>
    setState(({ memberIdCards }) => ({
      memberIdCards: mapValues(
        memberIdCards,
        (member) => member && { ...member, idCards: member.idCards.map((each) => (each === card ? digital : each)) },
      ),
    }));

  async function onRefreshIdCardPress() {
    const { effectiveDate, firstName, futureActive, id: cardId, lastName, levelOfCards, mbrUid } = card;
    clearAlerts();
    setRefreshing(true);
    // The catch logs and leaves `refreshed` without a card, so a failed request reaches the same
    // alert as a card that isn't digital.
    const refreshed = await idCardService
      .getFrontAndBackImages({ cardId, effectiveDate, firstName, futureActive, lastName, levelOfCards, mbrUid })
      .catch((error: unknown) => logger.error('Failed to refresh the ID card', { error, remote: true }));
    setRefreshing(false);

    const { errorDescription, errorTitle } = content.idCard.refreshCard;
    if (refreshed?.type === IdCard.CardType.DIGITAL) replaceWith(refreshed);
    else addError({ body: errorDescription, title: errorTitle });
  }

  // A label is looked up in upper case, so 'Medical' finds the one under 'MEDICAL'. A type without
  // a label is shown as it came.
  return {
    canRefresh: state.loggedIn && card.id !== '' && features.isEnabled(IDCardFeatures.REFRESH_DIGITAL_IDCARD),
    isRefreshing,
    onRefreshIdCardPress,
    translatedCoverageType: card.transientData?.coverageTypes
      .map((type) => getStringProp(content.coverageTypeLabels, type.toUpperCase()) ?? type)
      .join('\n'),
  };
}
