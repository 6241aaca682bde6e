/** The way to an auction account comes in together: its screens share most of their code. */
export { AuctionAgreementScreen } from './AuctionAgreement';
export { DocumentViewerScreen } from './DocumentViewer';
export { FuelYourAccountStep1Screen } from './FuelYourAccountStep1';
export { GetApprovedAuctionScreen } from './GetApprovedAuction';
export { PaymentPendingScreen } from './PaymentPending';
export { SignNewAgreementScreen } from './SignNewAgreement';
