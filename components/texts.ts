import { use } from 'react';

import { ComponentsContext } from '@ui';

/**
 * `${label}` stands in plain quotes, so it stays in the string as a marker and is not filled in
 * here. A translation has to keep it.
 */
const en = {
  back: 'Back',
  bullet: 'Bullet',
  chooseDate: 'Calendar, choose a date',
  close: 'Close',
  done: 'Done',
  headerImage: 'header background image',
  loading: 'Loading',
  nextMonth: 'Move to next month dates button',
  noValue: 'no value',
  notSelected: 'not selected',
  pageAlert: { error: 'error', info: 'info', success: 'ok' },
  percentageComplete: 'Percentage Complete',
  play: 'Play',
  previousMonth: ' Move to previous month dates, button ',
  referenceId: 'Reference Id: ',
  requestFailed: 'We’re sorry, but we encountered an error. Please try again or contact support.',
  save: 'save',
  selected: 'selected',
  selectList: {
    announcement: 'Selected ${label}',
    current: 'Currently selected: ${label}',
    next: 'Select Next',
    open: 'Press to select a new option. ',
    previous: 'Select Previous',
  },
};

/**
 * The English set defines the shape: a key added there is a compile error until `es` has it too.
 */
export type KitTexts = typeof en;

const es: KitTexts = {
  back: 'Atrás',
  bullet: 'Viñeta',
  chooseDate: 'Calendario, elija una fecha',
  close: 'Cerrar',
  done: 'Listo',
  headerImage: 'imagen de fondo del encabezado',
  loading: 'Cargando',
  nextMonth: 'Ir a las fechas del mes siguiente',
  noValue: 'sin valor',
  notSelected: 'no seleccionado',
  pageAlert: { error: 'error', info: 'información', success: 'aceptar' },
  percentageComplete: 'Porcentaje completado',
  play: 'Reproducir',
  previousMonth: 'Ir a las fechas del mes anterior',
  referenceId: 'Número de referencia: ',
  requestFailed: 'Lo sentimos, ocurrió un error. Inténtelo de nuevo o comuníquese con el servicio de ayuda.',
  save: 'guardar',
  selected: 'seleccionado',
  selectList: {
    announcement: 'Seleccionado: ${label}',
    current: 'Seleccionado actualmente: ${label}',
    next: 'Seleccionar el siguiente',
    open: 'Presione para seleccionar una opción nueva. ',
    previous: 'Seleccionar el anterior',
  },
};

export const texts = { en, es };

export type KitLanguage = keyof typeof texts;

/** The member's language, as the app gives it to the common kit. */
export function useKitLanguage(): KitLanguage {
  // `use` subscribes the component, so a new context value renders it again in the new language.
  const { content } = use(ComponentsContext);
  // The region does not matter: `es-MX` gives `es`. A locale in another language, such as `fr-FR`,
  // falls back to `en`.
  return content.datePicker.locale.startsWith('es') ? 'es' : 'en';
}

/** What the components show or speak by themselves. */
export const useTexts = (): KitTexts => texts[useKitLanguage()];
