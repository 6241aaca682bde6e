import { directed } from '@sellvane/platform/mirror/directed';
import { useImperativeHandle, useRef } from 'react';
import { Text, View } from 'react-native';
import { captureRef } from 'react-native-view-shot';
import { useSignatureFont } from '#/components/useSignatureFont';
import { STRIP_HEIGHT, stripWidth, type TypedSignatureProps } from './strip';

/** A typed name in handwriting, in the proportions that it has on the page. */
export function TypedSignature({ ref, name }: TypedSignatureProps) {
  const fontFamily = useSignatureFont();
  const strip = useRef<View>(null);
  useImperativeHandle(ref, () => ({
    takePicture: () => captureRef(strip, { format: 'png', quality: 1, result: 'data-uri' }),
  }));
  return (
    <View
      ref={strip}
      collapsable={false}
      style={{ width: stripWidth(name), maxWidth: '100%', height: STRIP_HEIGHT, justifyContent: 'center' }}
    >
      <Text
        numberOfLines={1}
        adjustsFontSizeToFit
        allowFontScaling={false}
        // It begins on the left of the page, whatever the language. Phones swap the two sides in Arabic.
        style={{ fontFamily, fontSize: 14, color: 'black', textAlign: directed('left', 'right') }}
      >
        {name}
      </Text>
    </View>
  );
}
