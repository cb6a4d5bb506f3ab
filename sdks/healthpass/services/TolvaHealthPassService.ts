import { TolvaGetHealthPassImageAdapter, TolvaUploadHealthPassImageAdapter } from './adapters/images';
import { HealthPassService } from './HealthPassService';
import type { ImageRequest } from './types';

export class TolvaHealthPassService extends HealthPassService {
  protected override readonly getHealthPassImageAdapter = new TolvaGetHealthPassImageAdapter();
  protected override readonly uploadHealthPassImageAdapter = new TolvaUploadHealthPassImageAdapter();

  /** The photo calls name no member, so a child's would read and replace the photos of whoever is signed in. */
  override keepsPhotosOf(mcid: string): boolean {
    return mcid === this.context.state.memberContext?.profile?.primaryId;
  }

  protected override getHealthPassQueryParams({ cardFace, cardType }: ImageRequest) {
    return { cardface: cardFace, cardtype: cardType };
  }
}
