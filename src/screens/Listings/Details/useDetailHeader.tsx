import { isWeb } from '@sellvane/platform/device';
import { HeaderButton } from '#/components/HeaderButton';
import { shortTitle } from '#/core/format';
import { useHeader } from '#/core/routes';

/** The title follows once the page has slid in. */
const TITLE_DELAY = 1000;

interface DetailHeader {
  isReady: boolean;
  title?: string;
  openMenu: () => void;
}

/** On phones the header names the listing and leads to its menu. */
export function useDetailHeader({ isReady, title = '', openMenu }: DetailHeader) {
  const isShown = isReady && !isWeb;
  useHeader({
    right: isShown ? <HeaderButton icon="more-horiz" label="options" onPress={openMenu} /> : undefined,
  });
  useHeader({ title: isShown ? shortTitle(title) : undefined, delay: TITLE_DELAY });
}
