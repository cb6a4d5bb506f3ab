import { EngagementRoutes } from '../../contract';
import type { LoadingState } from '../../core/AbstractViewModel';
import { TAVRIN_ANALYTICS } from '../../tags';
import { filterBadges } from '../services/BadgesTransformer';
import type { Achievement } from '../types';
import { RewardsViewModel } from './RewardsViewModel';

const { ACTION, SCREEN, STATE } = TAVRIN_ANALYTICS;

interface BadgesState extends LoadingState {
  badges: Achievement[];
}

/** What both pages of badges show. */
export class AboutBadgesViewModel extends RewardsViewModel<BadgesState> {
  getInitialState(): BadgesState {
    return { badges: [], loading: true };
  }

  load(): Promise<boolean> {
    return this.read(async () => {
      const { badgesContentService, badgesService } = this.services;
      const badges = await badgesService.getBadges(await badgesContentService.getContent());
      return { badges: filterBadges(badges, this.engagement.features.getValue()).achievements };
    });
  }
}

export class BadgesViewModel extends AboutBadgesViewModel {
  override load(): Promise<boolean> {
    this.track(SCREEN.BADGES, STATE.BADGES, undefined, 'trackState');
    return super.load();
  }

  onPressBadge(achievementId: string, title: string): void {
    this.track(
      SCREEN.BADGES,
      ACTION.SELECTED_BADGE_TYPE.replace('{title}', () => title),
    );
    this.navigate(EngagementRoutes.BADGES_ABOUT, { params: { achievementId } });
  }

  onPressViewBadges(): void {
    this.track(SCREEN.BADGES, ACTION.VIEW_BADGES);
    this.navigate(EngagementRoutes.BADGES_ABOUT);
  }
}
