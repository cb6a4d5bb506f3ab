/*
 * Supplies the pharmacy plan wording together with the link targets that belong to it. The copay
 * notes for price, mail order and retail each carry a label, an AppUrl and a matching sign-on
 * type, so a screen can take text and destination from one object. Only the text goes through t;
 * the targets are the same in both languages.
 */
import type { Translate } from '@core/content';
import { AppUrl, Benefits } from '@core/models';
import { outsideUrl } from '@platform/settings';

/**
 * Within a copay block, ssoLink and ssoType describe the same destination and must be changed
 * together: a new URL with the old type would pair one page with the sign-on meant for another.
 * The price note has no title, unlike the mail and retail blocks, so code that treats the three
 * alike must allow for that. formularyLink keeps two descriptions, one that invites a search and a
 * Medicare one that points to the plan documents instead.
 */
export const pharmacy = (t: Translate) => ({
  pharmacyPlanSummary: {
    pharmacyPlanDetails: {
      copayDisclaimerContent: {
        information: t('Your cost can vary by medication.', 'Su costo puede variar según el medicamento.'),
        ssoLabel: t('Price a medication', 'Consultar el precio de un medicamento'),
        ssoLink: AppUrl.PRICE_A_MEDICATION,
        ssoType: Benefits.SSOTypes.PHARMACY_PRICE_A_MEDICATION,
      },
      copayTier: t(
        'What you pay for each fill of a medication in this tier.',
        'Lo que usted paga por cada surtido de un medicamento de este nivel.',
      ),
      mailCopayContent: {
        information: t(
          'Have your regular medications sent to your door.',
          'Reciba en su casa los medicamentos que toma con regularidad.',
        ),
        ssoLabel: t('View all prescriptions', 'Ver todas las recetas'),
        ssoLink: AppUrl.PRESCRIPTIONS,
        ssoType: Benefits.SSOTypes.PHARMACY_ALL_PRESCRIPTIONS,
        title: t('Home Delivery', 'Entrega a domicilio'),
      },
      retailCopayContent: {
        information: t('Pick up at a pharmacy in your network.', 'Recójalos en una farmacia de su red.'),
        ssoLabel: t('Find a pharmacy', 'Buscar una farmacia'),
        ssoLink: AppUrl.FIND_PHARMACY,
        ssoType: Benefits.SSOTypes.PHARMACY_FIND_PHARMACY,
        title: t('Retail Pharmacy', 'Farmacia minorista'),
      },
      title: t('Drug Tiers', 'Niveles de medicamentos'),
    },
    formularyLink: {
      fallbackLink: outsideUrl('https://www.drug-list.example/formulary'),
      linkAction: t('Search the drug list', 'Buscar en la lista de medicamentos'),
      linkDescription: t(
        'See whether your plan covers a medication, and which tier it is in.',
        'Consulte si su plan cubre un medicamento y en qué nivel está.',
      ),
      linkText: t('Drug Formulary', 'Formulario de medicamentos'),
      medicareLinkDescription: t(
        'The list of covered medications is in your plan documents.',
        'La lista de medicamentos cubiertos está en los documentos de su plan.',
      ),
    },
  },
});
