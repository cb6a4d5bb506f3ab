import { storage, StorageNamespace } from '@app/storage';
import type { KeyValueStorage } from '@core/host';

/** A plain store on the test's fake device, for a feature that may not import the host. */
export const fakeStorage = (): KeyValueStorage => storage(StorageNamespace.IDCard);
