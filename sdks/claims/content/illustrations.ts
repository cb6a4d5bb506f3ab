import type { Translate } from '@core/content';

/** The words inside the drawings, and what each drawing is called aloud. */
export const illustrations = (t: Translate) => ({
  bankCheck: {
    accountNumber: t('Account number', 'Número de cuenta'),
    label: t(
      'A check. Along its bottom edge the routing number comes first, then the account number.',
      'Un cheque. En el borde inferior aparece primero el número de ruta y luego el número de cuenta.',
    ),
    routingNumber: t('Routing number', 'Número de ruta'),
  },
  bill: {
    label: t('An itemized bill', 'Una factura detallada'),
    parts: t(
      [
        'Provider’s name and address',
        'Tax ID and NPI',
        'Patient’s name',
        'Date of service',
        'Diagnosis code',
        'Procedure codes and charges',
        'Total',
      ],
      [
        'Nombre y dirección del proveedor',
        'ID fiscal y NPI',
        'Nombre del paciente',
        'Fecha del servicio',
        'Código de diagnóstico',
        'Códigos de procedimiento y cargos',
        'Total',
      ],
    ),
  },
  receipt: {
    label: t('A store receipt', 'Un recibo de tienda'),
    parts: t(
      ['Store name', 'Date of purchase', 'Receipt number', 'Brand and number of tests', 'Sales tax', 'Total'],
      [
        'Nombre de la tienda',
        'Fecha de compra',
        'Número de recibo',
        'Marca y cantidad de pruebas',
        'Impuesto sobre las ventas',
        'Total',
      ],
    ),
  },
});
