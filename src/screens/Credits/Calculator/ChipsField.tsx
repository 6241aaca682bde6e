import { Chip } from '#/components/Chip';
import { FormField } from '#/components/Form';
import type { OptionItem } from '#/core/vocabulary';
import { ChoiceRow } from '#/features/credits/FormPage';

interface ChipsFieldProps {
  label: string;
  options: OptionItem[];
  /** The key of the chosen option. */
  value: string;
  onChange: (key: string) => void;
  /** Of each chip. */
  testID: string;
}

export function ChipsField({ label, options, value, onChange, testID }: ChipsFieldProps) {
  return (
    <FormField label={label}>
      <ChoiceRow>
        {options.map(({ key, text }) => (
          <Chip
            key={key}
            testID={testID}
            text={text}
            my="$0"
            mr="$0"
            isActive={key === value}
            onPress={() => onChange(key)}
          />
        ))}
      </ChoiceRow>
    </FormField>
  );
}
