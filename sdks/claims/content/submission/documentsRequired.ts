/*
 * Supplies the wording that tells members which documents a claim needs, and the texts of the
 * screen that asks about the bill or receipt. The document lists are built through `items`, which
 * gives them one common element type, `RequiredItem`, whichever optional parts an entry fills in.
 * Medical and test kit texts sit side by side, but the test kit side is smaller. Care abroad has
 * its own list, with two alternative footers: one points to a website, the other to claims by
 * mail.
 */
import type { Translate } from '@core/content';

/**
 * One entry in a list of documents. Its optional parts are left out when there is nothing to add,
 * so a reader of the list must handle `undefined`.
 */
export interface RequiredItem {
  /**
   * Used by the entries for special cases, such as the doctor's name and NPI under lab work.
   */
  description?: string;
  title: string;
  /**
   * Explains a term the member may not know, as for the tax ID or the diagnosis and procedure
   * codes.
   */
  tooltipBody?: string;
}

/**
 * Returns its arguments as an array in the order given, and exists for the type. A plain array
 * whose entries have only a `title` would be inferred without `tooltipBody` or `description`, and
 * reading either would not compile. It also makes the compiler reject a misspelled key in an
 * entry. A single argument still gives a list, as for the online orders entry, which becomes an
 * array of length one.
 */
const items = (...list: RequiredItem[]) => list;

/**
 * In the medical bill texts, `providerName` and `taxID` are the messages asking for a value, while
 * the field labels are `providerNameLabel` and `infoTaxID`; mixing them up would show an error as
 * a label. The test kit side has no such messages, and its store name is marked optional. It also
 * has no `categoryTitle` or `categoryHeader` above its special cases, so code shared by both kinds
 * must allow for their absence.
 */
export const documentsRequiredTexts = (t: Translate) => ({
  onlineClaimDocumentVerification: {
    title: t('Before you start', 'Antes de comenzar'),
    emailList: t('Email me this list', 'Enviarme esta lista por correo electrónico'),
    internationalTitle: t('Did you get care abroad?', '¿Recibió atención en el extranjero?'),
    internationalLink: t('See how to claim it', 'Ver cómo reclamarla'),
  },
  onlineClaimViewDocumentRequired: {
    medical: {
      viewDocumentRequiredDrawerTitle: t('Documents for a medical claim', 'Documentos para una reclamación médica'),
      description: items(
        { title: t('Patient’s name and date of birth', 'Nombre y fecha de nacimiento del paciente') },
        { title: t('Provider’s name and address', 'Nombre y dirección del proveedor') },
        {
          title: t('Provider’s tax ID', 'ID fiscal del proveedor'),
          tooltipBody: t(
            'A nine-digit number, sometimes marked TIN or EIN. The provider’s office can give it to you.',
            'Un número de nueve dígitos, a veces marcado como TIN o EIN. Puede pedirlo en el consultorio.',
          ),
        },
        { title: t('Date and charge of each service', 'Fecha y cargo de cada servicio') },
        {
          title: t('Diagnosis and procedure codes', 'Códigos de diagnóstico y procedimiento'),
          tooltipBody: t(
            'They say why you needed care (such as J02.9) and what was done (such as 99213).',
            'Indican por qué necesitó atención (como J02.9) y qué se hizo (como 99213).',
          ),
        },
      ),
      categoryTitle: t('Some claims need more', 'Algunas reclamaciones requieren más'),
      categoryHeader: t('Check whether one of these applies to you.', 'Vea si alguno de estos casos es el suyo.'),
      categoryDescription: items(
        {
          title: t('Lab work and equipment', 'Análisis y equipo médico'),
          description: t(
            'The name and NPI of the doctor who ordered it.',
            'El nombre y el NPI del médico que lo indicó.',
          ),
        },
        {
          title: t('Specialty drugs', 'Medicamentos especializados'),
          description: t('The national drug code and the supply.', 'El código nacional del medicamento y la cantidad.'),
        },
      ),
    },
    testKit: {
      viewDocumentRequiredDrawerTitle: t('Documents for a test kit claim', 'Documentos para un kit de prueba'),
      description: items(
        { title: t('Store name and date of purchase', 'Nombre de la tienda y fecha de compra') },
        { title: t('Brand and number of tests', 'Marca y cantidad de pruebas') },
        { title: t('Price and sales tax', 'Precio e impuesto sobre las ventas') },
      ),
      categoryDescription: items({
        title: t('Online orders', 'Pedidos en línea'),
        description: t(
          'The order confirmation, showing what you paid.',
          'La confirmación del pedido, con lo que pagó.',
        ),
      }),
    },
    closeButton: t('Close', 'Cerrar'),
    internationalClaimDescription: items(
      { title: t('The country and the currency', 'El país y la moneda') },
      { title: t('Proof that you paid', 'Un comprobante de pago') },
    ),
    internationalClaimFooter: t(
      'Claims for care abroad are submitted on our global care website.',
      'Las reclamaciones por atención en el extranjero se presentan en nuestro sitio de atención global.',
    ),
    internationalClaimFooterNonKvrs: t(
      'Claims for care abroad are sent by mail, with the medical claim form.',
      'Las reclamaciones por atención en el extranjero se envían por correo postal, con el formulario de reclamación médica.',
    ),
    internationalClaimHeader: t('Besides the bill, you’ll need:', 'Además de la factura, necesitará:'),
    internationalClaimTitle: t('Care abroad', 'Atención en el extranjero'),
    subtitle: t('Your bill or receipt must show', 'Su factura o recibo debe mostrar'),
  },
  onlineClaimsSubmittingBill: {
    medical: {
      title: t('About your bill', 'Sobre su factura'),
      billItem: t('I have an itemized bill for this care.', 'Tengo una factura detallada de esta atención.'),
      incorrectProviderName: t(
        'Use letters and numbers only, without periods or accents.',
        'Use solo letras y números, sin puntos, acentos ni ñ.',
      ),
      infoTaxID: t('Provider’s tax ID', 'ID fiscal del proveedor'),
      itemizedBillsTitle: t('Example of an itemized bill', 'Ejemplo de factura detallada'),
      providerName: t('Enter the provider’s name.', 'Ingrese el nombre del proveedor.'),
      providerNameLabel: t('Provider’s name', 'Nombre del proveedor'),
      seeExample: t('See an example', 'Ver un ejemplo'),
      taxID: t('Enter the nine digits of the tax ID.', 'Ingrese los nueve dígitos del ID fiscal.'),
      taxIDTooltip: t(
        'It is on the bill, sometimes marked TIN or EIN. The provider’s office can also give it to you.',
        'Aparece en la factura, a veces como TIN o EIN. También puede pedirlo en el consultorio.',
      ),
    },
    testKit: {
      title: t('About your receipt', 'Sobre su recibo'),
      billItem: t('I have the store’s receipt for this kit.', 'Tengo el recibo de la tienda por este kit.'),
      itemizedBillsTitle: t('Example of a receipt', 'Ejemplo de recibo'),
      providerNameLabel: t('Store name (optional)', 'Nombre de la tienda (opcional)'),
    },
  },
});
