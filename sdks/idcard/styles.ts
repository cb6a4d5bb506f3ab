/*
 * Gathers the styles of the ID card screens into one object for a given theme. Each part comes
 * from its own function, and `IDCardStyles` is derived from the result, so a part added here shows
 * up in the type without a second declaration.
 */
import type { Theme } from '@core/host';

import { idCardStyles, transientIdCardStyles, sendIdCardStyles } from './components/sharedStyles';
import { idCardColdStyles } from './screens/IDCardCold/idCardColdStyles';
import { idCardDownloadConfirmationStyles } from './screens/IDCardDownloadConfirmation/idCardDownloadConfirmationStyles';
import { floatingActionButtonsStyles, walletStyles } from './screens/IDCardLanding/idCardLandingStyles';

export const defaultStyles = (theme: Theme) => ({
  floatingActionButtons: floatingActionButtonsStyles(theme),
  idCard: idCardStyles(theme),
  idCardCold: idCardColdStyles(theme),
  idCardDownload: idCardDownloadConfirmationStyles(theme),
  sendIdCard: sendIdCardStyles(theme),
  transientCard: transientIdCardStyles(theme),
  wallet: walletStyles(theme),
});

export type IDCardStyles = ReturnType<typeof defaultStyles>;
