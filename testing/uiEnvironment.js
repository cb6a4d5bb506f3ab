const { TestEnvironment } = require('jest-expo/src/preset/nativeEnvironment');

const { AbortController, AbortSignal, Blob, fetch, File, FormData, Headers, Request, Response, URL, URLSearchParams } =
  globalThis;
const nodeWeb = {
  AbortController,
  AbortSignal,
  Blob,
  fetch,
  File,
  FormData,
  Headers,
  Request,
  Response,
  URL,
  URLSearchParams,
};

/** React Native's environment, which also keeps what it replaces for `restoreRealNetwork`. */
module.exports = class extends TestEnvironment {
  constructor(...args) {
    super(...args);
    this.global.nodeWeb = nodeWeb;
  }
};
