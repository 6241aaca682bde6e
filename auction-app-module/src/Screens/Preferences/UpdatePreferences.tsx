/*
 * Gathers what the preference editor needs and mounts it when the user, the form data and the
 * makes are all there. Until then the same frame holds a loader or, once neither query is loading,
 * a failure notice.
 */
import { getPreferenceForm } from '../../Api/preferences';
import { MAKE } from '../../Constants/Constants';
import type { UPDATE_PREFERENCES } from '../../Constants/RouteNames';
import { useParams } from '../../Navigation/params';
import { useAuctionQuery } from '../../Requests/useAuctionQuery';
import { useItemList } from '../../Requests/useItemList';
import { useAuctionUser } from '../../State/hooks';
import { Loader } from '../../Widgets/Loader';
import { LoadFailure } from '../../Widgets/LoadFailure';
import { PreferenceEditor } from './PreferenceEditor';
import { PreferenceFrame } from './PreferenceFrame';

/** Makes a buying preference or changes one, once that and the makes and specifications to choose from are there. */
export function UpdatePreferences() {
  const user = useAuctionUser();
  const opened = useParams<typeof UPDATE_PREFERENCES>().preference;
  const form = useAuctionQuery(['preference form'], ({ id }) => getPreferenceForm(id));
  const makes = useItemList(MAKE);

  if (user && form.data && makes.data) {
    const { assemblies, preferences } = form.data;
    // The freshly read record wins over the copy passed with the route, which may be older. If the
    // answer lacks that id the route's copy is used; with no preference in the route the result is
    // undefined.
    const preference = preferences?.find(({ id }) => id === opened?.id) ?? opened;
    return <PreferenceEditor {...{ user, preference, assemblies }} makes={makes.data} />;
  }
  return (
    <PreferenceFrame>
      {form.isLoading || makes.isLoading ? <Loader loading /> : <LoadFailure />}
    </PreferenceFrame>
  );
}
