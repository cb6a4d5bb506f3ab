/*
 * Turns the orders of the wire format into the app's orders: codes become flags or known statuses,
 * and names are made readable. toOrder handles one order at a time; the adapter maps it over the
 * list and then sorts.
 */
import { isOfEnumType, Pharmacy } from '@core/models';
import { AbstractAdapter } from '@core/service';

import type { PharmacyOrder } from '../types';
import { type OrderDTO, type OrdersResponse, ShipMethod, StatusReasonCode } from '../wire';
import { formatDrugName, formatName } from './names';

/**
 * Narrows a plain string to a known status code, which lets toOrder catch codes the app has no
 * entry for.
 */
const isStatusCode = isOfEnumType(Pharmacy.StatusCode);

function toOrder(order: OrderDTO): PharmacyOrder {
  const hasPaymentProblem = order.statusReasonCode === StatusReasonCode.PAYMENT_HOLD_REASON_CODE;
  // An unknown code becomes UNAVAILABLE, so later lookups by status, as in the filter's labels,
  // don't meet a stray string.
  const status = isStatusCode(order.statusCode) ? order.statusCode : Pharmacy.StatusCode.UNAVAILABLE;
  // A payment hold wins over the order's own status: with reason code '54' the status is
  // PAYMENT_HOLD whatever statusCode says, so the flag and the status agree.
  return {
    hasPaymentProblem,
    isTwoDayShipping: order.shipMethod === ShipMethod.TWO_DAY_SHIPPING,
    orderDate: order.orderDate,
    orderNumber: order.orderNumber,
    prescriptions: order.prescriptions.map(({ drugName, orderType, patientName, rxNumber }) => ({
      drugName: formatDrugName(drugName),
      isRefill: orderType === Pharmacy.OrderType.REFILL,
      patientName: formatName(patientName),
      rxNumber,
    })),
    status: hasPaymentProblem ? Pharmacy.StatusCode.PAYMENT_HOLD : status,
    trackingUrl: order.trackingUrl,
  };
}

export class CommercialOrdersAdapter extends AbstractAdapter {
  /** Newest first. */
  transformResponse({ orders }: OrdersResponse): PharmacyOrder[] {
    // Comparing b with a puts '2026-05-01' before '2026-04-30'; ISO dates written alike sort
    // correctly as text. sort works in place, but on the array that map has just made.
    return orders.map(toOrder).sort((a, b) => b.orderDate.localeCompare(a.orderDate));
  }
}
