import type { Translate } from './languages';

/** The amounts of a claim, with one name and one explanation each, whichever feature or micro app shows them. */
export function billingTerms(t: Translate, plan = t('your plan', 'su plan')) {
  const terms = {
    allowed: {
      name: t('Allowed by plan', 'Permitido por el plan'),
      description: t(
        `The amount billed less the discount. You and ${plan} share it.`,
        `El monto facturado menos el descuento. Lo comparten usted y ${plan}.`,
      ),
    },
    billed: {
      name: t('Amount billed', 'Monto facturado'),
      description: t('What your provider charged for the care.', 'Lo que su proveedor cobró por la atención.'),
    },
    coinsurance: {
      name: t('Coinsurance', 'Coseguro'),
      description: t(
        'The percentage of the cost that you pay after your deductible.',
        'El porcentaje del costo que usted paga después del deducible.',
      ),
    },
    copay: {
      name: t('Copay', 'Copago'),
      description: t(
        'A fixed amount that you pay for a visit or a prescription.',
        'Un monto fijo que usted paga por una consulta o una receta.',
      ),
    },
    deductible: {
      name: t('Deductible', 'Deducible'),
      description: t(
        `What you pay each plan year before ${plan} starts to pay.`,
        `Lo que usted paga cada año del plan antes de que ${plan} empiece a pagar.`,
      ),
    },
    discount: {
      name: t('Plan discount', 'Descuento del plan'),
      description: t(
        `What you save because ${plan} has agreed on lower prices with your provider.`,
        `Lo que usted ahorra porque ${plan} acordó precios más bajos con su proveedor.`,
      ),
    },
    notCovered: {
      name: t('Not covered', 'No cubierto'),
      description: t(
        `Charges that ${plan} doesn’t cover. You may be billed for them.`,
        `Cargos que ${plan} no cubre. Es posible que se los facturen.`,
      ),
    },
    planPaid: {
      name: t('Plan paid', 'Pagó el plan'),
      description: t(
        `What ${plan} paid to your provider or to you.`,
        `Lo que ${plan} le pagó a su proveedor o a usted.`,
      ),
    },
    whatYouPay: {
      name: t('What you pay', 'Lo que usted paga'),
      description: t(
        'Your share of the cost. You may have paid some or all of it already.',
        'Su parte del costo. Es posible que ya la haya pagado total o parcialmente.',
      ),
    },
  };
  return {
    ...terms,
    /** Where they mean something else for a prescription. */
    pharmacy: {
      allowed: {
        ...terms.allowed,
        description: t('The price of the drug after the discount.', 'El precio del medicamento después del descuento.'),
      },
      billed: {
        ...terms.billed,
        description: t('The pharmacy’s full price for the drug.', 'El precio completo del medicamento en la farmacia.'),
      },
      discount: {
        ...terms.discount,
        description: t(
          `What you save because ${plan} has agreed on lower prices with the pharmacy.`,
          `Lo que usted ahorra porque ${plan} acordó precios más bajos con la farmacia.`,
        ),
      },
      planPaid: {
        ...terms.planPaid,
        description: t(`What ${plan} paid to the pharmacy.`, `Lo que ${plan} le pagó a la farmacia.`),
      },
    },
  };
}
