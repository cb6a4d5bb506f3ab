/*
 * Builds the wording for health system information, handing each English and Spanish pair to the
 * translator.
 */
import type { Translate } from '@core/content';

export const healthSystems = (t: Translate) => ({
  healthSystemsInfo: {
    backToCareTeam: t('Back to My Care Team', 'Volver a mi equipo de atención'),
    help: t('Help and Information', 'Ayuda e información'),
    memberServices: t('Member Services', 'Servicios para miembros'),
  },
});
