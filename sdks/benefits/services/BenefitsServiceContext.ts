import type { MemberContext } from '@core/models';
import type { ServiceContext } from '@core/service';

import type { BenefitsContent } from '../content';
import type { BenefitsFeatures } from '../contract';
import type { SelectedUser } from './types';

export interface BenefitsState {
  /** Whom the member chose last. Empty for the family, missing before any choice. */
  chosenUserId?: string;
  memberContext: MemberContext;
  /** Whom the cards speak of: the chosen one, or who stands in where the plan does not cover that one. */
  selectedUser: SelectedUser;
  /** ISO time, for the cards' date rules. */
  serverTimestamp?: string;
}

export type BenefitsServiceContext = ServiceContext<BenefitsContent, BenefitsFeatures, BenefitsState>;

export type AdapterContext = Pick<BenefitsServiceContext, 'content' | 'language' | 'state'>;
