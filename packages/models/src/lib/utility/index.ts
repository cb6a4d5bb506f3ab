export type {
  DeepPartial,
  DeepReadonly,
  DeepRequired,
  DistributiveOmit,
  ExcludeKeysOfType,
  KeysMatching,
  NeverOtherFields,
} from './types';
