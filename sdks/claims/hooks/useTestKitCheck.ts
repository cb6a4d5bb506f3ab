import { useClaimsContextOnly } from '../ClaimsContext';

export function useIsTestKitFlow(): boolean {
  return useClaimsContextOnly().state.onlineClaimFormValues.testKitFlow === true;
}

/** In a test-kit claim the test-kit texts are laid over the medical ones. */
export function useTestKitCheck<T extends object>(content: T, testKitContent: Partial<NoInfer<T>>) {
  const isTestKitFlow = useIsTestKitFlow();
  const updatedContent: T = isTestKitFlow ? { ...content, ...testKitContent } : content;
  return { isTestKitFlow, updatedContent };
}
