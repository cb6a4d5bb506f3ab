/*
 * Gathers the style sheets of the message area into one object, built from the theme of the host.
 * Each part's sheet comes from a function that takes the theme, so a new theme means calling
 * `defaultStyles` again.
 */
import type { Theme } from '@core/host';

import { messageTextInputStyles, pageStyles } from './components/sharedStyles';
import { composeMessageStyles, prescriberSearchDrawerStyles } from './screens/ComposeMessage/composeMessageStyles';
import { grievancesAppealsStyles } from './screens/GrievancesAppeals/grievancesAppealsStyles';
import {
  careGapDispositionStyles,
  messageDetailIconBarStyles,
  messageDetailStyles,
} from './screens/MessageDetail/messageDetailStyles';
import {
  drawerFolderStyles,
  messageStyles,
  noMessagesStyles,
  summaryStyles,
  swipeableActionStyles,
} from './screens/Summary/summaryStyles';

/** One sheet for each part. `useMessageCenterContext(part)` gives the sheet and the texts of that name. */
export const defaultStyles = (theme: Theme) => ({
  careGapDisposition: careGapDispositionStyles(theme),
  compose: composeMessageStyles(theme),
  drawer: drawerFolderStyles(theme),
  grievancesAppeals: grievancesAppealsStyles(theme),
  message: messageStyles(theme),
  messageDetail: messageDetailStyles(theme),
  messageDetailIconBar: messageDetailIconBarStyles(theme),
  messageTextInput: messageTextInputStyles(theme),
  noMessage: noMessagesStyles(theme),
  page: pageStyles(theme),
  prescriberSearch: prescriberSearchDrawerStyles(theme),
  summary: summaryStyles(theme),
  swipeableAction: swipeableActionStyles(theme),
});

/**
 * Derived from what `defaultStyles` returns, so a sheet that is added there shows up in the type
 * without a second edit. Renaming a key changes the part name that components have to pass.
 */
export type MessageCenterStyles = ReturnType<typeof defaultStyles>;
