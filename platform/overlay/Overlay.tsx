import {
  createContext,
  type ReactNode,
  useEffect,
  useEffectEvent,
  useId,
  useLayoutEffect,
  useState,
} from 'react';
import { Keyboard, StyleSheet } from 'react-native';
import { GestureHandlerRootView } from 'react-native-gesture-handler';
import { isDrawnByBrowser } from '../device';
import { useIsScreenFocused } from '../navigation/useIsScreenFocused';
import { isTyping } from '../typing/isTyping';
import { followFinger, noteUse } from './finger';
import { FingerGuard, guardCovered, guardNews, guardTyping } from './fingerGuard';
import { HintLayer } from './HintLayer';
import { KeyGuard } from './KeyGuard';
import { newLayer, openLayer } from './layers';
import { Toasts } from './toasts';
import { Window, type WindowProps } from './Window';

interface OverlayState {
  isOpen: boolean;
  /** Asks the owner to close it. */
  close: () => void;
  pressBeside: () => void;
  /** The `nativeID` for the title inside, which names an overlay without a label for screen readers. */
  titleId?: string;
}

const nothing = () => {};

export const OverlayContext = createContext<OverlayState>({
  isOpen: true,
  close: nothing,
  pressBeside: nothing,
});

interface OverlayProps {
  isOpen: boolean;
  /** Its name for screen readers. */
  label?: string;
  /** Escape, the phone's back button, or a press beside the content; only the topmost overlay hears of it. */
  onClose?: () => void;
  /** Whether a press beside the content closes it. */
  closesBeside?: boolean;
  /** How long it stays after it was closed, for its content to leave. */
  leaving?: number;
  /** A hint leaves touches and the focus to what lies below. */
  isHint?: boolean;
  children: ReactNode;
}

/** A layer above everything that is open when it opens. */
export function Overlay({
  isOpen,
  label,
  onClose,
  closesBeside = true,
  leaving = 250,
  isHint,
  children,
}: OverlayProps) {
  const titleId = useId();
  // A phone takes a window away with its screen, and brings it back.
  const isInSight = useIsScreenFocused() || isDrawnByBrowser;
  const [isPresent, setPresent] = useState(false);
  if (isOpen && isInSight && !isPresent) setPresent(true);

  useEffect(() => {
    if (isOpen) return;
    const timer = setTimeout(() => setPresent(false), leaving);
    return () => clearTimeout(timer);
  }, [isOpen, leaving]);

  if (!isPresent) return null;
  const close = () => {
    if (isOpen) onClose?.();
  };
  const content = (
    <OverlayContext value={{ isOpen, close, pressBeside: closesBeside ? close : nothing, titleId }}>
      {children}
    </OverlayContext>
  );
  return isHint ? (
    <HintLayer>{content}</HintLayer>
  ) : (
    <Layer
      isOpen={isOpen}
      isInSight={isInSight}
      onRequestClose={close}
      {...(label ? { 'aria-label': label } : { 'aria-labelledby': titleId })}
    >
      {content}
    </Layer>
  );
}

interface LayerProps extends WindowProps {
  isOpen: boolean;
  isInSight: boolean;
  onRequestClose: () => void;
}

function Layer({ isOpen, isInSight, onRequestClose, children, ...names }: LayerProps) {
  const [layer] = useState(newLayer);
  /** The next keys were meant for a field then, and must not press anything in here. */
  const [wasTyping] = useState(isTyping);
  const close = useEffectEvent(onRequestClose);
  // Before the next tap can arrive.
  useLayoutEffect(() => (isInSight ? openLayer(layer, () => close()) : undefined), [layer, isInSight]);
  useLayoutEffect(() => {
    if (!isOpen) return;
    // "Back" puts Android's keyboard away, and the field keeps the focus.
    if (wasTyping && (isDrawnByBrowser || Keyboard.isVisible())) guardTyping();
    else guardNews();
    return guardCovered;
  }, [isOpen, wasTyping]);
  useLayoutEffect(() => {
    // A browser's dialog takes the focus by itself, and gives it back. An iPhone's keyboard would stay above this one.
    if (wasTyping && !isDrawnByBrowser) Keyboard.dismiss();
  }, [wasTyping]);
  const leave = () => {
    // The phone's back button is no part of the app.
    noteUse();
    onRequestClose();
  };
  return (
    <Window {...names} onRequestClose={leave}>
      <GestureHandlerRootView style={styles.cover} {...followFinger}>
        {wasTyping ? <KeyGuard /> : null}
        {children}
        <Toasts layer={layer} />
        <FingerGuard layer={layer} />
      </GestureHandlerRootView>
    </Window>
  );
}

const styles = StyleSheet.create({ cover: { flex: 1 } });
