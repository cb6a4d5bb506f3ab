import type { MemberContext } from '@core/models';
import type { ServiceContext } from '@core/service';

import type { BenefitsContent } from '../content';
import type { BenefitsFeatures } from '../contract';
import type { SelectedUser } from './types';

export interface BenefitsState {
  memberContext: MemberContext;
  selectedUser: SelectedUser;
  /** ISO time, for the cards' date rules. */
  serverTimestamp?: string;
}

export type BenefitsServiceContext = ServiceContext<BenefitsContent, BenefitsFeatures, BenefitsState>;

export type AdapterContext = Pick<BenefitsServiceContext, 'content' | 'state'>;
