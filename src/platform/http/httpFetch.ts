import { exchange } from './exchange';
import { toFormData } from './formData';
import { MultipartForm } from './MultipartForm';
import type { HttpFetch } from './types';

export const httpFetch: HttpFetch = async (url, request = {}) => {
  // The phone's client has a cache on disk that a logout cannot empty.
  const headers = { 'cache-control': 'no-store', ...request.headers };
  const body = request.body instanceof MultipartForm ? await toFormData(request.body) : request.body;
  return exchange(url, { ...request, headers }, body);
};
