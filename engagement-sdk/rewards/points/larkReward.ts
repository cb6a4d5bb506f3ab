/*
 * Gathers the programs of one group into a single entry with summed points. The test isLark is
 * shared: the screen uses it to leave these programs out of its rows, and toLarkReward to collect
 * them. The member's figures come from the programs, while the shared heading and description come
 * from the editors' document.
 */
import type { DocumentLink } from '../../documents/types/programs';
import type { RewardsCmsContent } from '../../documents/types/rewards';
import { canSignOn } from '../../programs/canSignOn';
import { fillPlaces } from '../fillPlaces';
import { COMPLETED, type RewardProgram } from '../types';

/** The coaching programs, which share one entry. */
export interface LarkReward {
  alreadyEarnedString: string;
  description?: string;
  pointsText: string;
  /**
   * Sums the programs' totalPoints, not the programPoints of the list below.
   */
  programPoints: number;
  programs: {
    actionTitle?: string;
    checkinsCompleted?: string;
    frequencyDescription: string;
    programCd: string;
    programPoints: number;
    /**
     * Absent once the program is completed or where canSignOn refuses its ssoSubType;
     * LarkRewardItem then draws no button.
     */
    ssoLink?: DocumentLink;
    title: string;
  }[];
  title: string;
}

const LARK = 'LARK';

export const isLark = ({ groupCode }: RewardProgram): boolean => groupCode === LARK;

const sum = (numbers: number[]) => numbers.reduce((total, number) => total + number, 0);

/** Nothing for a member who is in none of them. */
export function toLarkReward(
  all: RewardProgram[],
  { points, pointsEarned, programs: entries }: RewardsCmsContent['howToEarnRewardsPoints'],
  checkIns: string,
): LarkReward | undefined {
  const programs = all.filter(isLark);
  const group = entries.find(({ code }) => code === LARK);
  // Both are needed: the member's programs for the figures, and the document's group for the
  // title.
  if (programs.length === 0 || !group) return undefined;
  // Programs with pointsEarned 10 and 0 and totalPoints 50 and 100 give 10 earned and a total of
  // 150. A missing counter counts as 0, so with a maxCounter of 5 the places get 0 and 5; without
  // a maxCounter there is no check-in text.
  return {
    alreadyEarnedString: fillPlaces(pointsEarned, { '{points}': sum(programs.map((program) => program.pointsEarned)) }),
    description: group.description,
    pointsText: points,
    programPoints: sum(programs.map(({ totalPoints }) => totalPoints)),
    programs: programs.map(({ counter = 0, frequency = '', maxCounter, programContent, programCd, ...program }) => ({
      actionTitle: programContent?.link?.lnkText,
      checkinsCompleted: maxCounter ? fillPlaces(checkIns, { '{done}': counter, '{all}': maxCounter }) : undefined,
      frequencyDescription: frequency,
      programCd,
      programPoints: program.programPoints,
      ssoLink:
        program.rewardData.status !== COMPLETED && canSignOn(programContent?.link?.ssoSubType)
          ? programContent?.link
          : undefined,
      title: programContent?.title ?? '',
    })),
    title: group.title,
  };
}
