/*
 * Saves cards for offline use, either the one on screen or those of all members. Both entry points
 * reduce the selection state to a list of member sets and hand it to one routine. That routine
 * drops the cards marked as not downloadable, stores the rest in a single call, and then reports
 * the tag and emits the event.
 */
import { eventBus, IDCardEvent } from '@core/events';
import type { KeyValueStorage, Metrics } from '@core/host';
import { isDefined } from '@core/utils';

import { ID_CARDS_TAGS } from '../../tags';
import { getActiveCard, getSelectedMember } from '../../utils/selection';
import type { CardSelection, MemberCardSet } from '../types';
import { downloadIdCardsToLocalStorage } from './store';

export interface DownloadContext {
  metrics: Metrics;
  state: CardSelection;
  storage: KeyValueStorage;
}

async function download(context: DownloadContext, members: MemberCardSet[]): Promise<void> {
  // Each card keeps its member beside it, because the store needs the holder's details when it
  // creates a new member entry.
  const cards = members.flatMap((member) =>
    member.idCards.filter((card) => !card.notAvailableForDownload).map((card) => ({ card, member })),
  );
  // With nothing to save, neither the tag nor the event goes out.
  if (cards.length === 0) return;
  await downloadIdCardsToLocalStorage(context, cards);

  // The tag earns a reward, so it waits until the cards are saved.
  context.metrics.trackAction(ID_CARDS_TAGS.ACTIONS.ID_CARD_SAVE_OFFLINE_DOWNLOAD_BUTTON);
  eventBus.emit(IDCardEvent.ID_CARD_DOWNLOADED);
}

export async function handleDownloadIDCard(context: DownloadContext): Promise<void> {
  const [member, card] = [getSelectedMember(context.state), getActiveCard(context.state)];
  if (!member || !card) throw new Error('No ID card is shown');
  // The copy holds just the active card and leaves the member in the state unchanged.
  await download(context, [{ ...member, idCards: [card] }]);
}

export function handleDownloadAllIdcards(context: DownloadContext): Promise<void> {
  return download(context, Object.values(context.state.memberIdCards).filter(isDefined));
}
