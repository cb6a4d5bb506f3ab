/*
 * Builds the page that lists who can still register, with the details that have to be typed in.
 * Each request asks for unregistered people once per line of business and for relatives who can be
 * added to a household, turns every entry into a card and puts the cards into the page frame.
 * Nothing is kept between requests, so the lists follow what those lookups return at that moment.
 */
import type { Context } from 'hono';
import { html } from 'hono/html';
import { DateTime } from 'luxon';

import { Business } from '@core/models';

import { fullName, type Person } from '../../../members';
import { newcomers, type Newcomer } from '../../../members/newcomers';
import { page } from '../../../web/page';
import { addableRelatives } from '../households';
import { unregisteredPeople } from '../lookup';
import { activationCodeOf, EXPIRED, invitationOf, otherIdOf } from './members';

/**
 * An ISO date without a zone is read as local midnight and printed in the same zone, so the day
 * can't shift: 1990-04-02 becomes 04/02/1990.
 */
const birthday = ({ dateOfBirth }: Person) => DateTime.fromISO(dateOfBirth).toFormat('MM/dd/yyyy');

/**
 * `includes` compares by reference, so a copy of a newcomer would get the text about a demo
 * member's plan instead of their story.
 */
function card(person: Newcomer) {
  const isCommercial = person.business === Business.COMMERCIAL;
  return html`<div class="card">
    <strong>${fullName(person)}</strong>
    <span class="quiet">${newcomers.includes(person) ? person.story.en : 'On a demo member’s plan'}</span>
    Born ${birthday(person)}<br />
    Member ID ${person.hcid}<br />
    ${isCommercial ? 'Employee or student ID' : 'State ID'} ${otherIdOf(person)}<br />
    Phone ${person.phone}
    ${isCommercial && html`<br />Activation code ${activationCodeOf(person)}<br /><a href="/register?token=${invitationOf(person)}">Invitation link</a>`}
  </div>`;
}

/**
 * The parameter type is derived from `addableRelatives`, so a change in what that returns shows up
 * here at compile time.
 */
const relativeCard = ({ head, person }: ReturnType<typeof addableRelatives>[number]) =>
  html`<div class="card">
    <strong>${fullName(person)}</strong>
    <span class="quiet">Can be added to the family accounts of ${fullName(head)}</span>
    Born ${birthday(person)}<br />
    Member ID ${person.hcid}
  </div>`;

export function peoplePage(c: Context) {
  const body = html`<p>
      Press “Register” in the app and type one person’s details. Their code arrives on
      <a href="/web/codes">this page</a>. The activation code ${EXPIRED} is out of date, and a child on a commercial
      plan is refused.
    </p>
    <h2>Employer, individual or Medicare</h2>
    ${unregisteredPeople(Business.COMMERCIAL).map(card)}
    <h2>Medicaid</h2>
    ${unregisteredPeople(Business.TOLVA).map(card)}
    <h2>Relatives to add to a household</h2>
    ${addableRelatives().map(relativeCard)}`;
  return c.html(page('People who can register', body));
}
