import { useLinkTo } from '@react-navigation/native';
import { useEffect } from 'react';
import { followLinks, pathOf } from '@/core/navigation/links';

/** Opens the pages of pressed notifications. On a phone the navigator does that itself. */
export function LinksInBrowser() {
  const linkTo = useLinkTo();
  useEffect(
    () =>
      followLinks((url) => {
        const path = pathOf(url);
        // A link without a page only brings the app to the front.
        if (path && path !== '/') linkTo(path);
      }),
    [linkTo],
  );
  return null;
}
