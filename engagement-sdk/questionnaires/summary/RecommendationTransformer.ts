import type { TopicRecord } from '../../clients/HealthNewsApi';
import { getEngagement } from '../../core/Engagement';

/** An item of the health news with its picture. */
export interface RecommendedTopic extends TopicRecord {
  image: string;
}

export class RecommendationTransformer {
  /** Without its list the answer would look like one for topics that are gone. */
  transformContent({ contentDetail }: { contentDetail?: TopicRecord[] }): RecommendedTopic[] {
    if (!Array.isArray(contentDetail)) throw new Error('The recommended topics are not a list');
    const { getDamImage } = getEngagement().config;
    return contentDetail.map((topic) => ({ ...topic, image: getDamImage(`sme_md_lg_${topic.topicId}.jpg`) }));
  }
}
