import { useRef } from 'react';
import {
  Button,
  ButtonText,
  HStack,
  Modal,
  ModalBackdrop,
  ModalBody,
  ModalContent,
  Text,
} from '#/components/kit';
import { PressableWithEffect } from '#/components/PressableWithEffect';
import { useCloseToast, useShowToast } from '#/core/state/toastState';
import { translate } from '#/core/texts';
import { type AgreementSignature, NO_SIGNATURE, type SignatureType } from '#/features/auctionAccount';
import { SignatureInput } from './SignatureInput';
import { SignaturePad } from './SignaturePad';
import { TabBar } from './TabBar';
import type { SignatureCaptureHandle } from './types';

interface SignatureModalProps {
  active: SignatureType;
  setActive: (tab: SignatureType) => void;
  isOpen: boolean;
  onClose: () => void;
  onAddSignature: (signature: AgreementSignature) => void;
}

/** Takes a signature that is drawn or typed. */
export function SignatureModal({ active, setActive, isOpen, onClose, onAddSignature }: SignatureModalProps) {
  const showToast = useShowToast();
  const closeToast = useCloseToast();
  const input = useRef<SignatureCaptureHandle>(null);

  const onClear = () => {
    onAddSignature(NO_SIGNATURE);
    input.current?.clear();
  };

  const onChangeTab = (tab: SignatureType) => {
    onClear();
    setActive(tab);
  };

  const onConfirm = async () => {
    closeToast();
    const data = await input.current?.getDataURL();
    if (!data) {
      showToast('error', 'auction_agreement_screen.no_signature');
      return;
    }
    onAddSignature({ type: active, data });
    onClose();
  };

  return (
    <Modal
      isOpen={isOpen}
      accessibilityLabel={translate('auction_agreement_screen.your_signature')}
      onClose={onClose}
    >
      <ModalBackdrop />
      <ModalContent bg="$white" w="90%" maxWidth={420}>
        <ModalBody bounces={false} px="$0" pb="$0">
          <TabBar active={active} onChangeTab={onChangeTab} />
          {active === 'draw' ? <SignaturePad ref={input} /> : <SignatureInput ref={input} />}
          <HStack alignItems="center" justifyContent="space-between" gap="$3" px="$4" py="$3">
            <PressableWithEffect
              testID="signature-clear"
              minHeight={44}
              justifyContent="center"
              hitSlop={6}
              onPress={onClear}
            >
              <Text color="$blue600">{translate('auction_agreement_screen.clear')}</Text>
            </PressableWithEffect>
            <Button testID="signature-confirm" size="sm" minH={44} flexShrink={1} onPress={onConfirm}>
              <ButtonText fontFamily="$medium" color="$white">
                {translate('auction_agreement_screen.confirm_and_sign')}
              </ButtonText>
            </Button>
          </HStack>
        </ModalBody>
      </ModalContent>
    </Modal>
  );
}
