import { HealthNewsContentApi } from '../../clients/contentClients';
import type { ServiceScope } from '../../core/types';
import { DocumentService } from '../../documents/DocumentService';
import type { ExploreCmsContent, VideosCmsContent, WhatsNewCmsContent } from '../../documents/types/news';
import { getOrSet } from '../../utils/getOrSet';
import { HealthNewsContentTransformer } from './HealthNewsContentTransformer';

/** What the editors publish for the health news, in the language of the app. */
export class HealthNewsContentService {
  private readonly api: HealthNewsContentApi;
  private readonly documents = new Map<string, Promise<unknown>>();
  private readonly transformer = new HealthNewsContentTransformer();
  private readonly videos: DocumentService<VideosCmsContent>;

  constructor(private readonly scope: ServiceScope) {
    this.api = new HealthNewsContentApi(scope.serviceParams.contentPath, scope.fetchApi);
    this.videos = new DocumentService(scope, 'HN_VIDEOS_ID_RN_V1');
  }

  async getExplore() {
    const document = await getOrSet(this.documents, 'explore', () => this.api.getExplore(this.scope.language));
    return this.transformer.transformHealthExplore(document as ExploreCmsContent);
  }

  async getWhatsNewLabels() {
    const document = await getOrSet(this.documents, 'whatsNew', () => this.api.getWhatsNew(this.scope.language));
    return this.transformer.transformWhatsNewLabels(document as WhatsNewCmsContent);
  }

  /** The videos that are hosted elsewhere, by the id of their item. */
  getVideos(): Promise<VideosCmsContent> {
    return this.videos.getContent();
  }
}
