import { existsSync, mkdirSync, readFileSync, writeFileSync } from 'node:fs';

import type { TourWalk } from '../types';
import type { Route, View } from './observer';

/** Where a press led. */
export interface Reached {
  by: string;
  view: Place;
}

export type Place = Pick<View, 'dialogs' | 'routes'>;

export interface Visits {
  at: number;
  stops: Place[];
  reached: Reached[];
}

const FOLDER = '.cache/tour-visits';

const fileOf = ({ name }: TourWalk) => `${FOLDER}/${name.replace(/\W+/g, '-')}.json`;
const toPlace = ({ dialogs, routes }: Place): Place => ({ dialogs, routes });

export function readVisits(walk: TourWalk): Visits | undefined {
  return existsSync(fileOf(walk)) ? JSON.parse(readFileSync(fileOf(walk), 'utf8')) : undefined;
}

/** Keeps where a walk has been, for the check that follows a run. */
export function recordVisits(walk: TourWalk, stops: Place[], reached: Reached[] = []): void {
  const earlier = readVisits(walk);
  // Both passes of one run write here. What the app shows only once may have shown between two stops of the presses.
  const ofThisRun = earlier && earlier.at > runStartedAt() ? earlier : { stops: [], reached: [] };
  const visits: Visits = {
    at: Date.now(),
    stops: [...ofThisRun.stops, ...stops.map(toPlace)],
    reached: [...ofThisRun.reached, ...reached.map(({ by, view }) => ({ by, view: toPlace(view) }))],
  };
  mkdirSync(FOLDER, { recursive: true });
  writeFileSync(fileOf(walk), JSON.stringify(visits));
}

export const runStartedAt = () => Number(process.env.TOUR_STARTED_AT);

/** A navigator can be mounted in several places, and is known by its routes. Those of the roots differ by member. */
const idOf = ({ name, siblings }: Route, depth: number) =>
  depth === 0 ? name : `${[...siblings].sort().join()} ${name}`;

/** The screens and drawers that `seen` walks know of, and at which none of `all` walks stops. */
export function findUnvisited(seen: Visits[], all: Visits[], isWholeTour: boolean): string[] {
  const stops = all.flatMap((visits) => visits.stops);
  const visited = new Set(
    stops.flatMap(({ dialogs, routes }) => [...routes.map(idOf), ...dialogs.flatMap(({ id, label }) => [id, label])]),
  );
  // A navigator that lacks some of its routes for one member is still the same.
  const isStop = ({ name, siblings }: Route) =>
    stops.some(({ routes }) =>
      routes.some((stop) => stop.name === name && siblings.every((sibling) => stop.siblings.includes(sibling))),
    );
  const unvisited = new Map<string, string>();
  const note = (id: string, finding: string) => visited.has(id) || unvisited.has(id) || unvisited.set(id, finding);
  const pathOf = (routes: Route[]) => routes.map(({ name }) => name).join('/');

  for (const { by, view } of seen.flatMap(({ reached }) => reached)) {
    const [route, dialog] = [view.routes.at(-1), view.dialogs.at(-1)];
    if (route) note(idOf(route, view.routes.length - 1), `screen ${pathOf(view.routes)}, reached from ${by}`);
    if (dialog && dialog.id !== 'system' && !visited.has(dialog.label))
      note(dialog.id, `drawer "${dialog.label}" (${dialog.id}), reached from ${by}`);
  }
  for (const { routes } of seen.flatMap((visits) => visits.stops)) {
    for (const [depth, { siblings }] of routes.entries()) {
      // The roots belong to no feature, so only the whole tour answers for them.
      if (depth === 0 && !isWholeTour) continue;
      for (const name of siblings) {
        const route = { name, siblings };
        const id = idOf(route, depth);
        if (depth > 0 && !visited.has(id) && isStop(route)) visited.add(id);
        note(id, `screen ${pathOf([...routes.slice(0, depth), route])}`);
      }
    }
  }
  return [...unvisited.values()].sort();
}
