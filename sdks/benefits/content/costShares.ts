import type { Translate } from '@core/content';
import { Benefits } from '@core/models';

import { codeMap } from './codeMap';

const unit = (singular: string, plural: string) => ({ plural, singular });

export const costShares = (t: Translate) => ({
  costShareContent: {
    ageRangeLabels: {
      ageRangeBetween: t('Ages {minAge} - {maxAge}', 'De {minAge} a {maxAge} años'),
      ageRangeFrom: t('Ages {minAge} +', 'A partir de los {minAge} años'),
    },
    alternative: t(' or ', ' o '),
    costShareDisplayValues: {
      coinsurance: t('Coinsurance', 'Coseguro'),
      coveredAfterDeductible: t(
        'Covered in full after your deductible',
        'Cubierto en su totalidad después del deducible',
      ),
      coveredInFull: t('Covered in full', 'Cubierto en su totalidad'),
      coveredYourPlan: t('Covered up to your plan’s allowance', 'Cubierto hasta el monto permitido por su plan'),
      notCovered: t('Not Covered', 'Sin cobertura'),
      upTo: t('up to ${value}', 'hasta ${value}'),
      labels: {
        // The back end's words for the types, the same in every language.
        COINSURANCE: 'coinsurance',
        COPAYMENT: 'copayment',
        COPAY_MAX: 'copaymax',
        DOLLAR_LIMIT: 'dollarlimit',
        NON_CONTRACTING_PENALTY: 'noncontractingpenalty',
        NOT_COVERED: String(Benefits.CostShareContentType.NOT_COVERED),
        SERVICE_DEDUCTIBLE: 'servicedeductible',
        SERVICE_DEDUCTIBLE_MAX: 'servicedeductiblemax',
        SRVC_OUT_OF_POCKET: 'serviceoutofpocket',

        coInsuranceDescription: t(' of your plan’s allowance', ' del monto permitido por su plan'),
        familyDedRequiresSuffix: t('must each meet their own', 'deben alcanzar el suyo'),
      },
      /** By type, or by coverage level and type. A name with a placeholder stands for the whole line. */
      typeNames: codeMap({
        coinsurance: t('${value} coinsurance', '${value} de coseguro'),
        copaymax: t('${value} copay maximum', 'Copago máximo de ${value}'),
        copayment: t('Copay', 'Copago'),
        copaymentmaximum: t('Copay maximum', 'Copago máximo'),
        deductible: t('Deductible', 'Deducible'),
        dollarlimit: t('${value} allowance', 'Asignación de ${value}'),
        'family deductible': t('Family deductible', 'Deducible familiar'),
        'individual deductible': t('Individual deductible', 'Deducible individual'),
        noncontractingpenalty: t('Non-contracting penalty', 'Recargo sin contrato'),
        servicedeductible: t('Service deductible', 'Deducible por servicio'),
        servicedeductiblemax: t('Service deductible maximum', 'Deducible máximo por servicio'),
        serviceoutofpocket: t('Service out-of-pocket', 'Gastos de bolsillo por servicio'),
        upfrontdeductible: t('Up-front deductible', 'Deducible inicial'),
      }),
    },
    networkJoiner: { conjunction: t(' and ', ' y '), prefix: '', seperator: ', ', suffix: '' },
    networksContent: codeMap({
      inn: t('In Network', 'Dentro de la red'),
      oon: t('Out of Network', 'Fuera de la red'),
      tier1: t('Preferred Network', 'Red preferida'),
      tier2: t('Participating Network', 'Red participante'),
    }),
    /** Spanish writes those without a capital that follow another one. */
    furtherNetworksContent: t(
      codeMap<string>({}),
      codeMap({
        inn: 'dentro de la red',
        oon: 'fuera de la red',
        tier1: 'red preferida',
        tier2: 'red participante',
      }),
    ),
    periodsMap: codeMap({
      BENEFIT_PERIOD: t('per benefit period', 'por período de beneficios'),
      CALENDAR_YEAR: t('per calendar year', 'por año calendario'),
      LIFETIME: t('per lifetime', 'de por vida'),
    }),
    serviceLimitDescriptionMap: codeMap({
      DAY_LIMIT: t('Day limit', 'Límite de días'),
      DOLLAR_LIMIT: t('Dollar limit', 'Límite en dólares'),
      VISIT_LIMIT: t('Visit limit', 'Límite de visitas'),
    }),
    serviceLimitGrid: {
      noRemainings: t('You have no {units} left for this service.', 'No le quedan {units} para este servicio.'),
      units: { occurrence: unit(t('use', 'uso'), t('uses', 'usos')) },
    },
    units: {
      day: unit(t('day', 'día'), t('days', 'días')),
      day_visit: unit(t('day or visit', 'día o visita'), t('days or visits', 'días o visitas')),
      dollar: unit(t('dollar', 'dólar'), t('dollars', 'dólares')),
      hour: unit(t('hour', 'hora'), t('hours', 'horas')),
      month: unit(t('month', 'mes'), t('months', 'meses')),
      // Of a family's deductible: "2 members must each meet their own".
      occurrence: unit(t('member', 'miembro'), t('members', 'miembros')),
      pct: unit('%', '%'),
      percent: unit('%', '%'),
      percentage: unit('%', '%'),
      visit: { ...unit(t('visit', 'visita'), t('visits', 'visitas')), first: t('1st', '1.ª') },
      year: unit(t('year', 'año'), t('years', 'años')),
    },
  },
});
