import { TolvaGetHealthPassImageAdapter, TolvaUploadHealthPassImageAdapter } from './adapters/images';
import { HealthPassService } from './HealthPassService';
import type { ImageRequest } from './types';

export class TolvaHealthPassService extends HealthPassService {
  protected override readonly getHealthPassImageAdapter = new TolvaGetHealthPassImageAdapter();
  protected override readonly uploadHealthPassImageAdapter = new TolvaUploadHealthPassImageAdapter();

  /** The session tells whose card it is. */
  protected override getHealthPassQueryParams({ cardFace, cardType }: ImageRequest) {
    return { cardface: cardFace, cardtype: cardType };
  }
}
