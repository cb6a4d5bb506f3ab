import type { MemberContext } from '@core/models';

import type { HealthNewsItem } from './services/news/types';

export interface MyHealthDashboardState {
  /** The newest record of each item that was seen, by its id, so that every screen shows the same saved and liked state. */
  healthNewsItemsUserFields: Record<string, Partial<HealthNewsItem>>;
  memberContext: MemberContext;
}
