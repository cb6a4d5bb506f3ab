import type { ContentBlock } from '@core/models';

import { brandNames } from './app/brandNames';
import { dialogs } from './app/dialogs';
import { engagement, engagementIntegration } from './app/engagement';
import { familyAccounts } from './app/familyAccounts';
import { menuTexts } from './app/menu';
import { onboarding } from './app/onboarding';
import { personalization } from './app/personalization';
import { accountSettings } from './app/settings';
import { shell } from './app/shell';
import { webViewHeaderTitle } from './app/webViewHeaderTitle';
import { inBothLanguages } from './blocks';

/** Legal and help pages by key. A line of business or a state adds its own through its overrides. */
const aboutUs: Record<string, ContentBlock[]> = {};

export const tavrinContent = inBothLanguages((t) => ({
  ...accountSettings(t),
  ...dialogs(t),
  ...shell(t),
  aboutUs,
  brandNames,
  engagement: engagement(t),
  engagementIntegration: engagementIntegration(t),
  familyAccounts: familyAccounts(t),
  menuConfig: menuTexts(t),
  onboarding: onboarding(t),
  personalization: personalization(t),
  webViewHeaderTitle: webViewHeaderTitle(t),
}));

export type AppContent = typeof tavrinContent.EN;
