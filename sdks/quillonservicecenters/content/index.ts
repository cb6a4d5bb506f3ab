/*
 * Holds the feature's wording, each label written once as an English and Spanish pair. Some keys
 * under legend are also the return values of getLegendEntry, so renaming one of those means
 * changing utils/transit too. The accessibilityTrain texts stand in ordinary quotes, which keeps
 * their placeholder as plain characters for formatLabel to fill.
 */
import { inBothLanguages } from '@core/content';

import { serviceCenters } from './serviceCenters';

export const defaultContent = inBothLanguages((t) => ({
  landing: {
    title: t('Community Service Centers', 'Centros de servicio comunitario'),
    subTitle: t('Help in your neighborhood', 'Ayuda en su vecindario'),
    body: t(
      'Walk in for help with your plan, your benefits or your renewal. Choose a borough to see its centers.',
      'Visítenos sin cita para recibir ayuda con su plan, sus beneficios o su renovación. Elija un distrito para ver sus centros.',
    ),
  },
  legend: {
    busLine: t('Bus', 'Autobús'),
    expressLine: t('Express subway', 'Metro expreso'),
    ferryLine: t('Ferry', 'Ferri'),
    hide: t('Hide legend', 'Ocultar leyenda'),
    listView: t('List', 'Lista'),
    localLine: t('Subway', 'Metro'),
    mapView: t('Map', 'Mapa'),
    show: t('Show legend', 'Mostrar leyenda'),
  },
  serviceCenters,
  transitIcons: {
    accessibilityTrain: t('${subway} train', 'Tren ${subway}'),
    circle: t('circle', 'círculo'),
    rotatedSquare: t('diamond', 'rombo'),
    subwayLine: t('Subway line', 'Línea de metro'),
  },
}));

/**
 * Taken from the English content, so a new key is typed for the components without a second
 * declaration.
 */
export type QuillonServiceCentersContent = typeof defaultContent.EN;
