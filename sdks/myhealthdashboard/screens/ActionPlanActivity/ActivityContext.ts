import { createContext } from 'react';

import type { ChallengeItem } from '../../services/plans/types';

/** How the content of an activity has one of its items opened. */
export const ActivityContext = createContext<{ onActivityPress: (item: ChallengeItem) => void } | undefined>(undefined);
