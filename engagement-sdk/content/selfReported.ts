/*
 * Provides the English and Spanish text for activity that people report themselves, including a
 * separate group for logging brushing and flossing. Most strings go straight through `t`; one
 * message is instead produced by the shared helper `cannotTell`, which gets the same `t` and the
 * feature's name in both languages. The outcomes of sending a report have separate keys, so the
 * caller chooses which one applies.
 */
import { cannotTell, inBothLanguages } from '@core/content';

/**
 * `sendFailed` promises that what was entered is still there, so show it only while the form keeps
 * its entries; `notSent` makes no such promise. The keys of `kinds` are identifiers and stay
 * English: `kinds.Steps` gives 'Pasos' in Spanish. The name passed to `cannotTell` is written out
 * here in both languages, so renaming the feature means editing both arguments.
 */
export const selfReported = inBothLanguages((t) => ({
  addDay: t('Add another day', 'Agregar otro día'),
  ajaxSelfReported: t('Loading self reported activity...', 'Cargando la actividad registrada...'),
  chooseActivity: t('Choose an activity', 'Elija una actividad'),
  dentalTrackActivity: {
    cancel: t('Cancel', 'Cancelar'),
    defaultGet: t(
      'There was a problem loading your device data',
      'Hubo un problema al cargar los datos de su dispositivo',
    ),
    description: t(
      'Select a date and enter how many times you brushed and flossed your teeth that day. The American Dental Association recommends brushing twice per day for two minutes and flossing once per day, but how often you do either should be discussed with your dentist.',
      'Seleccione una fecha e ingrese cuántas veces se cepilló los dientes y usó hilo dental ese día. La Asociación Dental Estadounidense recomienda cepillarse los dientes dos veces al día durante dos minutos y usar hilo dental una vez al día, pero debe consultar con su dentista la frecuencia con la que debe hacerlo.',
    ),
    header: t(
      'Log Your Brushing and Flossing and Earn Badges!',
      '¡Registre su uso del cepillo y del hilo dental y gane insignias!',
    ),
    save: t('Save', 'Guardar'),
    saved: t('Your day has been saved.', 'Su día fue guardado.'),
    saveFailed: t('We couldn’t save your day. Please try again.', 'No pudimos guardar su día. Vuelva a intentarlo.'),
    tryAgain: t('Try Again', 'Vuelve a Intentarlo'),
  },
  errors: {
    apiErrors: {
      uknGet: t(
        'We’re sorry, but we encountered an error while retrieving self reporting info. Please try again or contact us for support.',
        'Lo sentimos, hubo un error al obtener la información de sus registros. Vuelva a intentarlo o comuníquese con nosotros.',
      ),
    },
  },
  kinds: { Activity: t('Activity', 'Actividad'), Steps: t('Steps', 'Pasos') },
  notSent: t('We couldn’t send your report.', 'No pudimos enviar su registro.'),
  removeDay: t('Remove this day', 'Quitar este día'),
  selectOption: t('Select option', 'Seleccione una opción'),
  sendFailed: t(
    'We couldn’t send your report. What you entered is still here.',
    'No pudimos enviar su registro. Lo que ingresó sigue aquí.',
  ),
  sendUnsettled: cannotTell(t, 'Activity Tracking', 'Seguimiento de actividad'),
  tryAgain: t('Try Again', 'Vuelva a intentarlo'),
}));
