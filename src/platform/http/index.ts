export { toFormData } from './formData';
export { httpFetch } from './httpFetch';
export { MultipartForm } from './MultipartForm';
export type * from './types';
