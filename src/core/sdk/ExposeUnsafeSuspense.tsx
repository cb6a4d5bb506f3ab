import { type ReactNode, Suspense, useEffect } from 'react';

import { consoleLog } from '../utils/consoleLog';

function Report({ message }: { message: string }) {
  useEffect(() => consoleLog.warn(message), [message]);
  return null;
}

/** The outermost loading boundary. Reaching it blanks the app, so it reports the screen that lacks its own. */
export function ExposeUnsafeSuspense({ message, children }: { message: string; children?: ReactNode }) {
  return <Suspense fallback={<Report message={message} />}>{children}</Suspense>;
}
