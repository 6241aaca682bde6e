import type { ChangeKind } from '@sellvane/platform/requests/changes';
import { creatingAuctionProfile, signingAgreement } from '#/features/auctionAccount';
import { applying, uploadingDocument } from '#/features/documents';
import { addingUser, deletingUser, updatingUser } from '#/features/employees';
import { bookingPhotographers } from '#/features/photography/booking';
import {
  activating,
  bookingDays,
  boostings,
  deleting,
  pausing,
  switchings,
} from '#/features/products/listingChanges';
import { deletingAccount } from '#/features/session/accountDeletion';
import { creatingDealerProfile } from '#/features/session/dealerProfile';

/** Everything that is sent by `change`. What is not listed here is no longer looked for once the app was closed. */
export const changeKinds = [
  ...Object.values(boostings),
  ...Object.values(switchings),
  activating,
  pausing,
  deleting,
  bookingDays,
  bookingPhotographers,
  addingUser,
  updatingUser,
  deletingUser,
  signingAgreement,
  creatingAuctionProfile,
  creatingDealerProfile,
  uploadingDocument,
  applying,
  deletingAccount,
] as ChangeKind[];
