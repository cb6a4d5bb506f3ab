import { ClaimStatus, ClaimType, PlanNetwork } from '@models/lib/claims';

import type { Translate } from '@core/content';

const types = (t: Translate) => ({
  chiropractic: t('Chiropractic', 'Quiropráctica'),
  dental: t('Dental', 'Dental'),
  medical: t('Medical', 'Médica'),
  pharmacy: t('Pharmacy', 'Farmacia'),
  vision: t('Vision', 'De la vista'),
});

/** The list of claims, its search and its filters. */
export function claimsSummary(t: Translate) {
  const typeNames = types(t);
  const resetAllFilters = t('Reset all', 'Restablecer todo');
  const oldestFirst = t('Oldest first', 'Las más antiguas primero');
  return {
    actionButtons: { applyAllFilters: t('Apply', 'Aplicar'), resetAllFilters },
    appliedFilters: { removeFilter: t('Remove filter: ${filter}', 'Quitar filtro: ${filter}'), resetAllFilters },
    chipRow: {},
    claimsFilter: {
      allMembers: t('Everyone', 'Todos'),
      allNetworks: t('All networks', 'Todas las redes'),
      allProviders: t('All providers', 'Todos los proveedores'),
      claimStatuses: t('Status', 'Estado'),
      claimTypes: t('Type of claim', 'Tipo de reclamación'),
      endDate: t('To', 'Hasta'),
      member: t('Member', 'Miembro'),
      mostRecent: t('Most recent first', 'Las más recientes primero'),
      network: t('Plan network', 'Red del plan'),
      networks: {
        [PlanNetwork.InNetwork]: t('In network', 'Dentro de la red'),
        [PlanNetwork.OutOfNetwork]: t('Out of network', 'Fuera de la red'),
      },
      oldestFirst,
      provider: t('Provider', 'Proveedor'),
      ranges: {
        custom: t('Dates of your choice', 'Fechas que usted elija'),
        last30Days: t('Last 30 days', 'Últimos 30 días'),
        last90Days: t('Last 90 days', 'Últimos 90 días'),
        last6Months: t('Last 6 months', 'Últimos 6 meses'),
        last12Months: t('Last 12 months', 'Últimos 12 meses'),
        last24Months: t('Last 24 months', 'Últimos 24 meses'),
      },
      serviceDates: t('Dates of service', 'Fechas del servicio'),
      sortBy: t('Sort by', 'Ordenar por'),
      startDate: t('From', 'Desde'),
      statuses: {
        [ClaimStatus.Approved]: t('Approved', 'Aprobada'),
        [ClaimStatus.Denied]: t('Denied', 'Denegada'),
        [ClaimStatus.InReview]: t('In review', 'En revisión'),
        [ClaimStatus.PartiallyApproved]: t('Partially approved', 'Aprobada en parte'),
        [ClaimStatus.Pending]: t('Pending', 'Pendiente'),
      },
      types: {
        [ClaimType.Chiropractic]: typeNames.chiropractic,
        [ClaimType.Dental]: typeNames.dental,
        [ClaimType.Medical]: typeNames.medical,
        [ClaimType.Pharmacy]: typeNames.pharmacy,
        [ClaimType.Vision]: typeNames.vision,
      },
    },
    claimsResource: {
      cardItems: [
        {
          button: t('View forms', 'Ver formularios'),
          key: 'claim',
          subtitle: t(
            'Forms for claims that you send by mail.',
            'Formularios para reclamaciones que envía por correo.',
          ),
          title: t('Claim forms', 'Formularios de reclamación'),
        },
        {
          button: t('Contact us', 'Contáctenos'),
          key: 'contactUs',
          subtitle: t('We can help you with a claim or a bill.', 'Podemos ayudarle con una reclamación o una factura.'),
          title: t('Questions about a claim?', '¿Preguntas sobre una reclamación?'),
        },
      ],
      headingTitle: t('Resources', 'Recursos'),
    },
    claimsSummary: {
      oldestFirst,
      patientViewOnly: t('Only the patient can see this', 'Solo el paciente puede ver esto'),
      providerNotAvailable: t('Provider not available', 'Proveedor no disponible'),
    },
    claimsSummaryHeader: {
      faqTitle: t('Common questions', 'Preguntas frecuentes'),
      information: t(
        'A claim is the bill that your provider sends to us. Open one to see what your plan paid and what is left for you.',
        'Una reclamación es la factura que su proveedor nos envía. Abra una para ver lo que pagó su plan y lo que queda para usted.',
      ),
      questions: [
        {
          answer: t(
            'Providers can take a few weeks to send a claim. If it has been longer, ask your provider whether it was sent.',
            'Los proveedores pueden tardar unas semanas en enviar una reclamación. Si ha pasado más tiempo, pregunte a su proveedor si la envió.',
          ),
          question: t('Why is a visit missing?', '¿Por qué falta una consulta?'),
        },
        {
          answer: t(
            'No. Wait for your provider’s bill, and compare it with what the claim says you pay.',
            'No. Espere la factura de su proveedor y compárela con lo que la reclamación dice que usted paga.',
          ),
          question: t('Is this a bill?', '¿Es esto una factura?'),
        },
        {
          answer: t(
            'The list goes back 24 months. Search for an older claim by its number, or choose earlier dates.',
            'La lista abarca los últimos 24 meses. Busque una reclamación anterior por su número, o elija fechas anteriores.',
          ),
          question: t('Where are older claims?', '¿Dónde están las reclamaciones anteriores?'),
        },
      ],
      title: t('Your claims', 'Sus reclamaciones'),
    },
    claimsSummaryListSection: {
      ...typeNames,
      dateRangeClaimType: t(
        'No ${claimType} claims in this period',
        'No hay reclamaciones en este período: ${claimType}',
      ),
      dateRangeClaimTypeDescription: t(
        'Choose other dates, or another type than ${claimType}.',
        'Elija otras fechas, u otro tipo que no sea ${claimType}.',
      ),
      dateRangeInfo: t('No claims in this period', 'No hay reclamaciones en este período'),
      dateRangeInfoDescription: t('Choose other dates to see more.', 'Elija otras fechas para ver más.'),
      defaultInfo: t('No claims to show', 'No hay reclamaciones para mostrar'),
      defaultInfoDescription: t(
        'None of your claims matches these filters.',
        'Ninguna de sus reclamaciones coincide con estos filtros.',
      ),
      defaultInfoDescriptionAlt: t(
        'Claims appear here once your provider has sent them to us.',
        'Las reclamaciones aparecen aquí cuando su proveedor nos las envía.',
      ),
      exportButton: t('Export', 'Exportar'),
      exportError: t('We couldn’t export your claims.', 'No pudimos exportar sus reclamaciones.'),
      filters: t('Filters', 'Filtros'),
      loading: t('Loading', 'Cargando'),
      loadMore: t('Load more claims', 'Cargar más reclamaciones'),
      lookupError: t(
        'We couldn’t look for more claims. Check your connection and try again.',
        'No pudimos buscar más reclamaciones. Compruebe su conexión e intente de nuevo.',
      ),
      resultCount: t('Claims: ${count}', 'Reclamaciones: ${count}'),
      searchInfo: t('No claim found', 'No se encontró ninguna reclamación'),
      searchInfoDescription: t(
        'Check the number or the name, or reset the filters.',
        'Revise el número o el nombre, o restablezca los filtros.',
      ),
      shownCount: t('${shown} of ${count} claims', '${shown} de ${count} reclamaciones'),
    },
    searchBar: {
      claimNumber: t('Number, provider or member', 'Número, proveedor o miembro'),
      filterOptionsButton: t('Filters', 'Filtros'),
      search: t('Find a claim', 'Buscar una reclamación'),
      searchAccessibilityLabel: t(
        'Find a claim by its number, provider or member',
        'Buscar una reclamación por su número, proveedor o miembro',
      ),
      searchButtonAccessibilityLabel: t('Search', 'Buscar'),
    },
  };
}
