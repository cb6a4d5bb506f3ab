/*
 * Draws the finder's images from SVG text and serves them as PNG responses. One scene is drawn in
 * several palettes for the procedures, and a badge answers any other path below the images folder.
 * The order of the routes decides which of the two a request gets.
 */
import type { Hono } from 'hono';

import { makePng } from '../../files';

const BADGE = `
  <svg xmlns="http://www.w3.org/2000/svg" width="192" height="192" viewBox="0 0 64 64">
    <path d="M22 38 16 60l16-8 16 8-6-22Z" fill="#1b5fa8"/>
    <circle cx="32" cy="25" r="21" fill="#2f7fd1" stroke="#ffffff" stroke-width="3"/>
    <path d="m22 26 7 7 14-15" fill="none" stroke="#ffffff" stroke-linecap="round" stroke-linejoin="round" stroke-width="5"/>
  </svg>`;

/** The sky, the hills and the meadow of each. */
const PALETTES = [
  ['#d9ebf9', '#a9cfe9', '#7fb37a'],
  ['#fdeedd', '#f3c9a5', '#a9b86f'],
  ['#e6e2f6', '#bdb4e2', '#7fa98f'],
];
/**
 * The landing module takes a procedure's index modulo this number to name its picture, so a
 * palette added above is used there without further change.
 */
export const PROCEDURE_PICTURES = PALETTES.length;

const clinic = ([sky, hills, meadow]: string[]) => `
  <svg xmlns="http://www.w3.org/2000/svg" width="720" height="300" viewBox="0 0 240 100">
    <path d="M0 0h240v100H0z" fill="${sky}"/>
    <circle cx="200" cy="24" r="10" fill="#fdf3d0"/>
    <path d="M0 74c50-16 90 2 130-4s70-16 110-4v34H0z" fill="${hills}"/>
    <path d="M84 34h72v56H84z" fill="#ffffff"/>
    <path d="M78 34h84v-6H78zM112 68h16v22h-16z" fill="#2f7fd1"/>
    <path d="M93 44h12v12H93zM135 44h12v12h-12zM93 66h12v12H93zM135 66h12v12h-12z" fill="#d9ebf9"/>
    <path d="M117 42h6v5h5v6h-5v5h-6v-5h-5v-6h5z" fill="#d4493f"/>
    <path d="M0 90h240v10H0z" fill="${meadow}"/>
  </svg>`;

/**
 * Returns a handler instead of a response. The PNG is made anew for each request, and each request
 * gets its own Response.
 */
const pictureOf = (svg: string) => () =>
  new Response(new Uint8Array(makePng(svg)), { headers: { 'content-type': 'image/png' } });

/** Pictures for procedures, and the badges of recognized providers. */
export function pictureRoutes(app: Hono): void {
  const images = '/web/find-care.tavrin.example/assets/images';
  PALETTES.forEach((palette, index) => app.get(`${images}/common/procedure-${index}.png`, pictureOf(clinic(palette))));
  // Hono tries routes in the order they were added. This wildcard also matches the procedure
  // pictures, so it has to come after them or they would all show the badge.
  app.get(`${images}/*`, pictureOf(BADGE));
}
