/*
 * Combines the texts of the search screen into one object, from several builders and a few groups
 * written in place. Every builder receives the same t.
 */
import type { Translate } from '@core/content';
import { ProviderFinder } from '@core/models';

import { alertsContent, staticAlertsContent } from '../notices/alerts';
import { footNoteContent } from '../notices/footNotes';
import { freeText } from './freeText';
import { lookup } from './lookup';
import { programs } from './programs';
import { quickLinks } from './quickLinks';
import { resultAlerts } from './resultAlerts';

/**
 * Gives the care option labels their computed keys, so a label is found by the option's id.
 */
const { GetCareOptionId } = ProviderFinder;

/**
 * The spreads come first, so a group written below them replaces a spread one of the same name as
 * a whole; nested keys are not merged. New builders therefore need top-level names of their own.
 */
export const search = (t: Translate) => ({
  ...freeText(t),
  ...lookup(t),
  ...programs(t),
  ...quickLinks(t),
  ...resultAlerts(t),
  alerts: {
    notices: t('Notices', 'Avisos'),
    viewAll: t('View All ${count} Notices', 'Ver los ${count} avisos'),
  },
  /** They stand over the results. */
  careOptionQueries: {
    [GetCareOptionId.EMERGENCY_ROOM]: t('Emergency Room', 'Sala de emergencias'),
    [GetCareOptionId.RETAIL_HEALTH_CLINIC]: t('Retail Health Clinic', 'Clínica en tienda'),
    [GetCareOptionId.TALK_TO_NURSE]: t('24/7 Nurse Line', 'Línea de enfermería 24/7'),
    [GetCareOptionId.URGENT_CARE_CENTER]: t('Urgent Care Center', 'Centro de atención de urgencia'),
    [GetCareOptionId.VIRTUAL_CARE]: t('Virtual Care', 'Atención virtual'),
  },
  footNotes: { footNote: t('Footnotes', 'Notas al pie'), footNoteContent: footNoteContent(t) },
  /** For a link whose codes have no name. */
  linkedSearch: {
    procedure: t('Procedure', 'Procedimiento'),
    providers: t('Care Providers', 'Proveedores de atención'),
  },
  useAlertsContent: { alerts: alertsContent(t), staticAlerts: staticAlertsContent(t) },
});
