import { useNavigation } from '@react-navigation/native';
import { useRef, useState } from 'react';
import type { ScrollView } from 'react-native';
import { preferenceEvent } from '../../Analytics/eventParams';
import { QJA_PREFERENCES_UPDATE } from '../../Analytics/events';
import { triggerEvent } from '../../Analytics/triggerEvent';
import { savePreference } from '../../Api/preferences';
import { PREFERENCES_LISTING, type UPDATE_PREFERENCES } from '../../Constants/RouteNames';
import { RenderFilterAccordingToType } from '../../Filters/RenderFilterAccordingToType';
import { useFilterForm } from '../../Filters/useFilterForm';
import { getMakeIconsArray } from '../../Helpers/getMakeIconsArray';
import { getPreferencesInitialValues, resetPreference } from '../../Helpers/getPreferencesInitialValues';
import { showSuccess } from '../../Helpers/showToastMessage';
import { navigateUsingHook } from '../../Navigation/navigateUsingHook';
import { useParams } from '../../Navigation/params';
import type { Assembly, BuyingPreference, ListItem } from '../../Records/BuyingPreference';
import type { PreferenceForm } from '../../Records/FilterField';
import { useAuctionMutation } from '../../Requests/useAuctionMutation';
import type { AuctionUser } from '../../State/AuctionStore';
import { translate } from '../../Translations/translate';
import { Button } from '../../Widgets/Button';
import { BottomBar, FormScroll } from '../../Widgets/Inputs/FormScroll';
import { PreferenceFrame } from './PreferenceFrame';
import { useKeepPreferences } from './useKeepPreferences';

interface PreferenceEditorProps {
  user: AuctionUser;
  /** Nothing for a new one. */
  preference?: BuyingPreference;
  assemblies: Assembly[];
  makes: ListItem[];
}

export function PreferenceEditor({ user, preference, assemblies, makes }: PreferenceEditorProps) {
  const navigation = useNavigation();
  const keepPreferences = useKeepPreferences();
  const { totalLength } = useParams<typeof UPDATE_PREFERENCES>();
  const form = useFilterForm(
    getPreferencesInitialValues(preference, { assembliesData: assemblies }, totalLength),
  );
  const [lacksTitle, setLacksTitle] = useState(false);
  const page = useRef<ScrollView>(null);

  const [handleSubmit, { isLoading: isSaving }] = useAuctionMutation(
    (values: PreferenceForm) => savePreference(values, user, preference?.id),
    {
      onSuccess: async ({ preferences, message }) => {
        triggerEvent(QJA_PREFERENCES_UPDATE, preferenceEvent(user, QJA_PREFERENCES_UPDATE));
        // After a save there is at least one: an answer without any has left them out.
        await keepPreferences(preferences?.length ? preferences : undefined);
        showSuccess(message || translate('UpdatePreferences.Preference_Updated_Successfully'));
        // Whoever has gone on stays there. A return to the form must not save the same once more.
        if (!navigation.isFocused())
          await new Promise<unknown>(back => navigation.addListener('focus', back));
        navigateUsingHook(navigation, PREFERENCES_LISTING);
      },
    },
  );

  const onSubmit = () => {
    const values = form.finish();
    setLacksTitle(!values.title.selectedValue);
    if (values.title.selectedValue) void handleSubmit(values);
    else page.current?.scrollTo({ y: 0 });
  };

  return (
    <PreferenceFrame onReset={isSaving ? undefined : () => form.replace(resetPreference(form.values))}>
      <FormScroll
        ref={page}
        isSending={isSaving}
        footer={
          <BottomBar>
            <Button testID="save-preference" loading={isSaving} disabled={isSaving} onPress={onSubmit}>
              {translate('UpdatePreferences.Save_Preferences')}
            </Button>
          </BottomBar>
        }
      >
        {Object.values(form.values).map(field => (
          <RenderFilterAccordingToType
            key={field.key}
            item={field}
            form={form}
            titleError={lacksTitle ? translate('UpdatePreferences.titleError') : undefined}
            makeDataList={getMakeIconsArray(makes)}
          />
        ))}
      </FormScroll>
    </PreferenceFrame>
  );
}
