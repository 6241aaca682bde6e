import type { Wish } from '@sellvane/platform/overlay/placeCard';
import { useAnchor } from '@sellvane/platform/overlay/useAnchor';
import { type Ref, useState } from 'react';
import type { View } from 'react-native';

/** What a menu or a popover gives to the pressable that opens it. */
export interface OpenerProps {
  ref: Ref<View>;
  onPress: () => void;
  'aria-expanded': boolean;
}

/** Opens and closes a card beside its opener. */
export function useOpener({ onOpen, onClose }: { onOpen?: () => void; onClose?: () => void }, wish?: Wish) {
  const [isOpen, setOpen] = useState(false);
  const { anchor, measure, ...place } = useAnchor(wish);

  const open = () =>
    measure(() => {
      setOpen(true);
      onOpen?.();
    });
  const close = () => {
    setOpen(false);
    onClose?.();
  };
  const opener: OpenerProps = { ref: anchor, onPress: isOpen ? close : open, 'aria-expanded': isOpen };
  return { isOpen, close, opener, ...place };
}
