import { Icon } from '#/components/Icon';
import { Input, InputChosen, InputSlot } from '#/components/kit';
import { Options, type OptionsProps } from '#/components/Options';
import type { OptionItem } from '#/core/vocabulary';
import { FormField } from './FormField';

interface PickerFieldProps {
  label: string;
  placeholder: string;
  options: OptionItem[];
  /** The key of the chosen option; empty without one. */
  value: string;
  onChange: (key: string) => void;
  error?: string;
  isDisabled?: boolean;
  testID: string;
  /** How its list is searched, and reset. */
  picker?: Pick<OptionsProps, 'filterable' | 'placeholder' | 'isChangeOnType' | 'reset'>;
  /** The label is only the list's title. */
  hidesLabel?: boolean;
}

/** A field whose value is picked from a list. */
export function PickerField({
  label,
  placeholder,
  options,
  value,
  onChange,
  error,
  isDisabled = false,
  testID,
  picker,
  hidesLabel,
}: PickerFieldProps) {
  const selected = options.filter(({ key }) => key === value);
  const text = selected[0]?.text;
  return (
    <FormField label={hidesLabel ? undefined : label} error={error}>
      <Options
        {...picker}
        title={label}
        dataList={options}
        selectedItems={selected}
        onApply={([choice]) => {
          if (choice?.key) onChange(choice.key);
        }}
        handlerProps={{
          testID,
          isDisabled,
          accessibilityLabel: [label, text ?? placeholder].join(', '),
        }}
        handler={() => (
          <Input minH="$12" isDisabled={isDisabled} pointerEvents="none" aria-hidden>
            <InputChosen numberOfLines={2} value={text} placeholder={placeholder} />
            <InputSlot pe="$3">
              <Icon name="keyboard-arrow-down" size="md" />
            </InputSlot>
          </Input>
        )}
      />
    </FormField>
  );
}
