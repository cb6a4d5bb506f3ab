/*
 * Maps routes to header options, using the texts in force for the labels. `getStackNavigator` lays
 * each entry beneath the screen's own options, so a route without an entry simply adds nothing.
 */
import { IconNames } from '@components';

import type { EngagementContent } from '../content';
import { EngagementRoutes } from '../contract';
import { NEWS_TAGS } from '../healthNews/tags';
import type { ScreenOptions } from './types';

type Rules = Partial<Record<string, ScreenOptions>>;

const noWayBack: ScreenOptions = { isBackButtonHidden: true };

/**
 * The label comes from the texts and so follows the language. The tag is a parameter because the
 * two news screens track their search separately.
 */
const searchNews = (accessibilityLabel: string, tag: string): ScreenOptions => ({
  rightButton: { accessibilityLabel, name: IconNames.SEARCH, screen: EngagementRoutes.HEALTH_NEWS_SEARCH, tag },
});

/** What the headers of some screens do differently from the others'. */
export const headerRules = ({ common }: EngagementContent): Rules => ({
  [EngagementRoutes.CAREPLAN_COMPLETED]: noWayBack,
  [EngagementRoutes.CAREPLAN_START]: noWayBack,
  [EngagementRoutes.CPCC_APPOINTMENT_CONFIRMATION]: noWayBack,
  [EngagementRoutes.DIGITAL_QUESTIONNAIRE]: { gesturesEnabled: false },
  [EngagementRoutes.HEALTH_NEWS]: searchNews(common.search, NEWS_TAGS.SEARCH_ICON),
  [EngagementRoutes.HEALTH_NEWS_TOPIC_LANDING_PAGE]: searchNews(common.search, NEWS_TAGS.TOPIC_SEARCH_ICON),
});
