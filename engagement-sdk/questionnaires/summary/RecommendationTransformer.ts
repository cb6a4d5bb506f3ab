import type { TopicRecord } from '../../clients/HealthNewsApi';
import { AbstractResource } from '../../core/AbstractResource';
import { getEngagement } from '../../core/Engagement';

/** An item of the health news with its picture. */
export interface RecommendedTopic extends TopicRecord {
  image: string;
}

export class RecommendationTransformer extends AbstractResource {
  transformContent({ contentDetail }: { contentDetail?: TopicRecord[] }): RecommendedTopic[] {
    const { getDamImage } = getEngagement().config;
    const topics = contentDetail ?? this.warn('dCScontentDetail undefined in RecommendationTransformer') ?? [];
    return topics.map((topic) => ({ ...topic, image: getDamImage(`sme_md_lg_${topic.topicId}.jpg`) }));
  }
}
