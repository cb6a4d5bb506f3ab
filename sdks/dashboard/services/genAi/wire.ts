/**
 * Describes payloads for the welcome modal, plan progress and prompt history; `accumulated` and
 * `limit` may be numbers or strings, so convert before doing arithmetic.
 */
export interface WelcomeModalDetails {
  hasExploredGenAI: boolean;
}

export interface PlanProgressDTO {
  accumulated?: number | string;
  benefitType?: string;
  coverageLevel?: string;
  limit?: number | string;
}

export interface BenefitDetailsResponse {
  costShare: { planProgress?: PlanProgressDTO[]; planType: string }[];
}

export interface PromptHistoryResponse {
  data: {
    events: { month: string; transactions: { message_content: string; thread_id: string; timestamp: string }[] }[];
  };
}
