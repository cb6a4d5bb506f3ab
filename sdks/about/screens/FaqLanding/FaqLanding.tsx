/*
 * Shows the questions either as one web page or as two links to pages in the app. The hook runs
 * before that choice, so a visit is reported in both cases.
 */
import { NavigationLink, ScrollView } from '@ui';

import { AboutURLConfig } from '../../contract';
import { useFaqLanding } from './useFaqLanding';

export function FaqLanding() {
  const { labels, onTavrinFaqPress, onVideoFaqPress, showWebPage, webview: Webview } = useFaqLanding();
  if (showWebPage) return <Webview uri={AboutURLConfig.FAQ} />;

  return (
    <ScrollView>
      <NavigationLink label={labels.tavrinFaq} onPress={onTavrinFaqPress} testID="about.faqLanding.TavrinFAQs" />
      <NavigationLink label={labels.videoFaq} onPress={onVideoFaqPress} testID="about.faqLanding.VideoChatFAQs" />
    </ScrollView>
  );
}
