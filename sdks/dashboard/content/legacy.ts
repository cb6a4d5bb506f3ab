/*
 * Supplies bilingual wording for plan usage, and for the claims, pharmacy, plan move and ended
 * plan sections of the dashboard. The two builders differ in shape: one returns a flat set of
 * labels, the other returns named sections ready to be spread into the full content object. Both
 * leave ${...} markers in some strings, to be filled in after the language is chosen.
 */
import type { Translate } from '@core/content';
import { outsideUrl, ownUrl } from '@platform/settings';

/**
 * Returns bare keys such as title and moreLink, with no section name around them. Place the result
 * under a key of its own; spread at the top level, those names could collide with others. The
 * markers move with the grammar: for the name Ana, planProgressMemberName gives "Ana's Medical" in
 * English and "Plan médico de Ana" in Spanish, so fill the whole string and don't join pieces
 * around the name.
 */
export const planProgressTexts = (t: Translate) => ({
  title: t('Your plan usage', 'Uso de su plan'),
  moreLink: t('View benefits', 'Ver beneficios'),
  familyMedical: t('Family Medical', 'Plan médico familiar'),
  planProgressMemberName: t("${name}'s Medical", 'Plan médico de ${name}'),
  medical: t('Medical', 'Plan médico'),
  begins: t('Begins ${date}', 'Comienza el ${date}'),
  ended: t('Ended ${date}', 'Terminó el ${date}'),
  inactive: t('Not active', 'Inactivo'),
  inNetwork: t('In network', 'Dentro de la red'),
  spent: t('spent', 'gastado'),
  remaining: t('remaining', 'restante'),
  unlimited: t('Unlimited', 'Sin límite'),
  inNetworkDeductible: t('Deductible', 'Deducible'),
  outOfPocketMax: t('Out-of-pocket maximum', 'Máximo de gastos de bolsillo'),
  outOfPocket: t('Out of pocket', 'Gastos de bolsillo'),
  noBenefitTitle: t('No plan usage to show', 'No hay uso del plan que mostrar'),
  noBenefitSubTitle: t(
    'Your progress toward your deductible and maximum will appear here.',
    'Aquí aparecerá su avance hacia su deducible y su máximo.',
  ),
});

/**
 * In marketDecommission, the ${website} marker in the description stands where the separate
 * website text goes, giving "on our website" in English. Keeping that text and websiteLink apart
 * from the sentence lets the words be shown as a link wherever the marker falls. The claim
 * statuses are keyed by approved, denied and pending, so a further status needs an entry here
 * before it has a label.
 */
export const legacyTexts = (t: Translate) => ({
  claims: {
    title: t('Recent claims', 'Sus reclamaciones'),
    moreLink: t('View all', 'Ver todas'),
    viewAllClaims: t('View all claims', 'Ver todas las reclamaciones'),
    youPay: t('You pay', 'Usted paga'),
    status: {
      approved: t('Approved', 'Aprobada'),
      denied: t('Denied', 'Denegada'),
      pending: t('Pending', 'Pendiente'),
    },
  },
  claimsEmptyState: {
    title: t('No recent claims', 'No hay reclamaciones recientes'),
    subTitle: t(
      'Claims appear here after you get care.',
      'Las reclamaciones aparecen aquí después de recibir atención.',
    ),
  },
  marketDecommission: {
    title: t('Your plan is moving', 'Su plan se traslada'),
    description: t(
      'This app will soon stop serving plans in your area. You can keep managing yours on ${website}.',
      'Esta aplicación pronto dejará de atender los planes de su zona. Puede seguir administrando el suyo en ${website}.',
    ),
    website: t('our website', 'nuestro sitio web'),
    websiteLink: outsideUrl(ownUrl('/plan-changes')),
  },
  pharmacy: {
    title: t('Pharmacy', 'Farmacia'),
    moreLink: t('View more', 'Ver más'),
    viewMorePharmacy: t('View more about pharmacy', 'Ver más sobre farmacia'),
    findPharmacy: t('Find a pharmacy', 'Buscar una farmacia'),
    priceMedications: t('Price a medication', 'Cotizar un medicamento'),
  },
  pharmacyUpdates: {
    title: t('Pharmacy updates', 'Novedades de farmacia'),
    description: t(
      'Your drug list is updated every month. Check a price before your next refill.',
      'Su lista de medicamentos se actualiza cada mes. Consulte el precio antes de su próximo resurtido.',
    ),
  },
  termedMember: {
    title: t('Your long-term care plan has ended', 'Su plan de atención a largo plazo terminó'),
    message: t('You can still see its claims.', 'Aún puede ver sus reclamaciones.'),
    close: t('Close', 'Cerrar'),
    goToClaims: t('Go to claims', 'Ir a reclamaciones'),
  },
});
