import { useMemo } from 'react';

import { overlay } from '@core/utils';

/** A micro app's texts with those of its back end laid over them. */
export const useContentOverrides = <T extends object>(content: T, overrides: object): T =>
  useMemo(() => overlay(content, overrides), [content, overrides]);
