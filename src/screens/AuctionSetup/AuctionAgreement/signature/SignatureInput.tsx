import { isIOS } from '@sellvane/platform/device';
import { type Ref, useImperativeHandle, useState } from 'react';
import { TextInput } from 'react-native';
import { Text } from '#/components/kit';
import { PressableWithEffect } from '#/components/PressableWithEffect';
import { useSignatureFont } from '#/components/useSignatureFont';
import { translate } from '#/core/texts';
import type { SignatureCaptureHandle } from './types';

const HEIGHT = 110;
const LONGEST_NAME = 30;

/** A long name gets smaller letters, so that all of it stays in sight. */
const letterSize = (name: string) => Math.min(36, 400 / Math.max(name.length, 1));

/** Takes the signer's name in handwriting. */
export function SignatureInput({ ref }: { ref: Ref<SignatureCaptureHandle> }) {
  const fontFamily = useSignatureFont();
  const [isEditing, setEditing] = useState(false);
  const [name, setName] = useState('');

  useImperativeHandle(ref, () => ({
    clear: () => setName(''),
    getDataURL: async () => {
      const signature = name.trim();
      // Blanks alone are no name.
      if (!signature) setName('');
      return signature;
    },
  }));

  if (!isEditing) {
    return (
      <PressableWithEffect
        testID="auction-sign-sgnature-input-press"
        h={HEIGHT}
        alignItems="center"
        justifyContent="center"
        onPress={() => setEditing(true)}
      >
        <Text variant="large" color="$grey400">
          {translate('auction_agreement_screen.type_signature')}
        </Text>
      </PressableWithEffect>
    );
  }

  return (
    <TextInput
      testID="auction-sign-sgnature-input-field"
      accessibilityLabel={translate('auction_agreement_screen.type_signature')}
      autoFocus
      value={name}
      onChangeText={setName}
      maxLength={LONGEST_NAME}
      // It is a picture: its letters follow its frame.
      allowFontScaling={false}
      autoCorrect={false}
      // Keyboards without suggestions.
      keyboardType={isIOS ? 'ascii-capable' : 'visible-password'}
      style={{
        height: HEIGHT,
        padding: 0,
        textAlign: 'center',
        fontFamily,
        fontSize: letterSize(name),
        outlineWidth: 0,
        outlineStyle: 'solid',
      }}
    />
  );
}
