/*
 * Supplies the English and Spanish wording, along with the choice lists, for the form where a
 * member checks what was read from a medical bill. Field labels are built first and reused as
 * tooltip titles, so a field and its help carry the same name. Everything is then gathered under
 * one key, beside section headings and validation messages. The texts state rules, such as digit
 * counts and sums, but check nothing themselves, so the code that validates has to agree with
 * them.
 */
import type { Translate } from '@core/content';

/** A service line above this many dollars gets a note, since a misread decimal point is the likelier cause. */
export const AMOUNT_RANGE = 10_000;

/**
 * Takes the title first and the body second. Both are plain strings, so swapping them would still
 * compile and would show the help sentence as the heading.
 */
const tip = (title: string, body: string) => ({ body, title });

/**
 * The ${number} in serviceLine and deleteButton sits in ordinary quotes, so it stays in the text
 * as written until a value is put in: for the second line they should read “Service 2” and “Remove
 * service 2”. Changing the quotes to backticks would make JavaScript look for a variable called
 * number right here. Both languages must keep the placeholder spelled the same. The address fields
 * and name carry no owner in their wording, so they depend on a section heading, such as Pharmacy
 * or Supplier, to say whose they are.
 */
const labels = (t: Translate) => ({
  amount: t('Charge', 'Cargo'),
  dateOfPurchase: t('Date of purchase', 'Fecha de compra'),
  dateService: t('Date of service', 'Fecha del servicio'),
  deleteButton: t('Remove service ${number}', 'Quitar el servicio ${number}'),
  diagnosisCode: t('Diagnosis code', 'Código de diagnóstico'),
  modifier: t('Modifiers (optional)', 'Modificadores (opcional)'),
  nationalDrugCode: t('National drug code', 'Código nacional del medicamento'),
  npi: t('NPI', 'NPI'),
  numberOfSession: t('Quantity', 'Cantidad'),
  patientName: t('Patient', 'Paciente'),
  pharmacyTaxId: t('Pharmacy’s tax ID', 'ID fiscal de la farmacia'),
  procedureCode: t('Procedure code', 'Código de procedimiento'),
  rxDate: t('Date filled', 'Fecha de surtido'),
  serviceLine: t('Service ${number}', 'Servicio ${number}'),
  serviceLocation: t('Place of service', 'Lugar del servicio'),
  supplyUnit: t('Units supplied', 'Unidades suministradas'),
  taxId: t('Tax ID', 'ID fiscal'),
  totalAmount: t('Total amount', 'Monto total'),

  name: t('Name', 'Nombre'),
  address: t('Street address', 'Calle y número'),
  address2: t('Suite or unit (optional)', 'Oficina o unidad (opcional)'),
  city: t('City', 'Ciudad'),
  state: t('State', 'Estado'),
  zipCode: t('ZIP code', 'Código postal'),
});

/**
 * Tooltip keys are not the label keys, so one can’t be used to look up the other: billAmount takes
 * its title from label.amount, serviceDate from label.dateService and nationalProviderId from
 * label.npi. The three provider entries use the general name, address and taxId labels. Some
 * labels have no tooltip, among them modifier, supplyUnit and rxDate, so a form that walks through
 * the labels must cope with finding no help for a field.
 */
function tooltips(t: Translate) {
  // Built again from the same t instead of being passed in, so the titles match the labels that
  // medicalClaimTexts returns. Rewording a label changes its tooltip title too; check that the
  // body still fits under it.
  const label = labels(t);
  return {
    billAmount: tip(
      label.amount,
      t('What was charged for this one service.', 'Lo que se cobró por este servicio en particular.'),
    ),
    diganosisCode: tip(
      label.diagnosisCode,
      t(
        'A letter followed by numbers, such as J02.9. Separate several with commas.',
        'Una letra seguida de números, como J02.9. Si hay varios, sepárelos con comas.',
      ),
    ),
    nationalDrugCode: tip(
      label.nationalDrugCode,
      t('The number marked NDC on the label or the receipt.', 'El número marcado como NDC en la etiqueta o el recibo.'),
    ),
    nationalProviderId: tip(
      label.npi,
      t(
        'The provider’s ten-digit National Provider Identifier.',
        'El identificador nacional del proveedor, de diez dígitos.',
      ),
    ),
    numberOfSession: tip(
      label.numberOfSession,
      t(
        'How many visits or items this charge is for; usually 1.',
        'Cuántas consultas o artículos abarca este cargo; por lo general, 1.',
      ),
    ),
    patientName: tip(
      label.patientName,
      t('To claim for someone else, start a new claim.', 'Si es para otra persona, inicie una reclamación nueva.'),
    ),
    procedureCode: tip(
      label.procedureCode,
      t('Five characters, often marked CPT or HCPCS.', 'Cinco caracteres, a menudo marcados como CPT o HCPCS.'),
    ),
    providerAddress: tip(
      label.address,
      t('Where the care was given; not a P.O. box.', 'El lugar donde se prestó la atención; no un apartado postal.'),
    ),
    providerName: tip(
      label.name,
      t('The doctor or practice that billed you.', 'El médico o consultorio que le facturó.'),
    ),
    providerTaxId: tip(
      label.taxId,
      t('Nine digits, sometimes marked TIN or EIN.', 'Nueve dígitos, a veces marcados como TIN o EIN.'),
    ),
    serviceDate: tip(
      label.dateService,
      t(
        'The day the care was given, not the day of the bill or of your payment.',
        'El día en que se prestó la atención, no el de la factura ni el del pago.',
      ),
    ),
    serviceLocation: tip(
      label.serviceLocation,
      t(
        'Bills often show it as a two-digit code marked POS.',
        'Las facturas suelen indicarlo con un código de dos dígitos marcado como POS.',
      ),
    ),
    totalAmount: tip(
      label.totalAmount,
      t('The sum of the services listed below.', 'La suma de los servicios que aparecen abajo.'),
    ),
  };
}

/**
 * Option labels are translated but their values are not, so stored answers don’t depend on the
 * language. Place codes are strings because '01' as a number would become 1. The list is not in
 * numeric order, so sorting it by value would change what members see first. The value 'other' is
 * no place code: it stands apart from the list, and otherServiceLocationCode asks for the two
 * digits instead. Code checks have separate messages for unknown, expired and could not be
 * checked. By the total message, services of 45.50 and 20.00 need a total of 65.50.
 */
export const medicalClaimTexts = (t: Translate) => ({
  onlineClaimsSubmissionMedicalClaimInfo: {
    title: t('Check what we read', 'Revise lo que leímos'),
    description: t(
      'Compare it with your bill, and correct anything that differs.',
      'Compárelo con su factura y corrija lo que sea distinto.',
    ),
    labels: labels(t),
    tooltip: tooltips(t),
    sections: {
      lab: t('Laboratory', 'Laboratorio'),
      pharmacy: t('Pharmacy', 'Farmacia'),
      prescriber: t('Prescriber', 'Médico que lo indicó'),
      provider: t('Provider', 'Proveedor'),
      retailAddress: t('Store’s address', 'Dirección de la tienda'),
      servicingProvider: t('Who treated you (optional)', 'Quién le atendió (opcional)'),
      shippingAddress: t('Shipping address', 'Dirección de envío'),
      supplier: t('Supplier', 'Proveedor del equipo'),
    },
    validationErrors: {
      amount: t('Enter an amount above $0, such as 45.50.', 'Ingrese un monto mayor que $0, como 45.50.'),
      apiError: t('We couldn’t check this code.', 'No pudimos verificar este código.'),
      expiredDiagnosisCode: t(
        'This diagnosis code is no longer in use. Ask your provider for the current one.',
        'Este código de diagnóstico ya no se usa. Pida el vigente a su proveedor.',
      ),
      expiredProcedureCode: t(
        'This procedure code is no longer in use. Ask your provider for the current one.',
        'Este código de procedimiento ya no se usa. Pida el vigente a su proveedor.',
      ),
      invalidDiagnosisCode: t('We don’t know this diagnosis code.', 'No reconocemos este código de diagnóstico.'),
      invalidProcedureCode: t('We don’t know this procedure code.', 'No reconocemos este código de procedimiento.'),
      modifier: t(
        'Enter two-character codes, separated by commas.',
        'Ingrese códigos de dos caracteres separados por comas.',
      ),
      npi: t('An NPI has ten digits.', 'El NPI tiene diez dígitos.'),
      number: t('Enter a whole number above 0.', 'Ingrese un número entero mayor que 0.'),
      procedureCode: t('A procedure code has five characters.', 'El código de procedimiento tiene cinco caracteres.'),
      purchaseOrRental: t('Tell us whether you bought or rented it.', 'Indique si lo compró o lo alquiló.'),
      retryValidateDiagnosisCode: t('Check the diagnosis code again', 'Volver a verificar el código de diagnóstico'),
      retryValidateProcedureCode: t('Check the procedure code again', 'Volver a verificar el código de procedimiento'),
      serviceLocation: t('Tell us where this service was given.', 'Indique dónde se prestó este servicio.'),
      taxId: t('A tax ID has nine digits.', 'El ID fiscal tiene nueve dígitos.'),
      total: t('The total must equal the sum of the services.', 'El total debe ser igual a la suma de los servicios.'),
      zipCode: t('A ZIP code has five digits.', 'El código postal tiene cinco dígitos.'),
    },
    accessibilityLabels: { editServiceLocation: t('Edit the place of service', 'Editar el lugar del servicio') },
    purchaseOrRental: {
      name: t('Did you buy or rent it?', '¿Lo compró o lo alquiló?'),
      options: [
        { label: t('I bought it', 'Lo compré'), value: 'NU' },
        { label: t('I rented it', 'Lo alquilé'), value: 'RR' },
      ],
    },
    serviceLocationItemsList: [
      { label: t('Doctor’s office', 'Consultorio médico'), value: '11' },
      { label: t('Home', 'En casa'), value: '12' },
      { label: t('Phone or video visit', 'Consulta por teléfono o video'), value: '10' },
      { label: t('Urgent care center', 'Centro de atención de urgencia'), value: '20' },
      { label: t('Hospital, outpatient', 'Hospital, sin internación'), value: '22' },
      { label: t('Hospital, inpatient', 'Hospital, con internación'), value: '21' },
      { label: t('Emergency room', 'Sala de emergencias'), value: '23' },
      { label: t('Laboratory', 'Laboratorio'), value: '81' },
      { label: t('Pharmacy', 'Farmacia'), value: '01' },
    ],
    cancel: t('Cancel', 'Cancelar'),
    edit: t('Edit', 'Editar'),
    futureDateError: t('This date is in the future. Please check it.', 'Esta fecha es futura. Revísela.'),
    otherServiceLocation: { label: t('Another place', 'Otro lugar'), value: 'other' },
    otherServiceLocationCode: t('Two-digit place of service code', 'Código de lugar de dos dígitos'),
    save: t('Save', 'Guardar'),
    selectServiceLocation: t('Choose the place of service', 'Elija el lugar del servicio'),
    selectState: t('Choose a state', 'Elija un estado'),
    serviceDateError: t(
      'This service is dated in the future. Please check it.',
      'Este servicio tiene una fecha futura. Revísela.',
    ),
    totalAmountInfo: t(
      'This is a large amount. Please check it against your bill.',
      'Es un monto alto. Compárelo con su factura.',
    ),
  },
});
