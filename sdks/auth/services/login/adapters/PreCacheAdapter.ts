import { AbstractAdapter } from '@core/service';

export abstract class PreCacheAdapter extends AbstractAdapter {
  abstract transformRequest(request: { username?: string }): object | undefined;
}

export class CommercialPreCacheAdapter extends PreCacheAdapter {
  transformRequest({ username }: { username?: string }) {
    return { usernm: username };
  }
}

export class TolvaPreCacheAdapter extends PreCacheAdapter {
  transformRequest() {
    return undefined;
  }
}
