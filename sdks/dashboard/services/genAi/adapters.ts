/*
 * Turns assistant replies into the shapes that the service returns. The adapters keep no state and
 * make no calls. Most of the logic is in the plan progress, which reduces a list of cost shares to
 * one percentage.
 */
import { readAmount } from '@core/format';
import { AbstractAdapter, findList } from '@core/service';

import type { BenefitDetailsResponse, PlanProgressDTO, PromptHistoryResponse, WelcomeModalDetails } from './wire';

export interface RecentPrompt {
  messageContent: string;
  threadId: string;
  timestamp: Date;
}

export interface MostRecentPrompts {
  events: { month: string; transactions: RecentPrompt[] }[];
}

export class CommercialGenAiWelcomeModalDetailsAdapter extends AbstractAdapter {
  transformResponse({ hasExploredGenAI }: WelcomeModalDetails): WelcomeModalDetails {
    return { hasExploredGenAI };
  }
}

const isDeductible = ({ benefitType = '', coverageLevel = '' }: PlanProgressDTO) =>
  benefitType.toLowerCase() === 'deductible' && ['individual', 'family'].includes(coverageLevel.toLowerCase());

function percentageMet({ accumulated, limit }: PlanProgressDTO): number {
  // Missing amounts count as 0. A limit of 0 then gives NaN or Infinity, which the next line turns
  // into 0. For 250 of 1500 the result is 16.67; a share above 100 is not capped.
  const percentage = ((readAmount(accumulated) ?? 0) / (readAmount(limit) ?? 0)) * 100;
  return Number.isFinite(percentage) ? Math.round(percentage * 100) / 100 : 0;
}

export class CommercialGenAiPlanProgressAdapter extends AbstractAdapter {
  /** The highest share met of a medical deductible, in percent. */
  transformResponse({ costShare }: BenefitDetailsResponse): number | undefined {
    // Looks at the first medical plan only and keeps its individual and family deductibles.
    const deductibles = costShare.find(({ planType }) => planType === 'MED')?.planProgress?.filter(isDeductible);
    // The length check matters, as Math.max without arguments is -Infinity.
    return deductibles?.length ? Math.max(...deductibles.map(percentageMet)) : undefined;
  }
}

export class CommercialGenAiMostRecentPromptsAdapter extends AbstractAdapter {
  transformResponse({ data }: PromptHistoryResponse): MostRecentPrompts {
    // Keeps the order of the reply. A timestamp that can't be parsed becomes an invalid Date and
    // does not throw.
    return {
      events: findList(data, 'events').map(({ month, transactions }) => ({
        month,
        transactions: transactions.map((transaction) => ({
          messageContent: transaction.message_content,
          threadId: transaction.thread_id,
          timestamp: new Date(transaction.timestamp),
        })),
      })),
    };
  }
}
