import type { LoadingState } from '../../core/AbstractViewModel';
import type { RewardsSsoEntry } from '../../documents/types/rewards';
import { type BhrActivity, type BhrIncentives, type BhrProgram, type BhrTask, COMPLETED } from '../types';
import { RewardsViewModel } from './RewardsViewModel';

interface IncentivesState extends LoadingState {
  incentives?: BhrIncentives;
}

/** What the member can earn by. */
export class BhrIncentivesViewModel extends RewardsViewModel<IncentivesState> {
  getInitialState(): IncentivesState {
    return { loading: true };
  }

  load(): Promise<boolean> {
    return this.read(async () => {
      const { bhrService, rewardsContentService } = this.services;
      return {
        incentives: await bhrService.getBhrIncentives(await rewardsContentService.getContent(), undefined, true),
      };
    });
  }
}

const KEY_ACTIVITIES = 'GC';

interface GatekeeperState extends LoadingState {
  gatekeeperProgram?: BhrProgram;
}

/** The activity without which the member's rewards stay locked. */
export class GatekeeperViewModel extends RewardsViewModel<GatekeeperState> {
  getInitialState(): GatekeeperState {
    return { loading: true };
  }

  load(): Promise<boolean> {
    return this.read(() => this.getGatekeeper());
  }

  onGatekeeperProgramPress({ additionalParams, ssoSubType, ssoType, url }: RewardsSsoEntry): void {
    this.engagement.ssoNavigate({ additionalParams, ssoSubType, ssoType, url });
  }

  private async getGatekeeper() {
    const { bhrService, rewardsContentService } = this.services;
    const content = await rewardsContentService.getContent();
    const { programs } = await bhrService.getBhrIncentives(content, KEY_ACTIVITIES, true);
    return { gatekeeperProgram: programs.find(({ isGatekeeper, status }) => isGatekeeper && status !== COMPLETED) };
  }
}

interface CashIncentivesState extends LoadingState {
  rewardType?: string;
  tasks: BhrTask[];
}

/** What the member has been paid for, task by task. */
export class CashIncentivesViewModel extends RewardsViewModel<CashIncentivesState> {
  getInitialState(): CashIncentivesState {
    return { loading: true, tasks: [] };
  }

  loadCashIncentives(): Promise<boolean> {
    return this.read(async () => {
      const { bhrService, rewardsContentService } = this.services;
      const incentives = await bhrService.getBhrIncentives(await rewardsContentService.getContent());
      return { rewardType: incentives.rewardType, tasks: this.extractTasks(incentives) };
    });
  }

  private extractTasks({ programs }: BhrIncentives): BhrTask[] {
    const tasks = programs.flatMap(({ subPrograms }) => subPrograms.flatMap((subProgram) => subProgram.tasks));
    return tasks.filter(({ status }) => status === COMPLETED);
  }
}

interface DollarsActivitiesState extends LoadingState {
  activities: BhrActivity[];
}

/** The history of what has earned something. */
export class RewardDollarsActivitiesViewModel extends RewardsViewModel<DollarsActivitiesState> {
  getInitialState(): DollarsActivitiesState {
    return { activities: [], loading: true };
  }

  load(filter?: string): Promise<boolean> {
    return this.read(async () => ({ activities: await this.services.bhrService.getBhrActivities(filter) }));
  }
}

/** "2024-03-07" as "3.7.2024". */
export function formatActivityDate(date = ''): string {
  const [, year, month, day] = /^(\d{4})-(\d{2})-(\d{2})/.exec(date) ?? [];
  return year ? `${Number(month)}.${Number(day)}.${year}` : '';
}
