import { useState } from 'react';

import { IdCard } from '@core/models';
import { PageAlert } from '@ui';

import { useIDCardContext } from '../../IDCardContext';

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
  return title ? <DismissibleAlert key={title} title={title} /> : null;
}
