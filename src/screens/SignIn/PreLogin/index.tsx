import { Loader } from '#/components/Loader';
import { usePreLogin } from './usePreLogin';

/** The first screen of every session: it only decides which screen suits the user. */
export function PreLoginScreen() {
  usePreLogin();
  return <Loader isPage />;
}
