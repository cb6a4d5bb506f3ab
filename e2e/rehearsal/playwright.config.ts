/*
 * Reuses the main configuration for the rehearsal files, without its global setup.
 */
import { defineConfig } from '@playwright/test';

import config from '../../playwright.config';

export default defineConfig({ ...config, testDir: '.', testMatch: '*.rehearsal.ts', globalSetup: undefined });
