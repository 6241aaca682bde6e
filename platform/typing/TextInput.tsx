import {
  type ComponentPropsWithRef,
  useEffectEvent,
  useImperativeHandle,
  useLayoutEffect,
  useRef,
  useState,
} from 'react';
import { StyleSheet, TextInput as PlainInput, type TextInputProps } from 'react-native';
import { isDrawnByAndroid, isDrawnByBrowser } from '../device';
import { caretOf, placeCaret } from './caret';
import { caretAfter, type Typed } from './caretAfter';

/**
 * An iPhone's browser zooms into the page when a field with smaller letters gets the focus, and stays there. No other
 * browser knows this property.
 */
const LEAST_SIZE = isDrawnByBrowser && CSS.supports('-webkit-touch-callout', 'none') ? 16 : 0;

/**
 * In a line from right to left Android takes the two ends of a number for each other: whoever taps behind its last digit
 * would type before the first.
 */
const NUMBER = isDrawnByAndroid && ({ direction: 'ltr' } as const);

/**
 * Android offers no passwords or addresses for a field that was last laid out before it got into the window, as those of a
 * new screen are. One that turns from "relative" to "static" is laid out anew, and stays where it is.
 */
const LAID_OUT_ANEW = { position: 'static' } as const;

/**
 * React Native's, but for the above and two more things. In a text that the app writes anew while it is typed, with commas
 * for instance, the caret keeps its place: a browser would put it at the end, and Android near its place, where the next
 * digit makes another amount. And a field with `submitBehavior="submit"` keeps the focus in browsers too, which only know
 * the older property.
 */
export function TextInput({
  ref,
  onChange,
  onFocus,
  onBlur,
  style,
  ...props
}: ComponentPropsWithRef<typeof PlainInput>) {
  const field = useRef<PlainInput>(null);
  const [isInUse, setInUse] = useState(false);
  const isNumber = /^(num|phone)/.test(props.inputMode ?? props.keyboardType ?? '');
  useImperativeHandle(ref, () => field.current!, []);
  const [typed, setTyped] = useState<Typed>();
  const keepCaret = useEffectEvent(() => {
    if (!typed || props.value === undefined || props.value === typed.text) return;
    // The device fills in fields that are not in use as well.
    if (field.current?.isFocused()) placeCaret(field.current, caretAfter(typed, props.value));
  });
  // Once for each change: a `selection` that stays would hold the caret against the next tap.
  useLayoutEffect(() => keepCaret(), [typed]);

  return (
    <PlainInput
      {...(isDrawnByBrowser && props.submitBehavior === 'submit' && { blurOnSubmit: false })}
      {...props}
      ref={field}
      style={[
        isNumber && NUMBER,
        isInUse && LAID_OUT_ANEW,
        style,
        LEAST_SIZE > 0 && { fontSize: Math.max(LEAST_SIZE, sizeOf(style)) },
      ]}
      onFocus={event => {
        // In a filled one that would undo what a long press has just selected.
        if (isDrawnByAndroid && props.autoComplete && !props.value) setInUse(true);
        onFocus?.(event);
      }}
      onBlur={event => {
        setInUse(false);
        onBlur?.(event);
      }}
      onChange={event => {
        const caret = caretOf(event);
        setTyped(caret === undefined ? undefined : { text: event.nativeEvent.text, caret });
        onChange?.(event);
      }}
    />
  );
}

const sizeOf = (style: TextInputProps['style']) => StyleSheet.flatten(style)?.fontSize ?? 0;
