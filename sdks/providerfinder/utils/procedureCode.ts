import type { SearchRequest } from '../services/types';

/** The procedure that a search is about. */
export const getProcedureCode = ({
  eycProcedureCriteria,
  medicalCodeCriteria,
  procedureCodeCriteria,
}: SearchRequest): string | undefined =>
  eycProcedureCriteria?.procedureCode ?? procedureCodeCriteria?.code ?? medicalCodeCriteria?.code;
