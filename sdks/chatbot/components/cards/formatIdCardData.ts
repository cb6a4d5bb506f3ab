/*
 * Combines a fixed table of actions with the labels and targets of one ID card, giving the data
 * that IdCardActions needs for its buttons.
 */
import { Icon } from '@core/models';

import type { ChatbotContent } from '../../content';
import type { ChatIdCard } from '../../services/types';
import { CHATBOT_ANALYTIC_TAGS } from '../../tags';

const { action } = CHATBOT_ANALYTIC_TAGS.idCard;

/**
 * Each target is a key of both the labels and the card, so 'fax' picks labels.fax and idCard.fax.
 * The const assertion keeps these as literal types, from which the type of labels is built.
 */
const actions = [
  { adobeTag: action.EMAIL_SELECTED, name: Icon.MESSAGE, target: 'email', testID: 'messagebutton' },
  { adobeTag: action.FAX_SELECTED, name: Icon.FAX, target: 'fax', testID: 'faxbutton' },
  { adobeTag: action.DOWNLOAD_SELECTED, name: Icon.DOWNLOAD, target: 'download', testID: 'downloadbutton' },
] as const;

/** What can be done with a card, in the order of its buttons. */
export const formatIdCardData = (
  labels: Pick<ChatbotContent['blockKit']['inlineIdCard'], (typeof actions)[number]['target']>,
  idCard: ChatIdCard,
) => ({
  icons: actions.map(({ adobeTag, name, target, testID }) => ({
    accessibilityLabel: labels[target],
    adobeTag,
    appUrl: idCard[target].url,
    appUrlParams: idCard[target].params,
    name,
    testID: `chatbot.blockkit.inlineidcard.${testID}`,
  })),
});
