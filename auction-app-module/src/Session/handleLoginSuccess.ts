import type { SignIn } from '../Api/session';
import { updateHeaders } from '../Client/sessionHeaders';
import { signInOnDemand } from '../Realtime/signInOnDemand';
import type { AuctionStore } from '../State/AuctionStore';
import { getLoggedUserInfo } from '../State/getLoggedUserInfo';
import { setComingFromSignIn, setIsUserLoggerIn, setRememberMe, setUser } from '../State/userState';
import { openRealtime } from './openRealtime';

/** Takes over a good sign-in answer. The user state comes last: screens listen to the live auctions once they see a user. */
export async function handleLoginSuccess(
  { dispatch }: AuctionStore,
  { user, headers }: SignIn,
  isStillWanted: () => boolean,
  rememberMe = false,
) {
  updateHeaders(headers);
  const told = new Set<string>();
  await signInOnDemand(() => openRealtime(user, isStillWanted, told));
  if (!isStillWanted()) return;
  dispatch(setUser(getLoggedUserInfo(user, { headers })));
  dispatch(setIsUserLoggerIn(true));
  dispatch(setRememberMe(rememberMe));
  dispatch(setComingFromSignIn(true));
}
