/*
 * Turns an amount into text by reward type: POINTS fills the editors' template, and any other
 * type, undefined included, gets a dollar sign.
 */
import { useContent } from '../../core/hooks';
import { fillPlaces } from '../fillPlaces';
import { POINTS } from '../types';

/** "$25" or, in a points program, "25 points". */
export function useAmountText(rewardType?: string): (amount: number | string) => string {
  const { activityPoints } = useContent().rewards.collectRewardsPoints;
  return (amount) => (rewardType === POINTS ? fillPlaces(activityPoints, { '{points}': amount }) : `$${amount}`);
}
