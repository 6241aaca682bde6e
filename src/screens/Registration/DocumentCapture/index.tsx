import type { ComponentProps } from 'react';
import { images } from '#/components/images';
import { Image } from '#/components/kit';
import { Screen } from '#/components/Screen';
import { UploadDocument } from './UploadDocument';
import { VerifyDocument } from './VerifyDocument';

const provide = (props: ComponentProps<typeof UploadDocument>) =>
  function ProvideScreen() {
    return (
      <Screen safeArea>
        <UploadDocument {...props} />
      </Screen>
    );
  };

const verify = (props: ComponentProps<typeof VerifyDocument>) =>
  function VerifyScreen() {
    return (
      <Screen safeArea>
        <VerifyDocument {...props} />
      </Screen>
    );
  };

const emiratesId = <Image source={images.document_upload.upload_emirates_id} alt="" w={128} h={100} />;
const tradeLicense = <Image source={images.document_upload.upload_trade_license} alt="" w={69} h={86} />;

const front = { document: 'emirates_id_front', documentType: 'EF' } as const;
const back = { document: 'emirates_id_back', documentType: 'EB' } as const;
const license = { document: 'trade_license', documentType: 'TL' } as const;

export const ProvideEmiratesIDFrontScreen = provide({
  ...front,
  nextScreen: 'VerifyEmiratesIDFrontScreen',
  image: emiratesId,
});
export const VerifyEmiratesIDFrontScreen = verify(front);

export const ProvideEmiratesIDBackScreen = provide({
  ...back,
  nextScreen: 'VerifyEmiratesIDBackScreen',
  image: emiratesId,
});
export const VerifyEmiratesIDBackScreen = verify(back);

export const ProvideTradeLicenseScreen = provide({
  ...license,
  nextScreen: 'VerifyTradeLicenseScreen',
  image: tradeLicense,
});
export const VerifyTradeLicenseScreen = verify(license);
