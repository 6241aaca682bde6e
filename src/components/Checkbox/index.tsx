import {
  Checkbox as KitCheckbox,
  CheckboxIcon,
  CheckboxIndicator,
  type CheckboxProps,
} from '#/components/kit';

/** The kit's check box without a label. */
export function Checkbox(props: CheckboxProps) {
  return (
    <KitCheckbox bg="$white" w={18} {...props}>
      <CheckboxIndicator mr="$2">
        <CheckboxIcon />
      </CheckboxIndicator>
    </KitCheckbox>
  );
}
