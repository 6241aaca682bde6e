import { lazyPart } from '@sellvane/platform/navigation/lazyScreen';
import { Loader } from '#/components/Loader';
import { Screen } from '#/components/Screen';
import { useAccountSelection } from './useAccountSelection';

// Most starts of the app go on with the account chosen last and never show the list.
const AccountSelectionTab = lazyPart(
  () => import('./AccountSelectionTab'),
  'AccountSelectionTab',
  <Loader isPage />,
);

/** Where somebody who works for agencies chooses the one to act for. */
export function AccountSelection() {
  const { isListShown, ...selection } = useAccountSelection();
  return (
    <Screen safeArea bg="$white" p="$0">
      {isListShown ? <AccountSelectionTab {...selection} /> : <Loader isPage />}
    </Screen>
  );
}
