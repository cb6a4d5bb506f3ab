import type { Theme } from '@core/host';

import { claimsNotificationsDrawerStyles } from '../components/notifications/claimsNotificationsDrawerStyles';
import { claimsFinancialSummaryStyles, claimsLandingStyles } from '../screens/ClaimsLanding/claimsLandingStyles';

export const claimsStyles = (theme: Theme) => ({
  claimsLanding: claimsLandingStyles(theme),
  claimsNotificationsDrawer: claimsNotificationsDrawerStyles(theme),
  financialSummary: claimsFinancialSummaryStyles(theme),
});
