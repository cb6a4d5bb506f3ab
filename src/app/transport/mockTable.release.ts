import type { MockTable } from '@core/service';

export const mockTable: MockTable = {};
