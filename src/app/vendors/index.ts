import type { BusinessContext } from '../business/BusinessContext';
import { useApptentive } from './useApptentive';
import { useAttribution } from './useAttribution';
import { useMedalliaInitialize } from './useMedalliaInitialize';
import { useQuantumMetrics } from './useQuantumMetrics';

/** Starts the outside vendors and keeps them informed. The app root runs it for the life of the app. */
export function useVendors(businessContext: BusinessContext): void {
  useAttribution(businessContext);
  useMedalliaInitialize(businessContext);
  useApptentive(businessContext);
  useQuantumMetrics(businessContext);
}
