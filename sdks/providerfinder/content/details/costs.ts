/*
 * Builds the wording around cost estimates for visits, procedures and whole treatments. It holds
 * words only: there are no markers for amounts, so figures have to be shown beside these texts
 * rather than inside them. The two costs groups share one pattern, in which a key for the kind of
 * cost leads to a title and a description, so the same key can select the label and its
 * explanation. Sections are independent of one another, and some repeat a label that must be
 * changed in each place.
 */
import type { Translate } from '@core/content';

/**
 * Three texts cover different failures and should not be swapped. failed says that the costs below
 * are from before, so it is true only while earlier figures stay visible. nothingFound answers a
 * procedure search without a match, and noEstimate covers a procedure that has no price here.
 * memberResponsibility is described as deductible, coinsurance and copay together: with 100, 40
 * and 20 the matching figure is 160, but nothing here adds it up. The two costs groups have
 * different keys, so a key from one finds nothing in the other, even though both contain a "You
 * Pay" title. aboutProcedure also appears in two sections.
 */
export const costs = (t: Translate) => ({
  costInformation: {
    failed: t(
      'We could not estimate this cost. The costs below are the ones from before.',
      'No pudimos estimar este costo. Los costos que se muestran son los anteriores.',
    ),
    procedureDescription: t(
      'An estimate of what this procedure costs here, and of your share. Your bill may differ.',
      'Una estimación de lo que cuesta este procedimiento aquí y de su parte. Su factura puede ser distinta.',
    ),
    service: t('Service', 'Servicio'),
    title: t('Cost Estimate', 'Costo estimado'),
    visitDescription: t(
      'An estimate of what a visit costs here, and of your share. Your bill may differ.',
      'Una estimación de lo que cuesta una visita aquí y de su parte. Su factura puede ser distinta.',
    ),
  },
  medicalProcedureCostEstimate: {
    aboutProcedure: t('About This Procedure', 'Acerca de este procedimiento'),
    nothingFound: t('This provider has no such procedure.', 'Este proveedor no tiene ese procedimiento.'),
    search: t('Search for a Procedure', 'Buscar un procedimiento'),
    title: t('Procedure Costs', 'Costos de procedimientos'),
    tooltip: t(
      'The estimate comes from this provider’s prices and from your plan. What you pay depends on the care you get.',
      'La estimación se basa en los precios de este proveedor y en su plan. Lo que usted pague depende de la atención que reciba.',
    ),
  },
  procedureCostInfo: {
    costs: {
      appliedDeductible: {
        description: t('Counts toward your yearly deductible', 'Cuenta para su deducible anual'),
        title: t('Your Deductible', 'Su deducible'),
      },
      coinsurance: {
        description: t('Your share after the deductible', 'Su parte después del deducible'),
        title: t('Your Coinsurance', 'Su coseguro'),
      },
      copay: {
        description: t('A fixed amount for the visit', 'Un monto fijo por la visita'),
        title: t('Your Copay', 'Su copago'),
      },
      estimatedBill: {
        description: t('What the provider is likely to charge', 'Lo que probablemente cobre el proveedor'),
        title: t('Estimated Bill', 'Factura estimada'),
      },
      memberResponsibility: {
        description: t('Deductible, coinsurance and copay together', 'El deducible, el coseguro y el copago juntos'),
        title: t('You Pay', 'Usted paga'),
      },
      planPays: {
        description: t('What your plan takes over', 'Lo que cubre su plan'),
        title: t('Your Plan Pays', 'Su plan paga'),
      },
    },
    noEstimate: t(
      'There is no estimate for this procedure here. Call the office to ask for a price.',
      'No hay una estimación para este procedimiento aquí. Llame al consultorio para preguntar el precio.',
    ),
  },
  providerCostEstimate: {
    aboutProcedure: t('About This Procedure', 'Acerca de este procedimiento'),
    estimatedBillAlert: t(
      'These are estimates of the whole bill. Your share depends on your plan.',
      'Son estimaciones de la factura completa. Su parte depende de su plan.',
    ),
    selectProcedure: t('Select a Procedure', 'Seleccione un procedimiento'),
  },
  providerCostInformation: {
    description: t(
      'An estimate for the whole treatment, with all its visits. Your bill may differ.',
      'Una estimación de todo el tratamiento, con todas sus visitas. Su factura puede ser distinta.',
    ),
    title: t('Treatment Costs', 'Costos del tratamiento'),
  },
  providerProcedureCostInfo: {
    costs: {
      inpatientCost: {
        description: t('With a stay in a hospital', 'Con una estadía en un hospital'),
        title: t('Inpatient Cost', 'Costo con hospitalización'),
      },
      totalAverageCost: {
        description: t('What others charge in this area', 'Lo que cobran otros en esta zona'),
        title: t('Average Cost', 'Costo promedio'),
      },
      totalEstimateCost: {
        description: t('What this provider is likely to charge', 'Lo que probablemente cobre este proveedor'),
        title: t('Estimated Total', 'Total estimado'),
      },
      totalYouPay: {
        description: t('Your share of the estimated total', 'Su parte del total estimado'),
        title: t('You Pay', 'Usted paga'),
      },
      typicalCost: {
        description: t('What most patients are charged here', 'Lo que se cobra aquí a la mayoría de los pacientes'),
        title: t('Typical Cost', 'Costo habitual'),
      },
      visits: {
        description: t('Included in the total', 'Incluidas en el total'),
        title: t('Visits', 'Visitas'),
      },
    },
  },
});
