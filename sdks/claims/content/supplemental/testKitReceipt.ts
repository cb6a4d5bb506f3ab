/*
 * Supplies the wording for checking and completing what was read from a receipt for test kits.
 * Labels, placeholders, notes, tooltips and error messages are kept in separate groups, so the
 * texts for one field are spread over several of them. When the meaning of a field changes, its
 * entries in the other groups have to be revised along with the label.
 */
import type { Translate } from '@core/content';

/**
 * Several texts depend on each other. The brand tooltip tells the reader to choose "Other" or
 * "Otra", which has to match the otherBrand label exactly. The notes split the price: for tests
 * costing 24.99 plus 2.00 tax, 24.99 belongs in the amount and 2.00 in the sales tax. The number
 * of tests is a total, so two boxes of two count as 4. In removeBrand, ${label} is literal text to
 * be replaced later, and both languages need it.
 */
export const testKitReceipt = (t: Translate) => ({
  title: t('Check your receipt', 'Revise su recibo'),
  description: t(
    'This is what we read. Correct it or add what is missing.',
    'Esto es lo que leímos. Corríjalo o agregue lo que falte.',
  ),
  errorMessages: {
    attestation: t('Confirm this to go on.', 'Confírmelo para continuar.'),
    invalidCurrencyError: t('Enter an amount such as 24.99.', 'Ingrese un monto como 24.99.'),
    onlyNumbersError: t('Use numbers only.', 'Use solo números.'),
    otherBrand: t('Enter the brand.', 'Ingrese la marca.'),
    purchaseDate: t('Choose the date of purchase.', 'Elija la fecha de compra.'),
    testBrandNames: t('Choose a brand.', 'Elija una marca.'),
  },
  labels: {
    storeName: t('Store (optional)', 'Tienda (opcional)'),
    purchaseDate: t('Date of purchase', 'Fecha de compra'),
    receiptNumber: t('Receipt number (optional)', 'Número de recibo (opcional)'),
    purchaseAmount: t('Amount paid', 'Monto pagado'),
    salesTax: t('Sales tax (optional)', 'Impuesto sobre las ventas (opcional)'),
    testBrandName: t('Test brand', 'Marca de la prueba'),
    otherBrand: t('Other', 'Otra'),
    enterOtherBrand: t('Name of the brand', 'Nombre de la marca'),
    addBrand: t('Add another brand', 'Agregar otra marca'),
    removeBrand: t('Remove: ${label}', 'Quitar: ${label}'),
    numberOfTestsOptional: t('Number of tests (optional)', 'Cantidad de pruebas (opcional)'),
    attestation: t(
      'These tests are for personal use, and no one else will repay me for them.',
      'Estas pruebas son para uso personal y nadie más me las reembolsará.',
    ),
  },
  note: {
    covidNote: t('Only the tax on the tests.', 'Solo el impuesto de las pruebas.'),
    purchaseAmountNote: t('Only the tests, before tax.', 'Solo las pruebas, sin impuestos.'),
  },
  placeholder: {
    numberOfTests: t('In all boxes together', 'En total, sumando todas las cajas'),
    receiptNumber: t('As printed on the receipt', 'Tal como aparece en el recibo'),
    storeName: t('Where you bought the tests', 'Dónde compró las pruebas'),
    testBrandName: t('Choose a brand', 'Elija una marca'),
  },
  tooltip: {
    purchaseAmount: {
      title: t('Amount paid', 'Monto pagado'),
      body: t(
        'Add up the tests after any discounts, and leave out everything else on the receipt.',
        'Sume las pruebas después de los descuentos y no incluya ningún otro artículo del recibo.',
      ),
    },
    purchaseDate: {
      title: t('Date of purchase', 'Fecha de compra'),
      body: t(
        'Use the date on the receipt. For an online order, use the day you paid.',
        'Use la fecha del recibo. Si fue un pedido en línea, use el día en que pagó.',
      ),
    },
    testBrandName: {
      title: t('Test brand', 'Marca de la prueba'),
      body: t(
        'The brand is on the front of the box. If it isn’t listed, choose Other and type it in.',
        'La marca aparece en el frente de la caja. Si no está en la lista, elija Otra y escríbala.',
      ),
    },
  },
});
