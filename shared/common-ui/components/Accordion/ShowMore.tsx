import { useState } from 'react';

import { Accordion, type AccordionProps } from './Accordion';

interface ShowMoreProps extends Pick<AccordionProps, 'children' | 'styles'> {
  labels: { showLess: string; showMore: string };
}

/** The rest of a notice, behind a link that says which way it goes. */
export function ShowMore({ labels, ...props }: ShowMoreProps) {
  const [showMore, setShowMore] = useState(false);

  return (
    <Accordion
      {...props}
      label={showMore ? labels.showLess : labels.showMore}
      onVisibilityToggle={setShowMore}
      singleLine
    />
  );
}
