export { decrypt, encrypt } from './cipher';
export { createEncryptionKey, type EncryptionKey } from './encryptionKeys';
export { SecureStorageNamespace, StorageNamespace } from './namespaces';
export { storage } from './plainStorage';
export { getSecureStorage } from './secureStorage';
