export interface Coordinates {
  latitude: number;
  longitude: number;
}

/** Needs the location permission. Rejects when there is no fix within the time limit. */
export type GetCurrentPosition = (timeoutMs: number) => Promise<Coordinates>;
