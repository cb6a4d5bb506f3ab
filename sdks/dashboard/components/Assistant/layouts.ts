import type { Features } from '@core/features';

import { DashboardFeatures as Flag } from '../../contract';

type Flags = Features<Flag>;

/** The assistant is a band at the top of the widget home. */
export const hasAssistantSection = (features: Flags) =>
  features.isEnabled(Flag.GENERATIVE_AI) && features.isEnabled(Flag.GENERATIVE_AI_LANDING_PAGE_REDESIGN);

/** The assistant takes the place of the home screen. */
export const hasAssistantHome = (features: Flags) =>
  features.isEnabled(Flag.GENERATIVE_AI) &&
  features.isEnabled(Flag.GENERATIVE_AI_LANDING_PAGE_MOBILE) &&
  !hasAssistantSection(features);

/** The banner on the home screen opens the assistant's own web page. */
export const hasAssistantWebPage = (features: Flags) =>
  features.isEnabled(Flag.GENERATIVE_AI) &&
  features.isEnabled(Flag.GENERATIVE_AI_LANDING_PAGE_TILE_LAYOUT) &&
  !features.isEnabled(Flag.GENERATIVE_AI_LANDING_PAGE_MOBILE);

export const isOnboarding = (features: Flags) =>
  features.anyEnabled([Flag.GENERATIVE_AI_ONBOARDING, Flag.GENERATIVE_AI_RENEWALS_ONBOARDING]);
