let offsetFromDevice = 0;

export function setServerTime(value: string | number | null | undefined): void {
  if (!value) return;
  const serverTime = new Date(value).getTime();
  if (!Number.isNaN(serverTime)) offsetFromDevice = serverTime - Date.now();
}

/** The time at the back end, which decides deadlines and opening hours whatever the phone's clock says. */
export function getServerTime(): Date {
  return new Date(Date.now() + offsetFromDevice);
}
