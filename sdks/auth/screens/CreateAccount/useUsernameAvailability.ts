import { useState } from 'react';

import { isErrorResponse, ServiceError } from '@core/errors';

import { useAuthContextOnly } from '../../AuthContext';
import { useRegistration } from '../../hooks/useRegistration';
import { UsernameTakenError } from '../../utils/errors/registration';

export interface UsernameVerdict {
  isTaken: boolean;
  suggestions: string[];
}

/** A call without an answer, or with a failure of the back end's own, says nothing about the name. */
function isRefusal(error: unknown): boolean {
  if (!(error instanceof ServiceError)) return true;
  const { status = 0 } = error;
  // Some refusals come with a success status.
  return (status >= 400 || isErrorResponse(error)) && status < 500;
}

/** What the back end has said about each name. Kept by name, so that a late answer cannot mark another one. */
export function useUsernameAvailability() {
  const { logger, registrationService } = useAuthContextOnly();
  const { isOkta, memberInfo: memberInformation } = useRegistration();
  const [verdicts, setVerdicts] = useState<ReadonlyMap<string, UsernameVerdict>>(new Map());

  function record(username: string, isTaken: boolean, suggestions: string[] = []) {
    setVerdicts((known) => new Map(known).set(username, { isTaken, suggestions }));
  }

  async function markTaken(username: string) {
    record(username, true);
    try {
      const { usernames } = await registrationService.usernameSuggestions({
        memberInformation,
        returnSuggestions: true,
        username,
      });
      record(username, true, usernames);
    } catch (error) {
      logger.warn('Could not suggest user names', { error });
    }
  }

  async function checkUsernameAvailability(username: string) {
    if (verdicts.has(username)) return;
    try {
      if (isOkta) await registrationService.validateDigitalAccount({ memberInformation, username });
      else await registrationService.usernameSuggestions({ memberInformation, username });
      record(username, false);
    } catch (error) {
      if (error instanceof UsernameTakenError || (isOkta && isRefusal(error))) await markTaken(username);
    }
  }

  return { checkUsernameAvailability, markTaken, verdicts };
}
