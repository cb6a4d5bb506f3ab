/*
 * Renders PharmacySSOWrapper for a signed-in member.
 */
import { PharmacySSOWrapper } from '../../browser';
import { useSignedInContext } from '../useSignedInContext';

export function PharmacyWrapper() {
  // Called for its requirement alone; the context it returns is not needed.
  useSignedInContext('Pharmacy SDK requires logged in member');
  return <PharmacySSOWrapper />;
}
