/*
 * Turns the answers about incentives and past activities into the models for the rewards. The work
 * goes down from programs to subprograms to tasks: amounts are read on the way, and each program
 * then gets a rewardData block with formatted amounts, statuses, breakdown rows and a sign-on
 * entry. The reward type decides whether an amount reads as points or dollars, so it travels with
 * the content through the private methods. Answers are copied rather than changed, and nothing is
 * stored between calls.
 */
import { readAmount } from '@core/format';

import type {
  IncentiveActivitiesAnswer,
  IncentiveProgram,
  IncentivesAnswer,
  IncentiveSubProgram,
  IncentiveTask,
} from '../../clients/RewardsApi';
import { AbstractResource } from '../../core/AbstractResource';
import type { RewardsCmsContent, RewardsSsoEntry } from '../../documents/types/rewards';
import { fillPlaces, shownDate } from '../fillPlaces';
import {
  type BhrActivity,
  type BhrIncentives,
  type BhrProgram,
  type BhrSubProgram,
  COMPLETED,
  POINTS,
  type RewardBreakdown,
  type RewardData,
} from '../types';

/** What the texts of an answer depend on. */
interface Wording {
  content: RewardsCmsContent;
  /**
   * Comes from the answer as a whole, not from a program. Any value other than POINTS, or none,
   * leads to a dollar sign.
   */
  rewardType?: string;
}

/** Amounts come as numbers or as texts, such as "$25.00". */
const withAmount = <Part extends { dollarAmount?: number }>(part: Part): Part => ({
  ...part,
  dollarAmount: readAmount(part.dollarAmount),
});

/** Joins what the member can earn by with what the editors say about it. */
export class BhrTransformer extends AbstractResource {
  transformBHRIncentives(response: IncentivesAnswer, content: RewardsCmsContent): BhrIncentives {
    // These defaults replace undefined, but not null.
    const { manageMyRewards = true, programs = [], renewalDate = '', rewardType } = response;
    return {
      ...response,
      dollarAmountCap: readAmount(response.dollarAmountCap),
      earnedDollarAmount: readAmount(response.earnedDollarAmount),
      manageMyRewards,
      programs: programs.map((program) => this.transformBhrPrograms(withAmount(program), { content, rewardType })),
      renewalDate,
    };
  }

  transformBHRActivities({ activities }: IncentiveActivitiesAnswer): BhrActivity[] {
    return (activities ?? this.warn('dCSActivities undefined in BhrTransformer') ?? []).map(withAmount);
  }

  private transformBhrPrograms(program: IncentiveProgram, wording: Wording): BhrProgram {
    // Subprograms are converted first because the reward data is built from their converted form,
    // with amounts read and task lists filled in.
    const subPrograms = (program.subPrograms ?? []).map((subProgram) => this.transformSubProgram(subProgram));
    return { ...program, rewardData: this.getRewardItem({ ...program, subPrograms }, wording), subPrograms };
  }

  private transformSubProgram({ tasks = [], ...subProgram }: IncentiveSubProgram): BhrSubProgram {
    return {
      ...withAmount(subProgram),
      tasks: tasks.map((task) => ({
        ...withAmount(task),
        subTasks: task.subTasks ?? this.warn('dCSSubTasks undefined in BhrTransformer') ?? [],
      })),
    };
  }

  private getRewardItem(program: Omit<BhrProgram, 'rewardData'>, wording: Wording): RewardData {
    const { cardType = '', dollarAmount, subPrograms } = program;
    const { content, rewardType } = wording;
    // Needs at least two subprograms, a title on every one and a card type that contains "or". One
    // missing title turns the mode off for the whole card.
    const accordionMode =
      subPrograms.length > 1 && subPrograms.every(({ title }) => Boolean(title)) && cardType.includes('or');
    // An amount of 25 becomes "$25", or a bare "25" for points, whose unit goes separately into
    // pointsText. An amount of 0 becomes an empty text.
    const prefix = rewardType === POINTS ? '' : '$';
    return {
      accordionMode,
      amount: dollarAmount ? `${prefix}${dollarAmount}` : '',
      breakdowns: this.getBreakdowns(subPrograms, cardType, accordionMode, wording),
      frequency: program.frequency,
      pointsText: content.howToEarnRewardsPoints.points,
      ssoConfig: this.getSsoConfig(program, content),
      status: program.status === COMPLETED ? COMPLETED : 'INPROGRESS',
      statusText: this.getStatusText(program, content),
    };
  }

  private getBreakdowns(
    subPrograms: BhrSubProgram[],
    cardType: string,
    accordionMode: boolean,
    wording: Wording,
  ): RewardBreakdown[] {
    // Rows nest three deep: subprogram, task, subtask. A subprogram may show its amount only in
    // accordion mode, a task unless the card type is "and". Subtasks carry just a title.
    return subPrograms.map(({ tasks, ...subProgram }) => ({
      ...this.getRow(subProgram, accordionMode, wording),
      breakdowns: tasks.map(({ subTasks, ...task }) => ({
        ...this.getRow(task, cardType !== 'and', wording),
        breakdowns: subTasks.map(({ title }) => ({ title })),
      })),
      description: subProgram.description,
    }));
  }

  private getRow(part: IncentiveTask, mayShowAmount: boolean, { content, rewardType }: Wording): RewardBreakdown {
    const { dollarAmount, frequency, status, title } = part;
    const { points } = content.howToEarnRewardsPoints;
    // Unlike the card's amount, a row has the unit in its text: 25 gives "$25", or 25 followed by
    // the editors' word for points. For a missing amount this text would contain "undefined", so
    // it is used below only after the amount has been checked.
    const amount = rewardType === POINTS ? `${dollarAmount} ${points}` : `$${dollarAmount}`;
    return {
      amount: dollarAmount ? amount : '',
      frequency,
      showAmount: mayShowAmount && Boolean(dollarAmount),
      status,
      statusText: this.getStatusText(part, content),
      title,
    };
  }

  private getStatusText(part: IncentiveTask, { collectRewardsDollars }: RewardsCmsContent): string {
    if (part.status !== COMPLETED) return '';
    return fillPlaces(collectRewardsDollars.completed, { '{date}': shownDate(part.completionDate) }).trim();
  }

  /** A copy: several ways to earn share an entry of the document, and each has an address of its own. */
  private getSsoConfig(
    { actionType, actionUrl, status }: IncentiveProgram,
    { collectRewardsDollars: { sso = [], tobaccoFreeActionUrl, viewNow } }: RewardsCmsContent,
  ): RewardsSsoEntry | undefined {
    // Without an entry for the action type the program gets no sign-on configuration at all.
    const entry = sso.find(({ code }) => code === actionType);
    if (!entry) return undefined;
    // The "view now" text replaces the link text only for a completed program that leads to the
    // tobacco-free address, and only if the editors have supplied that text.
    const canView = status === COMPLETED && actionUrl === tobaccoFreeActionUrl && Boolean(viewNow);
    // The order of the spreads matters: later ones replace the entry's own texts, and the
    // program's actionUrl replaces one in the entry's parameters. Spreading false or an empty text
    // adds nothing.
    return {
      ...entry,
      ...(canView && { accessibilityLabel: viewNow, lnkText: viewNow }),
      additionalParams: { ...entry.additionalParams, ...(actionUrl && { actionUrl }) },
    };
  }
}
