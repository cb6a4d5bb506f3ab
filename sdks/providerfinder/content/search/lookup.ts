/*
 * Provides the wording for the search box that looks up providers, specialties and procedures,
 * including its section titles and its messages for short or unmatched input.
 */
import type { Translate } from '@core/content';

import { emergency } from './emergency';

/**
 * noMatch adds the emergency line at once, yet “${query}” survives as a placeholder because it
 * sits in a single-quoted string inside the template. The minimum of three letters is spelled out
 * in typeMore, so another minimum means editing both languages.
 */
export const lookup = (t: Translate) => ({
  lookupProvider: { distanceInMiles: t('${distance} mi', '${distance} mi') },
  lookupSearch: {
    areasOfExpertise: t('Areas of Expertise', 'Áreas de experiencia'),
    clear: t('Clear search', 'Borrar la búsqueda'),
    noMatch: `${t(
      'Nothing fits “${query}”. Check the spelling, or search for providers by that name.',
      'Nada corresponde a “${query}”. Revise la ortografía o busque proveedores con ese nombre.',
    )} ${emergency(t)}`,
    officeServices: t('Office Services', 'Servicios del consultorio'),
    outOfNetwork: t('Include providers outside your plan’s network', 'Incluir proveedores fuera de la red de su plan'),
    placeholder: t('Doctor, specialty or procedure', 'Médico, especialidad o servicio'),
    primaryCare: t('Find a Primary Care Provider', 'Buscar un proveedor de atención primaria'),
    procedures: t('Procedures and Costs', 'Procedimientos y costos'),
    providers: t('Care Providers', 'Proveedores de atención'),
    showLess: t('Show Less', 'Mostrar menos'),
    showMore: t('Show More', 'Mostrar más'),
    specialties: t('Specialties', 'Especialidades'),
    typeMore: t('Type at least three letters.', 'Escriba al menos tres letras.'),
    viewAll: t('View All Providers Named “${query}”', 'Ver todos los proveedores llamados “${query}”'),
  },
});
