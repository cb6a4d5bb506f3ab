import { consoleLog } from '@core/utils';

/** What turns the back end's answers into records. */
export abstract class AbstractResource {
  /** For a list that should be there. It gives nothing, so that the caller goes on with its own: `list ?? this.warn(…) ?? []`. */
  protected warn(message: string): undefined {
    consoleLog.warn(message);
    return undefined;
  }
}
