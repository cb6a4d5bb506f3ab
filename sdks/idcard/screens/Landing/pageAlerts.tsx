/*
 * Two dismissible page alerts that differ in how long a dismissal lasts. The one for next year's
 * cards keeps its dismissal in a module-level object, so it survives unmounting and ends at
 * logout. The one for the level of the card keeps it in component state, which is lost as soon as
 * the alert is mounted anew.
 */
import { DateTime } from 'luxon';
import { useState } from 'react';

import { formatLabel } from '@core/format';
import { onLogout } from '@core/lifecycle';
import { IdCard } from '@core/models';
import { PageAlert } from '@ui';

import { IDCardFeatures } from '../../contract';
import { useIDCardContext } from '../../IDCardContext';

/**
 * Luxon counts months from 1, so November is 11 and the comparison below also covers December.
 */
const NOVEMBER = 11;

const newCardsAlert = { isDismissed: false };
const setNewCardsAlertDismissed = (isDismissed: boolean) => void Object.assign(newCardsAlert, { isDismissed });
onLogout(() => setNewCardsAlertDismissed(false));

/** Announces next year's cards in November and December, until the member dismisses it. */
export function NewIdCardsAlert() {
  const { content, features, state } = useIDCardContext();
  const { month, year } = DateTime.fromISO(state.serverTimestamp);
  // The initial value counts at the first render alone: a later change of flag or timestamp does
  // not bring the alert up while it stays mounted.
  const [isShown, setShown] = useState(
    !newCardsAlert.isDismissed &&
      features.isEnabled(IDCardFeatures.FUTURE_ID_CARDS_AVAILABLE_ALERT) &&
      month >= NOVEMBER,
  );
  if (!isShown) return null;

  // Both writes are needed: the module value keeps the alert away after a remount, the state hides
  // it now.
  const onDismiss = () => {
    setNewCardsAlertDismissed(true);
    setShown(false);
  };
  // A server time in November 2030 gives 2031 as nextYear.
  const title = formatLabel(content.idCard.futureIdCardsAvailableMessage, { nextYear: year + 1 });
  return <PageAlert onDismiss={onDismiss} title={title} type="info" />;
}

function DismissibleAlert({ title }: { title: string }) {
  const [isDismissed, setDismissed] = useState(false);
  return isDismissed ? null : <PageAlert onDismiss={() => setDismissed(true)} title={title} type="info" />;
}

/** Says who on the plan gets a card. It comes back whenever the member moves to a card of another level. */
export function LevelOfIdCardAlert() {
  const { content, getActiveIDCard } = useIDCardContext();
  const titles = new Map<string | undefined, string>([
    [IdCard.LevelOfIdCards.SUBSCRIBER_AND_SPOUSE, content.idCard.levelOfIdCard.subscriberAndSpouse],
    [IdCard.LevelOfIdCards.SUBSCRIBER_ONLY, content.idCard.levelOfIdCard.onlySubscriber],
  ]);
  const title = titles.get(getActiveIDCard()?.levelOfCards?.trim());
  // The title doubles as the key, so a different title mounts a fresh alert with isDismissed
  // false, while two cards of the same level share one dismissal. A level missing from the map has
  // no title and shows nothing.
  return title ? <DismissibleAlert key={title} title={title} /> : null;
}
