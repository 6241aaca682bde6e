import { getAssemblies } from '../../Api/preferences';
import { MAKE } from '../../Constants/Constants';
import { useAuctionQuery } from '../../Requests/useAuctionQuery';
import { useItemList } from '../../Requests/useItemList';
import { useAuctionUser } from '../../State/hooks';
import { Loader } from '../../Widgets/Loader';
import { LoadFailure } from '../../Widgets/LoadFailure';
import { PreferenceEditor } from './PreferenceEditor';
import { PreferenceFrame } from './PreferenceFrame';

/** Makes a buying preference or changes one, once the makes and the specifications to choose from are there. */
export function UpdatePreferences() {
  const user = useAuctionUser();
  const assemblies = useAuctionQuery(['assemblies'], ({ id }) => getAssemblies(id));
  const makes = useItemList(MAKE);

  if (user && assemblies.data && makes.data)
    return <PreferenceEditor user={user} assemblies={assemblies.data} makes={makes.data} />;
  return (
    <PreferenceFrame>
      {assemblies.isLoading || makes.isLoading ? <Loader loading /> : <LoadFailure />}
    </PreferenceFrame>
  );
}
