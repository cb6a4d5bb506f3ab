import { useState } from 'react';

import { CommonModalEvent, eventBus } from '../events';
import { watchMember } from '../lifecycle';
import { useIsMounted } from './effects';

/** Tells what became of a write, in a popup, to whoever has left the screen that would have shown it. */
export function useLateNotice(): (notice: { message: string; title: string }) => void {
  const isMounted = useIsMounted();
  const [hasMemberLeft] = useState(watchMember);
  return (notice) => {
    if (!isMounted.current && !hasMemberLeft()) eventBus.emit(CommonModalEvent.SHOW, notice);
  };
}
