/*
 * Defines the capture screens as pairs: one to provide a document and one to verify it. The first
 * of each pair names the second as its nextScreen. The shared components do the work, and these
 * wrappers only fix which document they handle.
 */
import { images } from '#/components/images';
import { Image } from '#/components/kit';
import { Screen } from '#/components/Screen';
import { UploadDocument } from './UploadDocument';
import { VerifyDocument } from './VerifyDocument';

/**
 * Made once and used for both sides of the card. The alternative text is empty, so screen readers
 * pass over the picture.
 */
const emiratesId = <Image source={images.document_upload.upload_emirates_id} alt="" w={128} h={100} />;
const tradeLicense = <Image source={images.document_upload.upload_trade_license} alt="" w={69} h={86} />;

/**
 * The name in document and the code in documentType must match those of the verifying screen, or
 * the two steps would deal with different documents.
 */
export const ProvideEmiratesIDFrontScreen = () => (
  <Screen safeArea>
    <UploadDocument
      document="emirates_id_front"
      documentType="EF"
      nextScreen="VerifyEmiratesIDFrontScreen"
      image={emiratesId}
    />
  </Screen>
);

export const VerifyEmiratesIDFrontScreen = () => (
  <Screen safeArea>
    <VerifyDocument document="emirates_id_front" documentType="EF" />
  </Screen>
);

export const ProvideEmiratesIDBackScreen = () => (
  <Screen safeArea>
    <UploadDocument
      document="emirates_id_back"
      documentType="EB"
      nextScreen="VerifyEmiratesIDBackScreen"
      image={emiratesId}
    />
  </Screen>
);

export const VerifyEmiratesIDBackScreen = () => (
  <Screen safeArea>
    <VerifyDocument document="emirates_id_back" documentType="EB" />
  </Screen>
);

/**
 * The licence has a single side, so one pair of screens is enough.
 */
export const ProvideTradeLicenseScreen = () => (
  <Screen safeArea>
    <UploadDocument
      document="trade_license"
      documentType="TL"
      nextScreen="VerifyTradeLicenseScreen"
      image={tradeLicense}
    />
  </Screen>
);

export const VerifyTradeLicenseScreen = () => (
  <Screen safeArea>
    <VerifyDocument document="trade_license" documentType="TL" />
  </Screen>
);
