/*
 * Gathers footnotes and alerts for search, handing the same t to each builder so that languages
 * agree.
 */
import type { Translate } from '@core/content';

import { alertsContent, staticAlertsContent } from './notices/alerts';
import { footNoteContent } from './notices/footNotes';

export const search = (t: Translate) => ({
  footNotes: { footNoteContent: footNoteContent(t) },
  useAlertsContent: { alerts: alertsContent(t), staticAlerts: staticAlertsContent(t) },
});
