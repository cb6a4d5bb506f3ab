/*
 * Sends requests from a browser, where some headers need a detour. For a sandbox address the
 * reserved ones go out under other names, and cookies come back as a JSON list in a header of
 * their own. For any other address the reserved ones are dropped and the answer is passed on as it
 * came.
 */
import { isSandboxUrl } from '../settings';
import { exchange } from './exchange';
import { toFormData } from './formData';
import { presentHeaders } from './headers';
import { MultipartForm } from './MultipartForm';
import type { HttpFetch } from './types';

// A browser lets a page neither set these nor read `Set-Cookie`; the sandbox maps the stand-ins back.
const RESERVED_HEADERS = new Set(['cookie', 'user-agent']);
const SET_COOKIE_STAND_IN = 'x-sandbox-set-cookie';

export const httpFetch: HttpFetch = async (url, request = {}) => {
  const toSandbox = isSandboxUrl(url);
  const headers: Record<string, string> = {};
  for (const [name, value] of presentHeaders(request.headers)) {
    // `presentHeaders` gives names in lower case, so `Cookie` is found in the set too and reaches
    // the sandbox as `x-sandbox-cookie`.
    if (!RESERVED_HEADERS.has(name)) headers[name] = value;
    else if (toSandbox) headers[`x-sandbox-${name}`] = value;
  }

  const body = request.body instanceof MultipartForm ? await toFormData(request.body) : request.body;
  const response = await exchange(url, { ...request, headers }, body);
  if (!toSandbox) return response;

  const setCookies: string[] = JSON.parse(response.headers.get(SET_COOKIE_STAND_IN) ?? '[]');
  response.headers.delete(SET_COOKIE_STAND_IN);
  for (const cookie of setCookies) response.headers.append('set-cookie', cookie);
  // `text`, `json` and `blob` hold the body in a closure, so they still work on the copy.
  return { ...response, setCookies };
};
