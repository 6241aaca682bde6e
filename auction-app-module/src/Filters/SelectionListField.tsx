import { useNavigation } from '@react-navigation/native';
import { ScrollView } from '@sellvane/platform/lists/scrollers';
import { Keyboard, Pressable, StyleSheet, View } from 'react-native';
import { MAIN_FILTERS_SCREEN, MULTI_SELECTION_LIST } from '../Constants/RouteNames';
import { getNameFromSelectionObject } from '../Helpers/carNames';
import type { MakeWithLogo } from '../Helpers/getMakeIconsArray';
import { navigateUsingHook } from '../Navigation/navigateUsingHook';
import type { FilterField, MakeSelection } from '../Records/FilterField';
import { Colors } from '../Theme/Colors';
import { MetricsSizes } from '../Theme/sizes';
import { translate } from '../Translations/translate';
import { Icon } from '../Widgets/Icon';
import { fieldStyles } from '../Widgets/Inputs/fieldStyles';
import { FieldTitle } from '../Widgets/Inputs/FieldTitle';
import { Chip } from './Chip';
import { chosenMakes, isChosen, withMake, withoutMake } from './makeSelection';

const LOGO_SCALE = 1.5;

interface SelectionListFieldProps {
  field: FilterField<MakeSelection[], string[]>;
  makeDataList?: MakeWithLogo[];
  onChange: (changes: Partial<FilterField>) => void;
}

/** The makes: logos to add one with a tap, chips to take one out, and the way to the whole list. */
export function SelectionListField({ field, makeDataList = [], onChange }: SelectionListFieldProps) {
  const navigation = useNavigation();
  const { selectedValue: entries = [], selectedAllValues = false, chipView } = field;
  const chosen = chosenMakes(entries);
  const logos = makeDataList.filter(make => !isChosen(entries, make));
  const chips = selectedAllValues
    ? [{ label: translate('FilterScreen.all'), removal: { selectedAllValues: false } }]
    : chosen.map(entry => ({
        label: getNameFromSelectionObject(entry) ?? '',
        removal: { selectedValue: withoutMake(entries, entry.make) },
      }));

  const openList = () => {
    Keyboard.dismiss();
    navigateUsingHook(navigation, MULTI_SELECTION_LIST, {
      dataSource: field.data,
      selectionKey: field.key,
      route: field.navigateTo ?? MAIN_FILTERS_SCREEN,
      selectedValue: entries,
      selectAllMakes: selectedAllValues,
    });
  };

  return (
    <View style={fieldStyles.field}>
      <Pressable role="button" testID={`field-${field.key}`} hitSlop={12} onPress={openList}>
        <FieldTitle
          img={field.imgSrc}
          title={field.title}
          value={!chipView && chosen.length === 1 ? getNameFromSelectionObject(chosen[0]) : undefined}
          hasArrow
        />
      </Pressable>
      {logos.length > 0 && (
        <ScrollView
          horizontal
          showsHorizontalScrollIndicator={false}
          style={styles.strip}
          contentContainerStyle={styles.logos}
        >
          {logos.map(({ icon, style, ...make }) => (
            <Pressable
              key={make.id}
              role="button"
              aria-label={getNameFromSelectionObject({ make })}
              style={styles.logo}
              onPress={() => onChange({ selectedValue: withMake(entries, make), selectedAllValues: false })}
            >
              <Icon
                img={icon}
                style={{ width: style.width * LOGO_SCALE, height: style.height * LOGO_SCALE }}
              />
            </Pressable>
          ))}
        </ScrollView>
      )}
      {chipView && chips.length > 0 ? (
        <View style={fieldStyles.chips}>
          {chips.map(({ label, removal }, index) => (
            <Chip
              key={`${index} ${label}`}
              role="button"
              aria-label={`${translate('Controls.remove')} ${label}`}
              testID="make-chip"
              label={label}
              look="chosen"
              hasCross
              onPress={() => onChange(removal)}
            />
          ))}
        </View>
      ) : null}
    </View>
  );
}

const styles = StyleSheet.create({
  // It scrolls from edge to edge, through the form's margins.
  strip: { marginHorizontal: -MetricsSizes.large },
  logos: { gap: 8, paddingHorizontal: MetricsSizes.large },
  logo: {
    width: 72,
    height: 56,
    alignItems: 'center',
    justifyContent: 'center',
    borderWidth: 1,
    borderRadius: 8,
    borderColor: Colors.lightBorderColor,
    backgroundColor: Colors.boxBackground,
  },
});
