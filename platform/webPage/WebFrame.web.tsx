/*
 * Shows a page in an iframe, with the loader beside it until the first load event; later loads run
 * the script and report the address again, where the document can be read.
 */
import { useImperativeHandle, useRef, useState } from 'react';
import { View } from 'react-native';
import type { WebFrameProps } from './types';

/** Browsers tell when a frame has loaded, not when it starts: both are reported then. */
export function WebFrame({ ref, source, title, script, onLoadStart, onLoadEnd, loader }: WebFrameProps) {
  const frame = useRef<HTMLIFrameElement>(null);
  const [isLoaded, setLoaded] = useState(false);
  useImperativeHandle(
    ref,
    () => ({
      goBack: () => frame.current?.contentWindow?.history.back(),
      // `replace` adds no step to the history, so `goBack` does not return to the page that was
      // left.
      redirect: address => frame.current?.contentWindow?.location.replace(address),
    }),
    [],
  );

  const handleLoad = () => {
    setLoaded(true);
    // Nothing when it is another site's.
    const page = frame.current?.contentDocument;
    if (!page) return;
    // The script is put into the page first and filled afterwards: it runs when it gets its text.
    if (script) page.head.appendChild(page.createElement('script')).textContent = script;
    onLoadStart?.(page.URL);
    onLoadEnd?.(page.URL);
  };

  return (
    <View style={{ flex: 1, backgroundColor: 'white' }}>
      <iframe ref={frame} src={source} title={title} onLoad={handleLoad} style={{ flex: 1, border: 0 }} />
      {isLoaded ? null : loader}
    </View>
  );
}
