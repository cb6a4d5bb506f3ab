/*
 * Supplies the wording for deductibles, copays, coinsurance and spending limits, from a plan
 * summary to detailed progress and dental amounts. Terms that recur are translated once and
 * reused, so the same amount is not called two things on different screens. Most lookups are keyed
 * by benefit or cost share code and wrapped in codeMap, with separate maps for names, general
 * descriptions, pharmacy, plan phases and dental. The remaining strings are read directly by
 * property, and a few contain markers to be filled in later.
 */
import type { Translate } from '@core/content';
import { Benefits } from '@core/models';

import { codeMap } from './codeMap';

/**
 * These are read at run time as property keys, which is why Benefits is imported as a value and
 * not with import type. Using the enum members keeps the keys below in step with the codes if a
 * code's value changes.
 */
const { BenefitCode, CostShareType } = Benefits;

/**
 * One code can have a different text in each map, so choose the map by context. DEDUCTIBLE, for
 * example, speaks of covered care in benefitDescription, of prescriptions in pharmacybenefits, of
 * a phase in phaseDescriptions and of dental care in headerDescription. Editing one leaves the
 * others as they were.
 */
export const planProgress = (t: Translate) => {
  // Appears both as the name for COPAYMENT_MAXIMUM and as the progress indicator label, where the
  // property is called copaymentMaximum.
  const copayMaximum = t('Copay Maximum', 'Copago máximo');
  // Passed to progressIndicator by shorthand, so renaming this constant would also rename the
  // content property that screens read.
  const deductible = t('Deductible', 'Deducible');
  // Also a shorthand property in progressIndicator, with the same effect if renamed.
  const coinsurance = t('Coinsurance', 'Coseguro');
  // The progress indicator stores this under the shorter key outOfPocketMax, while the benefitCode
  // map uses the full code.
  const outOfPocketMaximum = t('Out-of-Pocket Maximum', 'Máximo de gastos de bolsillo');
  // The maps are deliberately uneven in coverage: COINSURANCE has a name in benefitCode but no
  // entry in benefitDescription, so callers must cope with a code that has no text. Quoted keys
  // such as 'annual maximum' and 'All Networks' are codes to match, not wording, and must not be
  // translated or tidied; 'All Networks' is displayed as "In and Out of Network". With total $500,
  // ofTotal gives "of $500" and "de $500". An exhausted maximum has two messages: usedUp says the
  // member now pays in full, and usedUpBeforeCarryover says the carryover pays next, so the choice
  // depends on whether carryover is left.
  return {
    benefitShareContent: {
      benefitCode: codeMap({
        [BenefitCode.CARRYOVER_MAXIMUM]: t('Carryover Maximum', 'Máximo transferible'),
        [BenefitCode.COINSURANCE]: coinsurance,
        [BenefitCode.COPAYMENT]: t('Copay', 'Copago'),
        [BenefitCode.COPAYMENT_MAXIMUM]: copayMaximum,
        [BenefitCode.DEDUCTIBLE]: deductible,
        [BenefitCode.MISCELLANEOUS]: t('Other Benefits', 'Otros beneficios'),
        [BenefitCode.OUT_OF_POCKET_MAXIMUM]: outOfPocketMaximum,
        [BenefitCode.UP_FRONT_DEDUCTIBLE]: t('Up-Front Deductible', 'Deducible inicial'),
        'annual maximum': t('Annual Maximum', 'Máximo anual'),
        'orthodontic maximum': t('Orthodontic Lifetime Maximum', 'Máximo de por vida para ortodoncia'),
      }),
      benefitDescription: codeMap({
        [BenefitCode.COPAYMENT_MAXIMUM]: t(
          'The most you pay in copays in a plan year.',
          'Lo máximo que usted paga en copagos durante el año del plan.',
        ),
        [BenefitCode.DEDUCTIBLE]: t(
          'What you pay for covered care before your plan starts to pay.',
          'Lo que usted paga por la atención cubierta antes de que su plan empiece a pagar.',
        ),
        [BenefitCode.OUT_OF_POCKET_MAXIMUM]: t(
          'The most you pay for covered care in a plan year. After that, your plan pays in full.',
          'Lo máximo que usted paga por la atención cubierta en el año del plan. Después, su plan paga el total.',
        ),
      }),
      individualBenefitMetDescription: t(
        'Your family has met its limit, so this amount counts as met for everyone on the plan.',
        'Su familia alcanzó su límite, por lo que este monto se considera alcanzado para todos en el plan.',
      ),
      pharmacybenefits: codeMap({
        [BenefitCode.DEDUCTIBLE]: t(
          'What you pay for covered prescriptions before your plan starts to pay.',
          'Lo que usted paga por los medicamentos cubiertos antes de que su plan empiece a pagar.',
        ),
        [BenefitCode.OUT_OF_POCKET_MAXIMUM]: t(
          'The most you pay for covered prescriptions in a plan year.',
          'Lo máximo que usted paga por los medicamentos cubiertos en el año del plan.',
        ),
      }),
      userToggle: { drawerTitle: t('Select a Member', 'Seleccione un miembro') },
    },
    medicalPlanAtGlance: {
      additionalBenefits: t('Other limits on your plan', 'Otros límites de su plan'),
      benefitIncludes: t('Includes: ${benefitIncludes}', 'Incluye: ${benefitIncludes}'),
      family: t('Family', 'Familia'),
      progressIndicator: { remaining: t('Remaining', 'Restante'), spent: t('Spent', 'Gastado') },
      subTitle: t('${name}: in-network costs this plan year', '${name}: costos dentro de la red en este año del plan'),
    },
    planAtGlance: {
      learnMore: t('Learn how your plan works', 'Conozca cómo funciona su plan'),
      subTitle: t('See what you pay for common visits.', 'Consulte lo que usted paga por las visitas más comunes.'),
      title: t('Plan at a Glance', 'Su plan de un vistazo'),
      costShareType: codeMap({
        [CostShareType.EMERGENCY_ROOM]: t('Emergency Room', 'Sala de emergencias'),
        [CostShareType.EXAM_VISIT]: t('Doctor’s Office Visit', 'Visita al consultorio'),
        [CostShareType.URGENT_CARE_CENTER]: t('Urgent Care', 'Atención de urgencia'),
      }),
      /** By the phase's key in lower case. */
      phaseDescriptions: codeMap({
        [BenefitCode.COINSURANCE]: t(
          'You and your plan share the cost of covered care.',
          'Usted y su plan comparten el costo de la atención cubierta.',
        ),
        [BenefitCode.COPAYMENT_MAXIMUM]: t(
          'You pay copays until they add up to this limit.',
          'Usted paga copagos hasta que sumen este límite.',
        ),
        [BenefitCode.DEDUCTIBLE]: t(
          'You pay for covered care until you meet your deductible.',
          'Usted paga la atención cubierta hasta alcanzar su deducible.',
        ),
        [BenefitCode.OUT_OF_POCKET_MAXIMUM]: t(
          'You pay copays and coinsurance until you reach this limit.',
          'Usted paga copagos y coseguro hasta llegar a este límite.',
        ),
      }),
      planPaysCopay: t(
        'Your plan pays its share of covered care, and you pay only your copays.',
        'Su plan paga su parte de la atención cubierta y usted solo paga los copagos.',
      ),
      progressIndicator: {
        coinsurance,
        copaymentMaximum: copayMaximum,
        deductible,
        outOfPocketMax: outOfPocketMaximum,
        planPays: t('Your Plan Pays', 'Su plan paga'),
        planPaysDescription: t(
          'Your plan pays 100% of covered in-network care for the rest of the year.',
          'Su plan paga el 100% de la atención cubierta dentro de la red el resto del año.',
        ),
        youAreHere: t('You are here', 'Usted está aquí'),
      },
    },
    planProgress: {
      family: t('Family', 'Familia'),
      individual: t('Individual', 'Individual'),
      limitMet: t('Limit met', 'Límite alcanzado'),
      moreDetails: t('More amounts', 'Más montos'),
      negativeDeductible: t(
        'More than your deductible has been applied. It evens out as your claims are adjusted.',
        'Se aplicó más que su deducible. Se corregirá a medida que se ajusten sus reclamaciones.',
      ),
      networkAlertDescription: t(
        'Care outside your network has its own limits, and usually costs you more.',
        'La atención fuera de su red tiene sus propios límites y suele costarle más.',
      ),
      networkAlertHeading: t('Stay in network to save', 'Use su red para ahorrar'),
      noDeductible: t('You have no deductible to meet.', 'No tiene que alcanzar ningún deducible.'),
      noOutOfPocket: t(
        'You have no out-of-pocket maximum to meet.',
        'No tiene que alcanzar ningún máximo de gastos de bolsillo.',
      ),
      ofTotal: t('of ${total}', 'de ${total}'),
      title: t('Plan Progress', 'Progreso del plan'),
      unlimited: t('No limit', 'Sin límite'),
      usedUp: t(
        'Used up. From here you pay the full cost of care that counts toward it.',
        'Agotado. A partir de aquí, usted paga el costo completo de la atención que cuenta para este máximo.',
      ),
      usedUpBeforeCarryover: t(
        'Used up. From here your carryover pays.',
        'Agotado. A partir de aquí, se usa su monto transferido.',
      ),
      benefitOptionNamesMap: codeMap({
        'All Networks': t('In and Out of Network', 'Dentro y fuera de la red'),
        'In Network': t('In Network', 'Dentro de la red'),
        'Out of Network': t('Out of Network', 'Fuera de la red'),
      }),
    },
    surnelDentalSystemPlanProgress: {
      headerDescription: codeMap({
        [BenefitCode.CARRYOVER_MAXIMUM]: t(
          'Unused benefits from earlier years, which you can spend after your annual maximum.',
          'Beneficios no usados de años anteriores, que puede gastar después de su máximo anual.',
        ),
        [BenefitCode.DEDUCTIBLE]: t(
          'What you pay for covered dental care before your plan starts to pay.',
          'Lo que usted paga por la atención dental cubierta antes de que su plan empiece a pagar.',
        ),
        'annual maximum': t(
          'The most your plan pays for dental care in a benefit year.',
          'Lo máximo que paga su plan por la atención dental en un año de beneficios.',
        ),
        'orthodontic maximum': t(
          'The most your plan ever pays for braces and related care.',
          'Lo máximo que su plan pagará en total por ortodoncia.',
        ),
      }),
    },
  };
};
