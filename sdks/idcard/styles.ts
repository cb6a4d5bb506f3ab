import type { Theme } from '@core/host';

import { idCardStyles, transientIdCardStyles, sendIdCardStyles } from './components/sharedStyles';
import { idCardColdStyles } from './screens/Cold/coldStyles';
import { idCardDownloadConfirmationStyles } from './screens/Download/downloadStyles';
import { floatingActionButtonsStyles, walletStyles } from './screens/Landing/landingStyles';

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
