import { type ImageSourcePropType, Pressable } from 'react-native';
import { fieldStyles } from '../Widgets/Inputs/fieldStyles';
import { FieldTitle } from '../Widgets/Inputs/FieldTitle';

interface InputSelectorViewProps {
  img?: ImageSourcePropType;
  title?: string;
  value?: string;
  onPress: () => void;
}

/** A row that names what is chosen and leads to the list to choose from. */
export function InputSelectorView({ onPress, ...line }: InputSelectorViewProps) {
  return (
    <Pressable role="button" style={fieldStyles.field} onPress={onPress}>
      <FieldTitle {...line} hasArrow />
    </Pressable>
  );
}
