import { IconNames } from '@components';

import type { EngagementContent } from '../content';
import { EngagementRoutes } from '../contract';
import type { ScreenOptions } from './types';

type Rules = Partial<Record<string, ScreenOptions>>;

const noWayBack: ScreenOptions = { isBackButtonHidden: true };

/** What the headers of some screens do differently from the others'. */
export const headerRules = ({ common }: EngagementContent): Rules => ({
  [EngagementRoutes.CAREPLAN_COMPLETED]: noWayBack,
  [EngagementRoutes.CAREPLAN_START]: noWayBack,
  [EngagementRoutes.CPCC_APPOINTMENT_CONFIRMATION]: noWayBack,
  [EngagementRoutes.DIGITAL_QUESTIONNAIRE]: { gesturesEnabled: false },
  [EngagementRoutes.HEALTH_NEWS]: {
    rightButton: {
      accessibilityLabel: common.search,
      name: IconNames.SEARCH,
      screen: EngagementRoutes.HEALTH_NEWS_SEARCH,
    },
  },
});
