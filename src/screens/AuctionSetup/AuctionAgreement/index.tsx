import { useRef, useState } from 'react';
import { Form } from '#/components/Form';
import { Box, Heading } from '#/components/kit';
import { PageTitle } from '#/components/PageTitle';
import { Screen } from '#/components/Screen';
import { translate } from '#/core/texts';
import {
  type AgreementSignature,
  NO_SIGNATURE,
  type SignatureType,
  StoredPdf,
  useGetAuctionAgreementQuery,
} from '#/features/auctionAccount';
import { SignatureArea } from './signature/SignatureArea';
import { SignatureModal } from './signature/SignatureModal';
import type { TypedSignatureHandle } from './signature/strip';
import { useSigning } from './useSigning';

/** The auction agreement to read and to sign. */
export function AuctionAgreementScreen() {
  const agreement = useGetAuctionAgreementQuery();
  const [signature, setSignature] = useState<AgreementSignature>(NO_SIGNATURE);
  const [activeTab, setActiveTab] = useState<SignatureType>('draw');
  const [isModalOpen, setModalOpen] = useState(false);
  const typedSignature = useRef<TypedSignatureHandle>(null);
  const { sign, isSigning } = useSigning(agreement.data);

  const handleSubmit = () => {
    if (signature.type === null) setModalOpen(true);
    else return sign(signature, () => typedSignature.current!.takePicture());
  };

  return (
    <Screen pb="$0">
      <Form
        buttonTitle={translate(signature.data ? 'common.confirm' : 'auction_agreement_screen.add_signature')}
        buttonProps={{ testID: 'auction-agreement-btn' }}
        isLoading={isSigning}
        onSubmit={handleSubmit}
        scrollViewProps={{ contentContainerStyle: { height: '100%', minHeight: 360 } }}
      >
        <PageTitle>{translate('auction_agreement_screen.title')}</PageTitle>
        <Box
          flex={1}
          my="$3"
          bg="$white"
          borderWidth={1}
          borderColor="$grey100"
          borderRadius="$md"
          overflow="hidden"
        >
          <StoredPdf
            address={agreement.data?.document_url}
            isLoading={agreement.isFetching}
            hasFailed={agreement.isError}
            reload={agreement.refetch}
          />
        </Box>
        <Heading variant="large" textAlign="left">
          {translate('auction_agreement_screen.your_signature')}
        </Heading>
        <SignatureArea signature={signature} typedRef={typedSignature} />
      </Form>
      <SignatureModal
        active={activeTab}
        setActive={setActiveTab}
        isOpen={isModalOpen}
        onClose={() => setModalOpen(false)}
        onAddSignature={setSignature}
      />
    </Screen>
  );
}
