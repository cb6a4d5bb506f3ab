import { CustomError, getErrorMessage } from '@core/errors';

/** The back end's refusal to list cards, which tells whether the member's coverage is active. */
export class ListIdCardsError extends CustomError {
  constructor(readonly error: Record<'code' | 'isActive', unknown>) {
    super(getErrorMessage(error) ?? '', { cause: error });
  }

  get code() {
    return this.error.code;
  }

  get isActive() {
    return this.error.isActive;
  }
}

export const isInactiveMemberError = (error: unknown) => error instanceof ListIdCardsError && error.isActive === false;
