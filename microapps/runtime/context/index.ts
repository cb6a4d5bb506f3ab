export type * from './handlers';
export { isPublicContext, type MicroAppContext, type MicroAppData } from './MicroAppContext';
export { PickerPermissionError } from './PickerPermissionError';
