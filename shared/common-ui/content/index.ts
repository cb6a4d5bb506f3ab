/*
 * Gathers both languages by code, with English as the default.
 */
import { en } from './en';
import { es } from './es';

export type ComponentsContent = typeof en;

export const kitContent = { EN: en, ES: es };

export const defaultContent = en;
