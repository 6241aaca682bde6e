export {
  useGetAuctionAgreementQuery,
  useSignAuctionAgreementMutation,
  type LatestAgreement,
} from './agreement';
export {
  updateAuctionProfile,
  useCreateAuctionProfileMutation,
  useGetAuctionPackagesQuery,
  type DepositPackage,
} from './deposits';
export { useGetUserDocumentsQuery } from './documents';
export {
  NO_SIGNATURE,
  STAMP_HEIGHT,
  stampWidth,
  type AgreementSignature,
  type SignatureType,
} from './signature';
export { signPDF } from './signPDF';
export { StoredPdf } from './StoredPdf';
