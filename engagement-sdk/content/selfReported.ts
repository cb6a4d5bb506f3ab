import { inBothLanguages } from '@core/content';

export const selfReported = inBothLanguages((t) => ({
  ajaxSelfReported: 'Loading self reported activity...',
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
    tryAgain: t('Try Again', 'Vuelve a Intentarlo'),
  },
  errors: {
    apiErrors: {
      uknGet:
        'We’re sorry, but we encountered an error while retrieving self reporting info. Please try again or contact us for support.',
    },
  },
}));
