import { getPreferences } from '../../Api/preferences';
import { MAKE } from '../../Constants/Constants';
import { useAuctionQuery } from '../../Requests/useAuctionQuery';
import { useItemList } from '../../Requests/useItemList';
import { useIsSigningOn } from '../../Session/useIsSigningOn';
import { useAuctionUser } from '../../State/useAuctionSelector';
import { useTexts } from '../../Translations/useTexts';
import { Loader } from '../../Widgets/Loader';
import { RenderNoResultView } from '../../Widgets/RenderNoResultView';
import { PreferenceEditor } from './PreferenceEditor';
import { PreferenceFrame } from './PreferenceFrame';

/** Makes a buying preference or changes one, once the makes and the specifications to choose from are there. */
export function UpdatePreferences() {
  const t = useTexts();
  const user = useAuctionUser();
  const isSigningOn = useIsSigningOn();
  const account = useAuctionQuery(['assemblies'], ({ id }) => getPreferences(id), { isQuiet: true });
  const makes = useItemList(MAKE);
  const assemblies = account.data?.assemblies;

  if (user && assemblies && makes.data)
    return <PreferenceEditor user={user} assemblies={assemblies} makes={makes.data} />;
  return (
    <PreferenceFrame>
      {isSigningOn || account.isLoading || makes.isLoading ? (
        <Loader loading />
      ) : (
        <RenderNoResultView subTitle={t('Errors.general')} />
      )}
    </PreferenceFrame>
  );
}
