/*
 * Turns the editors' documents into what the search page and the feed's labels need. The explore
 * document is walked from the top: categories, then the entries in each, with a picture address
 * added to every entry. A missing list is warned about and counts as empty, so one gap doesn't
 * cost the member the remaining topics.
 */
import { AbstractResource } from '../../core/AbstractResource';
import { getEngagement } from '../../core/Engagement';
import type { ExploreCmsContent, WhatsNewCmsContent } from '../../documents/types/news';
import type { ExploreEntry } from '../types';

type CategoryDocument = ExploreCmsContent['MHN_EXPLORE'][number];
type EntryDocument = CategoryDocument['Explore'][number];

interface ExploreCategory {
  Explore: ExploreEntry[];
  title: string;
}

export class HealthNewsContentTransformer extends AbstractResource {
  transformHealthExplore({ MHN_EXPLORE }: Partial<ExploreCmsContent>): { MHN_EXPLORE: ExploreCategory[] } {
    return { MHN_EXPLORE: this.mapCategories(MHN_EXPLORE) };
  }

  mapCategories(categories?: CategoryDocument[]): ExploreCategory[] {
    // `warn` stands inside the chain for its side effect; the empty list follows when it returns
    // null or undefined.
    const list = categories ?? this.warn('dCSExploreCategories undefined in HealthNewsContentTransformer') ?? [];
    return list.map((category) => this.transformCategory(category));
  }

  mapEntities(entries?: EntryDocument[]): ExploreEntry[] {
    const list = entries ?? this.warn('dCSEntities undefined in HealthNewsContentTransformer') ?? [];
    return list.map((entry) => this.transformEntity(entry));
  }

  transformCategory({ Explore, title }: CategoryDocument): ExploreCategory {
    return { Explore: this.mapEntities(Explore), title };
  }

  transformEntity({ description, exploreId, title }: EntryDocument): ExploreEntry {
    // The address is put together from the id alone, so 'sleep' asks for 'sme_md_lg_sleep.png'.
    // Whether such a picture exists isn't checked here.
    const imagePath = getEngagement().config.getImage(`sme_md_lg_${exploreId}.png`);
    return { description, exploreId, imagePath, title };
  }

  /** The editors' key is misspelt, and stays beside the right one. */
  transformWhatsNewLabels({ MHN_FORYOU: { labels } }: WhatsNewCmsContent) {
    return { ...labels, description: labels.discription };
  }
}
