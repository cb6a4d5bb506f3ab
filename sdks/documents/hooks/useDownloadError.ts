import { useState } from 'react';

export interface DownloadError {
  isShown: boolean;
  dismiss: () => void;
  show: () => void;
}

/** Whether a screen shows that one of its documents could not be opened. */
export function useDownloadError(): DownloadError {
  const [isShown, setIsShown] = useState(false);
  return { isShown, dismiss: () => setIsShown(false), show: () => setIsShown(true) };
}
