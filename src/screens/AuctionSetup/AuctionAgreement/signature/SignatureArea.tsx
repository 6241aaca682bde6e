import { isRTL } from '@sellvane/platform/mirror';
import type { Ref } from 'react';
import { Dimensions } from 'react-native';
import { Box, Image } from '#/components/kit';
import { translate } from '#/core/texts';
import type { AgreementSignature } from '#/features/auctionAccount';
import { STRIP_HEIGHT, type TypedSignatureHandle } from './strip';
import { TypedSignature } from './TypedSignature';

/** The pad is 110 high and as wide as the screen without its margins: a drawn signature keeps its shape. */
const LINE_WIDTH = ((Dimensions.get('window').width - 64) / 110) * STRIP_HEIGHT;

interface SignatureAreaProps {
  signature: AgreementSignature;
  typedRef: Ref<TypedSignatureHandle>;
}

/** The line to sign on, or the signature. */
export function SignatureArea({ signature: { type, data }, typedRef }: SignatureAreaProps) {
  if (type === 'type') return <TypedSignature ref={typedRef} name={data} />;
  return (
    <Box
      h={STRIP_HEIGHT}
      w={LINE_WIDTH}
      maxWidth="100%"
      borderBottomWidth={data ? 0 : 1}
      borderColor="$grey500"
    >
      {data ? (
        <Image
          source={data}
          alt={translate('auction_agreement_screen.your_signature')}
          flex={1}
          w="$full"
          contentFit="contain"
          // No copy of a signature stays on the phone.
          cachePolicy="none"
          contentPosition={isRTL ? 'right' : 'left'}
        />
      ) : null}
    </Box>
  );
}
