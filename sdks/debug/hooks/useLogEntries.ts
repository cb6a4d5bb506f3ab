import { useState } from 'react';

import { useDebugContextOnly } from '../DebugContext';

/** The log as it was when the screen opened, newest first. */
export function useLogEntries() {
  const { deleteLogs, getPersistedLogs } = useDebugContextOnly();
  const [entries, setEntries] = useState(() => getPersistedLogs().reverse());

  function onDeletePress() {
    deleteLogs();
    setEntries([]);
  }

  return { entries, onDeletePress };
}
