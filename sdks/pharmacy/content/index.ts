/*
 * Holds the pharmacy feature's wording in English and Spanish, grouped by where it is shown: the
 * landing screen, the pharmacy menu, the order list and the order status tags. Components read a
 * group from the context's `content` and pick texts by key, so the keys act as an interface: the
 * landing links store a key and look the wording up when they render. Some texts are templates
 * whose placeholders are filled in later, and the menu group pairs its labels with destinations.
 * The type exported at the end is taken from the English side, which ties those key lookups to the
 * wording defined here.
 */
import { inBothLanguages } from '@core/content';
import { AppUrl } from '@core/models';

import { Screen } from '../contract';

/**
 * `t` takes the English text first and the Spanish second. Placeholders such as `${orderNumber}`
 * sit in plain quotes on purpose: backticks would make JavaScript evaluate them here, where no
 * such variable exists. `OrderCard` hands the values to `formatLabel` by name, so a placeholder
 * must be spelled the same in both languages. `fulfilledBy` and `refills` end in a colon because
 * `PrescriptionData` appends a space and the value, as in "Refills left: 2". The order status,
 * payment history and refill labels appear both on the landing screen and in the menu, so a
 * rewording has to be made twice.
 */
export const defaultContent = inBothLanguages((t) => ({
  pharmacyLanding: {
    pharmacy: t('Pharmacy', 'Farmacia'),
    pharmacyMenu: t('Pharmacy Menu', 'Menú de farmacia'),
    orderStatus: t('Order Status', 'Estado del pedido'),
    hipaaDisclaimer: t(
      'To protect your family’s privacy, some prescriptions of other members may not be shown.',
      'Para proteger la privacidad de su familia, es posible que no se muestren algunas recetas de otros miembros.',
    ),

    pharmacyAction: t('Your pharmacy actions', 'Sus gestiones de farmacia'),
    yourPrescription: t('Review your prescriptions', 'Revise sus recetas'),
    scheduledCall: t('Schedule a call with a pharmacist', 'Programe una llamada con la farmacia'),
    manageButton: t('Refill or renew', 'Resurtir o renovar'),

    subHeader: t('Manage Prescriptions', 'Administrar recetas'),
    autoRefill: t('Automatic refills', 'Resurtidos automáticos'),
    reviewMedications: t('Choose the medicines we refill for you', 'Elija los medicamentos que le resurtimos'),
    findPharmacy: t('Find a pharmacy', 'Buscar una farmacia'),
    locatePharmacy: t('See network pharmacies near you', 'Vea las farmacias de la red cerca de usted'),
    medication: t('Covered medicines', 'Medicamentos cubiertos'),
    searchYourPlan: t('See what your plan covers and what you pay', 'Vea qué cubre su plan y cuánto paga'),
    medicationReminder: t('Refill reminders', 'Recordatorios de resurtido'),
    medReminder: t('Choose how we remind you', 'Elija cómo recibir sus recordatorios'),

    expressCheckout: t('Express Checkout', 'Compra rápida'),
    fulfilledBy: t('Filled by:', 'Surtido por:'),
    refills: t('Refills left:', 'Resurtidos restantes:'),
    prescriptionDetails: t('Prescription details', 'Detalles de la receta'),
    noPrescriptions: t('You have no prescriptions to refill.', 'No tiene recetas para resurtir.'),
    reviewOrder: t('Review order', 'Revisar pedido'),

    makePayment: t('Make a Payment', 'Hacer un pago'),
    pharmacyAccount: t('Pharmacy account', 'Cuenta de farmacia'),
    specialityAccount: t('Specialty account', 'Cuenta de especialidad'),
    paymentHistory: t('Payment history', 'Historial de pagos'),

    morePharmacy: t('More Pharmacy Services', 'Más servicios de farmacia'),
    authorization: t('Prior authorizations', 'Autorizaciones previas'),
    authorizationRequest: t('Follow your requests', 'Siga sus solicitudes'),
    submitForm: t('Forms', 'Formularios'),
    formInfo: t('Find the form you need', 'Encuentre el formulario que necesita'),
    question: t('Questions?', '¿Tiene preguntas?'),
    contactTeam: t('Contact our team', 'Comuníquese con nuestro equipo'),

    orderSearch: t('Medicine or order number', 'Medicamento o número de pedido'),
    placedOrders: t('Orders placed: ${orderCount}', 'Pedidos realizados: ${orderCount}'),
    filterSort: t('Filter & sort', 'Filtrar y ordenar'),
    missingOrder: t('Missing an order?', '¿Falta algún pedido?'),
  },
  /** A `path` is a screen of this feature or an `AppUrl`. */
  pharmacyLandingMenu: [
    {
      title: t('Orders', 'Pedidos'),
      data: [
        { label: t('Order Status', 'Estado del pedido'), path: Screen.ORDER_STATUS },
        { label: t('Payment history', 'Historial de pagos'), path: AppUrl.PHARMACY_PAYMENT_HISTORY },
      ],
    },
    {
      title: t('Prescriptions', 'Recetas'),
      data: [
        { label: t('Refill or renew', 'Resurtir o renovar'), path: AppUrl.REFILL_RENEW },
        { label: t('Price a medicine', 'Consultar el precio de un medicamento'), path: AppUrl.PRICE_A_MEDICATION },
      ],
    },
  ],
  orders: {
    allStatuses: t('All', 'Todos'),
    done: t('Done', 'Listo'),
    newestFirst: t('Newest first', 'Más recientes primero'),
    noMatches: t('No orders match', 'Ningún pedido coincide'),
    noOrders: t('You have no orders yet', 'Aún no tiene pedidos'),
    oldestFirst: t('Oldest first', 'Más antiguos primero'),
    orderNumber: t('Order ${orderNumber}', 'Pedido ${orderNumber}'),
    paymentHold: t(
      'There was a problem with your payment for this medication.',
      'Hubo un problema con el pago de este medicamento.',
    ),
    prescription: t('${patientName} · Rx ${rxNumber}', '${patientName} · Receta ${rxNumber}'),
    refill: t('Refill', 'Resurtido'),
    sortBy: t('Sort by', 'Ordenar por'),
    status: t('Status', 'Estado'),
    trackShipment: t('Track shipment', 'Rastrear envío'),
    twoDayShipping: t('Two-day shipping', 'Envío en dos días'),
  },
  statusDescription: {
    CANCELED: t('Canceled', 'Cancelado'),
    FUTURE_FILL: t('Future Fill', 'Surtido programado'),
    IN_PROGRESS: t('In Process', 'En proceso'),
    MOVED: t('Moved', 'Transferido'),
    PAYMENT_HOLD: t('Payment Hold', 'Retenido por pago'),
    PICKED: t('Picked Up', 'Recogido'),
    READY_TO_PICK: t('Ready to Pick-Up', 'Listo para recoger'),
    SHIPPED: t('Shipped', 'Enviado'),
    UNAVAILABLE: t('Unavailable', 'No disponible'),
    VOIDED: t('Voided', 'Anulado'),
  },
}));

/**
 * Derived from the English content, so a new text needs no separate type entry. The landing links
 * use `keyof` on its `pharmacyLanding` group, which turns a renamed or removed key into a compile
 * error there. The keys of `statusDescription` must likewise cover the statuses `OrderCard` looks
 * up.
 */
export type PharmacyContent = typeof defaultContent.EN;
