import { createRequiredContext } from './createRequiredContext';
import type { MicroAppContext } from './MicroAppContext';

export const [MicroAppContextProvider, useMicroAppContext] = createRequiredContext<MicroAppContext>('MicroAppContext');

/** A handler that only some hosts and forms give. */
function useHandler<K extends keyof MicroAppContext>(name: K): NonNullable<MicroAppContext[K]> {
  const handler = useMicroAppContext()[name];
  if (!handler) throw new Error(`The host gives no ${name}`);
  return handler;
}

export const useNavigationHandler = () => useMicroAppContext().navigationHandler;
/** The host's store for this micro app. It is encrypted and outlives the session. */
export const usePersistentStorage = () => useMicroAppContext().persistentStorageAdapter;
export const useChat = () => useHandler('chatHandler');
export const useSSO = () => useHandler('ssoHandler');
export const useDocumentPicker = () => useHandler('documentPicker');
export const useImagePicker = () => useHandler('imagePicker');
export const useFileOperations = () => useHandler('fileOperations');
export const useWalletApi = () => useHandler('walletApi');
