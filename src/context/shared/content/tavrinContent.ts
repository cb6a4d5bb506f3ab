import { inBothLanguages } from '@core/content';
import { joinParts, lazyParts } from '@core/utils';
import type { LegalContent } from '@sdks/about/contract';
import { familyAccounts } from '@sdks/familyaccounts/content';
import { accountSettings } from '@sdks/profile/content';

import { brandNames } from './app/brandNames';
import { dialogs } from './app/dialogs';
import { engagement, engagementIntegration } from './app/engagement';
import { menuTexts } from './app/menu';
import { onboarding } from './app/onboarding';
import { personalization } from './app/personalization';
import { shell } from './app/shell';
import { webViewHeaderTitle } from './app/webViewHeaderTitle';

export const tavrinContent = inBothLanguages((t) =>
  joinParts(
    { ...accountSettings(t), ...dialogs(t), ...shell(t), brandNames },
    lazyParts({
      // Only what a brand, a state or the content service changes. The sections themselves come with their screens.
      aboutUs: (): LegalContent => ({}),
      engagement: () => engagement(t),
      engagementIntegration: () => engagementIntegration(t),
      familyAccounts: () => familyAccounts(t),
      menuConfig: () => menuTexts(t),
      onboarding: () => onboarding(t),
      personalization: () => personalization(t),
      webViewHeaderTitle: () => webViewHeaderTitle(t),
    }),
  ),
);

export type AppContent = typeof tavrinContent.EN;
