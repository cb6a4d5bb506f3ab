/*
 * An empty set of mocks under the export name that mocks.ts uses.
 */
import type { ProcedureMocks } from '@microapps/runtime';

export const spendingAccountsMocks: ProcedureMocks = {};
