import type { ServiceEndpoint } from './ServiceEndpoint';

export interface UploadProgress {
  loaded: number;
  total: number;
}

export interface CallServiceOptions {
  /** The answer is about the phone, and wanted also once the member has left. */
  isAboutPhone?: boolean;
  onUploadProgress?: (progress: UploadProgress) => void;
}

/** The way to the back end. */
export interface ServiceProvider {
  /** Sends `body` as JSON, or as multipart when it is form data. Rejects with a `ServiceError`. */
  callService<TResponse>(
    endpoint: ServiceEndpoint<TResponse>,
    body?: unknown,
    options?: CallServiceOptions,
  ): Promise<TResponse>;
}
