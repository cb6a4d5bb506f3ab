import type { ProviderFinder } from '@core/models';
import type { CallToAction } from '@sdks/providerfinder/services/wire';

import type { Town } from '../../places/towns';
import type { Point } from './geo';
import type { KindName } from './kinds';

export interface Office extends Partial<Point> {
  id: string;
  phone: string;
  street?: string;
  town?: Town;
}

/** Whoever or whatever gives care. All that is not said here follows from the kind and the number. */
export interface DirectoryProvider {
  callToAction?: CallToAction;
  gender?: 'Female' | 'Male';
  /** The hospital where a specialist also works. */
  hospitalId?: string;
  id: string;
  isChain?: boolean;
  kind: KindName;
  /** What a group practice is for. */
  lead?: KindName;
  name: string;
  network: ProviderFinder.NetworkStatusCodes;
  number: number;
  /** The first is the one that lists show. */
  offices: [Office, ...Office[]];
  onlineUrl?: string;
  /** The practice that a person works for. */
  practiceId?: string;
}
