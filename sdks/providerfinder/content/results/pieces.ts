import type { Translate } from '@core/content';

import { ProviderInformationType as Type } from '../../constants';

/** What cards, comparison and details draw providers with. */
export const pieces = (t: Translate) => ({
  compareProviderAffiliations: { notAvailable: t('Not Available', 'No disponible') },
  disclaimerPopUp: {
    cancel: t('Cancel', 'Cancelar'),
    continue: t('Continue', 'Continuar'),
    headway: {
      body: t(
        'A partner company arranges visits with this therapist. To check your coverage, it receives your name, date of birth and member ID.',
        'Una empresa asociada organiza las visitas con este terapeuta. Para verificar su cobertura, recibe su nombre, fecha de nacimiento e identificación de miembro.',
      ),
      consentBody: t('I agree to share this information', 'Acepto compartir esta información'),
      consentStatement: t(
        'Whatever you share with the therapist is kept under the partner’s own privacy policy.',
        'Lo que comparta con el terapeuta se guarda según la política de privacidad de la empresa asociada.',
      ),
      title: t('You’re Leaving for a Partner’s Site', 'Va a pasar al sitio de un socio'),
    },
  },
  errorInline: {
    message: t('This part could not be loaded.', 'Esta parte no se pudo cargar.'),
    retry: t('Try Again', 'Intentar de nuevo'),
    title: t('Something Went Wrong', 'Algo salió mal'),
  },
  insurancePlansDrawer: { title: t('Accepted Plans', 'Planes aceptados') },
  noInfo: {
    infoType: {
      [Type.AFFILIATIONS]: t('affiliations', 'afiliaciones'),
      [Type.COUNTIES_SERVICED]: t('counties serviced', 'condados atendidos'),
      [Type.INSURANCE_PLANS]: t('insurance plans', 'planes de seguro'),
      [Type.LICENSE_NUMBERS]: t('license numbers', 'números de licencia'),
      [Type.PHARMACY_FEATURES]: t('pharmacy features', 'características de la farmacia'),
      [Type.PROCEDURE]: t('this procedure', 'este procedimiento'),
      [Type.PROVIDER_REVIEWS]: t('reviews', 'opiniones'),
      [Type.RATE_PROVIDER]: t('ratings', 'calificaciones'),
      [Type.RECOGNITIONS]: t('recognitions', 'reconocimientos'),
      [Type.SERVICES]: t('services', 'servicios'),
      [Type.SPECIALTY]: t('this specialty', 'esta especialidad'),
      [Type.STATES_SERVICED]: t('states serviced', 'estados atendidos'),
    },
    noInformationText: t(
      'We have no information about ${infoType} for this provider.',
      'No tenemos información sobre ${infoType} de este proveedor.',
    ),
  },
  providerCard: {
    assignedAsPcp: t('Your PCP', 'Su PCP'),
    cost: t('Your Estimated Cost: ${cost}', 'Su costo estimado: ${cost}'),
    distance: t('${distance} mi', '${distance} mi'),
    outOfNetwork: t('Out of Your Plan’s Network', 'Fuera de la red de su plan'),
    rating: t('${stars} of 5 stars, reviews: ${totalReviews}', '${stars} de 5 estrellas, opiniones: ${totalReviews}'),
  },
  providerRecognitions: {
    tierDescription: t(
      'A provider’s tier can differ from one office or group to another.',
      'El nivel de un proveedor puede variar de un consultorio o grupo a otro.',
    ),
    viewAffiliationsForTier: t('View Affiliations and Tiers', 'Ver afiliaciones y niveles'),
  },
  providerTierInfo: {
    careProviderLocation: t('for this location', 'en este lugar'),
    multipleTiersTooltip: {
      description: t(
        'This provider works at places of different tiers, and what you pay depends on the place. The affiliations show the tier of each.',
        'Este proveedor atiende en lugares de distintos niveles, y lo que usted paga depende del lugar. Las afiliaciones muestran el nivel de cada uno.',
      ),
      title: t('Provider Tiers', 'Niveles del proveedor'),
    },
    viewAffiliations: t('Tier Varies: View Affiliations', 'El nivel varía: ver afiliaciones'),
  },
});
