import { ProviderFinder } from '@core/models';

import type { ActionEvent, ProcedureQuickLink, ProviderQuickLink } from '../../services/types';

const { ActionEventType } = ProviderFinder;

export enum QuickLinkType {
  PROCEDURE = 'PROCEDURE',
  PROVIDER = 'PROVIDER',
}

export type QuickLink =
  | { link: ProcedureQuickLink; type: QuickLinkType.PROCEDURE }
  | { link: ProviderQuickLink; type: QuickLinkType.PROVIDER };

const eventTypes = {
  [QuickLinkType.PROCEDURE]: ActionEventType.PROCEDURE_QUICK_LINK,
  [QuickLinkType.PROVIDER]: ActionEventType.PROVIDER_QUICK_LINK,
};

/** The back end asks about a link by naming answers to choose from. */
export const asksForFeedback = ({ actionReasons: { negative, positive } }: QuickLink['link']) =>
  Boolean(negative?.length || positive?.length);

/** How the back end is told of a link; it ranks its links by that. */
export const toActionEvent = (
  { link, type }: QuickLink,
  whose: Pick<ActionEvent, 'mbrUid' | 'personalizedIndicator'>,
): Omit<ActionEvent, 'actionTaken'> => ({
  ...whose,
  actionId: link.modelId ?? link.name,
  eventType: eventTypes[type],
  rankPercentile: link.rankPercentile,
});
