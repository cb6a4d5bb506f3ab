/*
 * An empty set of mocks, which names no procedure.
 */
import type { ProcedureMocks } from '@microapps/runtime';

export const idCardMocks: ProcedureMocks = {};
