import type { Hono } from 'hono';

import { makePng } from '../../files';

const BADGE = `
  <svg xmlns="http://www.w3.org/2000/svg" width="192" height="192" viewBox="0 0 64 64">
    <path d="M22 38 16 60l16-8 16 8-6-22Z" fill="#1b5fa8"/>
    <circle cx="32" cy="25" r="21" fill="#2f7fd1" stroke="#ffffff" stroke-width="3"/>
    <path d="m22 26 7 7 14-15" fill="none" stroke="#ffffff" stroke-linecap="round" stroke-linejoin="round" stroke-width="5"/>
  </svg>`;

/** The badges of recognized providers. */
export function pictureRoutes(app: Hono): void {
  app.get(
    '/web/find-care.tavrin.example/assets/images/*',
    () => new Response(new Uint8Array(makePng(BADGE)), { headers: { 'content-type': 'image/png' } }),
  );
}
