/*
 * Provides an empty map of mocks, so no procedure is mocked.
 */
import type { ProcedureMocks } from '@microapps/runtime';

export const claimsMocks: ProcedureMocks = {};
