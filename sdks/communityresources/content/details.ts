/*
 * Supplies the texts of the program detail screen, each given in English and then in Spanish.
 */
import type { Translate } from '@core/content';

/**
 * The placeholders in officeLabel stand in plain quotes and are filled in later: street "120 Alder
 * Street" and distance 0.8 give "120 Alder Street (0.8 miles)". Both languages must keep the same
 * placeholder names. The weekday keys are written like the days in an office's hours, such as
 * monday.
 */
export const detailTexts = (t: Translate) => ({
  resourceDetail: {
    title: t('Program Details', 'Detalles del programa'),
    about: t('About this program', 'Acerca de este programa'),
    coverage: t('Area served', 'Zona de servicio'),
    eligibility: t('Who it is for', 'Para quién es'),
    languages: t('Languages', 'Idiomas'),
    offices: t('Locations', 'Ubicaciones'),
    officeLabel: t('${street} (${distance} miles)', '${street} (${distance} millas)'),
    otherPrograms: t('Other programs from this provider', 'Otros programas de este proveedor'),
    call: t('Call', 'Llamar'),
    website: t('Website', 'Sitio web'),
    hours: t('Hours', 'Horario'),
    location: t('Location', 'Ubicación'),
    getDirections: t('Get directions', 'Cómo llegar'),
    closed: t('Closed', 'Cerrado'),
    closedNow: t('Closed now', 'Cerrado ahora'),
    openNow: t('Open now', 'Abierto ahora'),
    weekdays: {
      sunday: t('Sunday', 'Domingo'),
      monday: t('Monday', 'Lunes'),
      tuesday: t('Tuesday', 'Martes'),
      wednesday: t('Wednesday', 'Miércoles'),
      thursday: t('Thursday', 'Jueves'),
      friday: t('Friday', 'Viernes'),
      saturday: t('Saturday', 'Sábado'),
    },
  },
});
