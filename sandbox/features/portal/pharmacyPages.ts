/*
 * Builds the portal's pharmacy pages from the pharmacy claims of the person being viewed. Each
 * page is a function that takes the visitor and a `say` for the wording in English or Spanish, and
 * returns a title and a body. The pages about medicines start from medicinesOf, which cuts the
 * claims down to one per medicine; medicineCards then draws them, with a callback from the page
 * that supplies the last text of each card. Nothing is stored here, so a page reflects the claims
 * as they are when it is built. The map at the end decides which function answers for which page.
 */
import { html } from 'hono/html';

import { formatCurrency, formatDate, formatPhoneNumber } from '@core/format';
import { AppUrl, Claims } from '@core/models';

import { claimsOnPlan, type DemoClaim, serviceDate, totalOf } from '../claims/claimRecords';
import { directoryFor } from '../providerFinder/directory/directory';
import { card, cardsNearby, type Markup, type PortalPage, type Visitor, withLinks } from './cards';
import type { Say } from './language';

/** The medicines that are taken for a while only. */
const SHORT_COURSE = /^Amoxi/;

/** The medicines that someone has had lately, the latest first and each once. */
function medicinesOf({ account, person }: Visitor) {
  // The plan's claims cover the whole account, so the person has to be matched too. The filter
  // also makes a new array, which leaves the list from claimsOnPlan in its own order when sort
  // runs.
  const fills = claimsOnPlan(account)
    .filter(({ kind, patient }) => kind === Claims.ClaimTypeCode.PHARMACY && patient.mbrUid === person.mbrUid)
    .sort((a, b) => a.daysAgo - b.daysAgo);
  // A Map keeps the last value set for a key. Going from the oldest fill to the newest therefore
  // leaves the newest claim for each code: with fills 100 and 10 days ago, the one from 10 days
  // ago stays.
  return [...new Map(fills.toReversed().map((claim) => [claim.lines[0]?.code, claim])).values()].toReversed();
}

/**
 * With no medicines the result is one paragraph and describe never runs, so callbacks can count on
 * having a claim.
 */
function medicineCards(visitor: Visitor, say: Say, describe: (claim: DemoClaim) => string): Markup | Markup[] {
  const medicines = medicinesOf(visitor);
  if (medicines.length === 0) return html`<p>${say('You have no prescriptions yet.', 'Aún no tiene recetas.')}</p>`;
  return medicines.map((claim) => {
    const [line] = claim.lines;
    return card(line ? say(...line.text) : '', claim.provider[0], describe(claim));
  });
}

/**
 * Takes `say` first and the claim second, so that the inner function fits the describe parameter
 * of medicineCards.
 */
const supplyLeft =
  (say: Say) =>
  (claim: DemoClaim): string => {
    const { daysAgo, lines } = claim;
    // The pattern is tested on the first wording of each line, whichever language is shown. One
    // matching line is enough to give the whole claim a fill date instead of a countdown.
    if (lines.some(({ text: [name] }) => SHORT_COURSE.test(name)))
      return say(`Filled on ${formatDate(serviceDate(claim))}`, `Surtida el ${formatDate(serviceDate(claim))}`);
    // A 30-day fill from 12 days ago leaves 18 days. On day 30 the result is 0, which counts as
    // ready to refill, as does a claim without a fill, since its supply is taken as 0 days.
    const left = (lines[0]?.fill?.days ?? 0) - daysAgo;
    return left > 0 ? say(`${left} days left`, `Le quedan ${left} días`) : say('Ready to refill', 'Lista para reponer');
  };

const pharmacy = (visitor: Visitor, say: Say): PortalPage => ({
  title: say('Pharmacy', 'Farmacia'),
  body: html`<h2>${say('Your prescriptions', 'Sus recetas')}</h2>
    ${medicineCards(visitor, say, supplyLeft(say))}
    <button data-action="${AppUrl.FIND_PHARMACY}">${say('Find a pharmacy', 'Buscar una farmacia')}</button>`,
});

/** The specialty pharmacy takes its orders through the plan. */
function phoneOf({ account }: Visitor, { provider: [name] }: DemoClaim): string {
  // The claim holds only the pharmacy's name, so the directory is searched for exactly that name.
  // A name that is not listed there gets the plan's number below.
  const pharmacy = [...directoryFor(account).values()].find((provider) => provider.name === name);
  return pharmacy ? formatPhoneNumber(pharmacy.offices[0].phone) : '1-800-555-0100';
}

const refills = (visitor: Visitor, say: Say): PortalPage => ({
  title: say('Refill and renew', 'Resurtir y renovar'),
  body: html`<p>
      ${say(
        'Your pharmacy fills these again when you call or stop by.',
        'Su farmacia se los vuelve a surtir cuando usted llama o pasa por allí.',
      )}
    </p>
    ${medicineCards(visitor, say, (claim) => {
      const phone = phoneOf(visitor, claim);
      return `${supplyLeft(say)(claim)}. ${say(`Call ${phone}`, `Llame al ${phone}`)}`;
    })}`,
});

const automaticRefills = (visitor: Visitor, say: Say): PortalPage => ({
  title: say('Automatic refills', 'Resurtidos automáticos'),
  body: html`<p>
      ${withLinks(
        say(
          'To have a medicine sent before it runs out, call 1-800-555-0100.',
          'Para que le enviemos un medicamento antes de que se acabe, llame al 1-800-555-0100.',
        ),
      )}
    </p>
    ${medicineCards(visitor, say, () => say('Automatic refills are off', 'Sin resurtidos automáticos'))}`,
});

/**
 * totalOf works on a list, so the single claim is wrapped in one. The amount is the member's
 * share, not the whole price.
 */
const amountPaid = (claim: DemoClaim) => formatCurrency(totalOf([claim]).mbrResponsibilityAmt);

const prices = (visitor: Visitor, say: Say): PortalPage => ({
  title: say('Price a medication', 'Precio de un medicamento'),
  body: html`<h2>${say('What you paid last', 'Lo que pagó la última vez')}</h2>
    ${medicineCards(visitor, say, amountPaid)}`,
});

const payments = (visitor: Visitor, say: Say): PortalPage => ({
  title: say('Payment history', 'Historial de pagos'),
  body: html`${medicineCards(visitor, say, (claim) => `${formatDate(serviceDate(claim))} · ${amountPaid(claim)}`)}`,
});

/** The specialty pharmacy sends its medicines; the others are picked up. */
function orders(visitor: Visitor, say: Say): PortalPage {
  // The match is on capital letters in the provider's name. As the list comes from medicinesOf, a
  // medicine sent several times shows its latest delivery only.
  const sent = medicinesOf(visitor).filter(({ provider: [name] }) => name.includes('SPECIALTY'));
  return {
    title: say('Order status', 'Estado del pedido'),
    body: html`${
      sent.length === 0
        ? html`<p>${say('You have no orders.', 'No tiene pedidos.')}</p>`
        : sent.map((claim) =>
            card(
              claim.lines.map(({ text }) => say(...text)).join(', '),
              claim.provider[0],
              say(`Delivered on ${formatDate(serviceDate(claim))}`, `Entregado el ${formatDate(serviceDate(claim))}`),
            ),
          )
    }`,
  };
}

const pharmacies = (visitor: Visitor, say: Say): PortalPage => ({
  title: say('Find a pharmacy', 'Buscar una farmacia'),
  body: html`<h2>${say('Pharmacies near you', 'Farmacias cerca de usted')}</h2>
    ${cardsNearby(visitor.account, say, (kind) => kind === 'pharmacy')}`,
});

/**
 * Some functions serve several keys: payments, pharmacy and orders have two each, so a change to
 * one of them shows on both of its pages.
 */
export const pharmacyPages = {
  'automatic-refill-renew': automaticRefills,
  'eob-medicare-pharmacy': payments,
  'find-pharmacy': pharmacies,
  pharmacy,
  'pharmacy-payment-history': payments,
  'prescription-order-status': orders,
  prescriptions: pharmacy,
  'price-a-medication': prices,
  'refill-renew': refills,
  'review-order': orders,
};
