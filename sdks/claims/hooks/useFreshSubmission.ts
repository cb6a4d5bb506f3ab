/*
 * Treats every screen except the landing as a step for useFreshStart.
 */
import { useFreshStart } from '@core/navigation';

import { Screen } from '../contract';

const isStep = (name: string) => name !== Screen.LANDING;

export const useFreshSubmission = () => useFreshStart(isStep);
