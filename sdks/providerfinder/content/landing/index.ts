/*
 * Assembles the texts of the landing area from its sections and adds the small groups that have no
 * module of their own. Each section builder gets the same t, so the whole object comes out in one
 * language. The sections from options, people, place and suppression are spread to the top level,
 * whereas getCareNow, the information drawer and the disclaimers each sit under a key of their
 * own.
 */
import type { Translate } from '@core/content';

import { disclaimersContent } from '../notices/disclaimers';
import { informationDrawer } from './drawers';
import { getCareNow } from './getCareNow';
import { options } from './options';
import { people } from './people';
import { place } from './place';
import { suppression } from './suppression';

export const landing = (t: Translate) => {
  // Held in a constant because it is used twice: spread into the result, and read for the Medicare
  // supplement blocks that the drawer shows. Both places refer to the same array, so changing it
  // in place would alter the suppression notice and the drawer alike.
  const suppressed = suppression(t);
  // The spreads come first, so a key written out below would win over a section's key of the same
  // name. The names are distinct, and new ones should stay so.
  return {
    ...options(t),
    ...people(t),
    ...place(t),
    ...suppressed,
    disclaimer: { title: t('Disclaimer', 'Aviso') },
    disclaimerContent: disclaimersContent(t),
    disclaimerLink: {
      viewDisclaimer: t('View Disclaimer', 'Ver el aviso'),
      viewMore: t('View More', 'Ver más'),
    },
    getCareNow: getCareNow(t),
    informationDrawer: informationDrawer(t, suppressed.providerFinderSuppression.medSuppression),
    reroRaroLanding: { title: t('Find Care', 'Buscar atención') },
    reroRaroLandingDisclaimer: {
      title: t('About This Directory', 'Acerca de este directorio'),
      viewDisclaimer: t('View Disclaimer', 'Ver el aviso'),
    },
    reroRaroLandingDisclaimerContent: {
      addedWeekly: t(
        'We add new providers every week. A provider who has just joined may not be listed yet.',
        'Agregamos proveedores nuevos cada semana. Es posible que un proveedor recién incorporado aún no aparezca.',
      ),
      cmsAcceptedDate: t(
        'The Centers for Medicare and Medicaid Services accepted this directory for the current plan year.',
        'Los Centros de Servicios de Medicare y Medicaid aceptaron este directorio para el año actual del plan.',
      ),
      lastUpdated: t(
        'This directory was last updated on ${lastUpdatedOn}.',
        'Este directorio se actualizó por última vez el ${lastUpdatedOn}.',
      ),
      medicareComplianceStatement: t(
        'Out-of-network providers have no duty to treat Medicare plan members, except in an emergency.',
        'Los proveedores fuera de la red no están obligados a atender a los miembros de planes de Medicare, excepto en una emergencia.',
      ),
    },
    searchAndResultsHeader: {
      changeMember: t('For ${name}', 'Para ${name}'),
      findingPlace: t('Finding your place…', 'Buscando su ubicación…'),
      choosePlace: t('Choose a place', 'Elija un lugar'),
    },
  };
};
