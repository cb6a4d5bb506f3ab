/*
 * Shows the current care plan article, or an error with a way to retry, or a loading indicator in
 * its place. It starts no first load itself: the article comes from the state of
 * carePlanDetailsViewModel, which the screen around it has to fill. A link to another article goes
 * back to that view model, while other links open over the text or outside the app.
 */
import { ModalLoadingIndicator } from '@components';
import { useState } from 'react';

import { openOutside } from '@core/device';
import { InAppBrowser } from '@ui';
import { MarkdownRenderer } from '@ui/markdown';

import { ApiErrorInlineAlert } from '../../components/ApiErrorInlineAlert';
import { useContent, useStyles } from '../../core/hooks';
import { useViewModel } from '../../core/useViewModel';

/**
 * Accepts http: and https: in upper or lower case; a mailto: or tel: link does not match and so
 * goes to openOutside.
 */
const isWebAddress = (url: string) => /^https?:/i.test(url);

/** The article that the member has asked for. Its links lead to other articles, or to a page shown over this one. */
export function CarePlanArticle() {
  const [viewModel, { apiError, apiLoading, articleHtml }] = useViewModel('carePlanDetailsViewModel');
  const { carePlan, commonErrors } = useContent();
  const { classStyle, customHTMLTagStyles } = useStyles().carePlan.carePlanGoalDetails;
  // Undefined means that no page lies over the article, and closing the browser sets it back to
  // that.
  const [address, setAddress] = useState<string>();

  // The error is tested before the loading flag, so it shows even if both are set.
  if (apiError) {
    return (
      <ApiErrorInlineAlert
        apiErrorProps={{
          apiErrorResponse: apiError,
          defaultErrorLabel: 'uknGet',
          errorContent: commonErrors.errors.apiErrors,
          reloadButtonText: carePlan.carePlanDashboardContent.tryAgain,
        }}
        onPress={() => viewModel.retry()}
      />
    );
  }
  if (apiLoading) return <ModalLoadingIndicator isVisible />;
  return (
    <>
      <MarkdownRenderer
        classStyles={classStyle}
        html={articleHtml}
        onArticlePress={(articleId) => void viewModel.getLinkContent(articleId)}
        onLinkPress={(url) => (isWebAddress(url) ? setAddress(url) : openOutside(url))}
        styles={customHTMLTagStyles}
      />
      {address !== undefined && (
        <InAppBrowser onClosePress={() => setAddress(undefined)} source={{ uri: address }} visible />
      )}
    </>
  );
}
