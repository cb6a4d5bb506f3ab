/*
 * Raises up to three info notes on the landing page, depending on features, cards and the date. An
 * effect checks them again whenever the alerts or their inputs change, and a ref remembers which
 * have been raised. The check therefore has to settle after its own additions.
 */
import { createDateTime } from '@microapps/ui';
import { Feature, type IdCardData } from '@models/lib/idcard';
import { useEffect, useRef } from 'react';

import { formatLabel } from '@core/format';

import { analyzeAllCards } from '../data/cards';
import { useAlertContext } from '../page/AlertContext';
import { useIdCardComponentContext } from '../useIdCardComponentContext';

const NOVEMBER = 11;

/** Each of these notes comes once in a visit, even if its reason arrives late. */
export function useIdCardLandingAlerts({ patient }: IdCardData) {
  const { content, features } = useIdCardComponentContext('idCardLandingAlerts');
  const { addAlert, alerts } = useAlertContext();
  // Kept apart from `alerts`, which forgets a note once it is closed. Being a ref, it survives
  // renders without causing one.
  const shown = useRef(new Set<string>());

  const { month, year } = createDateTime();
  // Only the first patient is looked at.
  const isJointAgency = patient[0]?.supportingInfo?.jointAgencyAgreementMessageType !== undefined;
  // False while there are no patients, so the info message waits until cards have arrived.
  const hasPrintedCards = patient.length > 0 && !analyzeAllCards(patient).hasOnlyTransientCards;

  useEffect(() => {
    const notes = [
      ['mailToMe', content.mailToMeAlert, features.has(Feature.MAIL_TO_ME)],
      [
        'idCardInfoMessage',
        content.idCardInfoMessage,
        features.has(Feature.INFO_MESSAGE) && hasPrintedCards && !isJointAgency,
      ],
      [
        'newIdCardAvailable',
        formatLabel(content.newIdCardAvailableAlert, { nextYear: year + 1 }),
        features.has(Feature.FUTURE_ID_CARDS_AVAILABLE_ALERT) && month >= NOVEMBER,
      ],
    ] as const;
    for (const [id, text, isDue] of notes) {
      // One that still stands follows a change of language.
      const isStale = alerts.has(id) && alerts.get(id)?.content !== text;
      // Adding a note changes `alerts` and runs the effect again. By then its id is in `shown` and
      // its text matches, so the loop ends. A closed note is in `shown` but not in `alerts`, so it
      // counts as neither new nor stale.
      if (!isDue || (shown.current.has(id) && !isStale)) continue;
      shown.current.add(id);
      addAlert({ content: text, id, type: 'info' });
    }
  }, [addAlert, alerts, content, features, hasPrintedCards, isJointAgency, month, year]);
}
