/*
 * Lists the supported languages by code and accepts only those codes.
 */
import { z } from 'zod';

export enum Language {
  English = 'en',
  Spanish = 'es',
}

export const LanguageSchema = z.enum(Language);
