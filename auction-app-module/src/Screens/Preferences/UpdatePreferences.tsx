import { getPreferences } from '../../Api/preferences';
import { MAKE } from '../../Constants/Constants';
import { useAuctionQuery } from '../../Requests/useAuctionQuery';
import { useItemList } from '../../Requests/useItemList';
import { useAuctionUser } from '../../State/useAuctionSelector';
import { Loader } from '../../Widgets/Loader';
import { LoadFailure } from '../../Widgets/LoadFailure';
import { PreferenceEditor } from './PreferenceEditor';
import { PreferenceFrame } from './PreferenceFrame';

/** Makes a buying preference or changes one, once the makes and the specifications to choose from are there. */
export function UpdatePreferences() {
  const user = useAuctionUser();
  const account = useAuctionQuery(['assemblies'], ({ id }) => getPreferences(id));
  const makes = useItemList(MAKE);
  const assemblies = account.data?.assemblies;

  if (user && assemblies && makes.data)
    return <PreferenceEditor user={user} assemblies={assemblies} makes={makes.data} />;
  return (
    <PreferenceFrame>
      {account.isLoading || makes.isLoading ? <Loader loading /> : <LoadFailure />}
    </PreferenceFrame>
  );
}
