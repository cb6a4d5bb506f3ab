import { useMemo } from 'react';

import { classifyError } from './classifyError';

export const useErrorClassification = (error: unknown) => useMemo(() => classifyError(error), [error]);
