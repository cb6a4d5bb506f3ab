import type { Translate } from '@core/content';
import * as Dashboard from '@core/models/dashboard';
import { sectionTexts } from '@sdks/dashboard/content';

const { LinkType, Subcategory } = Dashboard.ActionItem;

/** Points the home screen's rewards card at a web page. An override replaces a list, so it repeats the other cards. */
export function withRewardsHub(t: Translate, url: string) {
  const cards = sectionTexts(t).section.benefits.cards.map((card) =>
    card.id === Subcategory.BENEFITS_REWARD_HUB
      ? { ...card, authorizationRule: [], linkType: LinkType.EXTERNAL_LINK, routes: [url] }
      : card,
  );
  return { section: { benefits: { cards } } };
}
