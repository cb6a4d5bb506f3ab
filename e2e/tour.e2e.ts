/*
 * Turns each walk of the tour into a series of tests, one for each way of going through its stops:
 * reading in both languages and several widths, pressing, typing, going back, and meeting
 * failures. All of them go through `pass`, which sets the time limit, hands a new walker to the
 * given function and fails the test if findings were collected. Walks for signing in get only the
 * fault passes, and those for outages a pass of their own.
 */
import { PHONES } from '../scripts/build';
import { expect, test } from './support/test';
import { tour, wideLayouts } from './tour';
import { outages } from './tour/outages';
import { FAILURES, FaultWalk, LOST_ANSWER } from './tour/passes/faults';
import { readIn, readNarrow, readWide } from './tour/passes/inspect';
import { typeEverywhere } from './tour/passes/keyboard';
import { sitOutOutage } from './tour/passes/outage';
import { walkOnPhone } from './tour/passes/phones';
import { Presser } from './tour/passes/presses';
import { Returner } from './tour/passes/returns';
import { Walker } from './tour/passes/Walker';
import { WayFinder } from './tour/passes/ways';
import { readWritten } from './tour/passes/writings';
import { signIns } from './tour/signIns';
import type { TourWalk } from './tour/types';

/**
 * The name does more than label the test: its ending sets the time limit, so a renamed pass may
 * get too little. Playwright also refuses two tests with the same full title in a file, so names
 * must differ within a feature.
 */
function pass(walk: TourWalk, name: string, take: (walker: Walker) => Promise<void>): void {
  test(`${walk.name} ${name}`, async ({ context, sandbox }) => {
    const canStartOver = /(presses|returns|ways|keyboard|faults)$/.test(name);
    // The steps of a form are taken three times.
    const forEachStop = name === 'returns' ? 120_000 : canStartOver ? 60_000 : 15_000;
    // For a walk of nine stops, `EN` gets 90 + 9 × 15 = 225 seconds, `presses` 630 and `returns`
    // 1170.
    test.setTimeout(90_000 + walk.stops.length * forEachStop);
    const walker = new Walker(walk, context, sandbox, name);
    try {
      await take(walker);
    } finally {
      // Also when the walk breaks off, so that what was found until then is not lost.
      const findings = [...walker.findings].map((finding) => `\n  • ${finding}`).join('');
      // A soft expectation records the failure without throwing, so an error that broke off the
      // walk is still reported beside the findings.
      expect.soft(walker.findings.size, `${walk.name} ${name}:${findings}`).toBe(0);
    }
  });
}

function faultPasses(walk: TourWalk): void {
  // The lost answer joins the other failures under the name `lost`, which gives the pass `lost
  // faults`.
  for (const [name, failure] of Object.entries({ ...FAILURES, lost: LOST_ANSWER })) {
    pass(walk, `${name} faults`, (walker) => new FaultWalk(walker, failure).run());
  }
}

for (const [feature, walks] of Object.entries(tour)) {
  test.describe(feature, () => {
    for (const walk of walks) {
      pass(walk, 'EN', (walker) => readIn('EN', walker));
      pass(walk, 'ES', (walker) => readIn('ES', walker));
      pass(walk, 'narrow', readNarrow);
      // Compares by identity: the list must hold the same walk object, not a copy.
      if (wideLayouts.includes(walk)) {
        for (const width of [820, 1280]) pass(walk, `${width} wide`, (walker) => readWide(walker, width));
      }
      pass(walk, 'presses', (walker) => new Presser(walker).run());
      pass(walk, 'keyboard', typeEverywhere);
      for (const writing of ['nulls', 'forms'] as const) {
        pass(walk, writing, (walker) => readWritten(writing, walker));
      }
      // The first of the three that is neither null nor undefined decides.
      if (walk.forms ?? walk.pagedForms ?? walk.drawerForms)
        pass(walk, 'returns', (walker) => new Returner(walker).run());
      for (const system of PHONES) pass(walk, system, (walker) => walkOnPhone(system, walker));
      if (walk.member) pass(walk, 'ways', (walker) => new WayFinder(walker).run());
      faultPasses(walk);
    }
  });
}

test.describe('signIns', () => signIns.forEach(faultPasses));

test.describe('outages', () => {
  for (const [name, failure] of Object.entries(FAILURES)) {
    for (const walk of outages) pass(walk, `${name} faults`, (walker) => sitOutOutage(walker, failure));
  }
});
