/** Tells whether ID cards are saved on this phone. Only the ID-card micro app can read its store. */
type HasOfflineIdCards = () => Promise<boolean>;

let callback: HasOfflineIdCards | undefined;
let wait: PromiseWithResolvers<HasOfflineIdCards> | undefined;

/** Called by each mount of the ID card. */
export function setIdCardCallback(latest: HasOfflineIdCards): void {
  callback = latest;
  wait?.resolve(latest);
  wait = undefined;
}

/** Pending until the ID card has been mounted, so whoever waits sets a time limit. */
export function waitForIdCardCallback(): Promise<HasOfflineIdCards> {
  if (callback) return Promise.resolve(callback);
  wait ??= Promise.withResolvers();
  return wait.promise;
}
