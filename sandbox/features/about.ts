import { Business } from '@core/models';
import { AboutFeatures } from '@sdks/about/contract';
import { ColdStateFeatures } from '@sdks/coldstate/contract';

import type { SandboxFeature } from '../backend/feature';

const ROWS = [
  AboutFeatures.ABOUT_US,
  AboutFeatures.PRIVACY,
  AboutFeatures.LEGAL,
  AboutFeatures.NONDISCRIMINATION,
  AboutFeatures.ACCESSIBILITY,
  AboutFeatures.GRIEVANCE,
  AboutFeatures.WASTE_FRAUD_ABUSE,
];

export const about: SandboxFeature = {
  flags: ({ business }) =>
    business === Business.TOLVA ? [...ROWS, AboutFeatures.NONDISCRIMINATION_EXTERNAL_HOT] : ROWS,
  publicFlags: () => [ColdStateFeatures.ABOUT_US],
};
