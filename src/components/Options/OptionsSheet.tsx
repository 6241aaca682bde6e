import { Bottomsheet } from '#/components/Bottomsheet';
import { Text } from '#/components/kit';
import { PressableWithEffect } from '#/components/PressableWithEffect';
import { translate } from '#/core/texts';
import { StagedList, type StagedListProps } from './StagedList';

export interface OptionsPickerProps extends Omit<StagedListProps, 'applyLabel'> {
  open: boolean;
  title?: string;
  /** Clears the owner's selection; with it the sheet has a reset control. */
  reset?: () => void;
}

export function OptionsSheet({ open, title, reset, ...list }: OptionsPickerProps) {
  const { onClose } = list;
  const resetControl = () => (
    <PressableWithEffect
      testID="options-reset-btn"
      borderRadius="$sm"
      me="$3"
      onPress={() => {
        reset?.();
        onClose();
      }}
    >
      <Text p="$3" fontFamily="$body" color="$grey600">
        {translate('reset')}
      </Text>
    </PressableWithEffect>
  );
  return (
    <Bottomsheet
      open={open}
      onClose={onClose}
      containerPt={0}
      title={title}
      renderRight={reset && resetControl}
    >
      <StagedList {...list} applyLabel={translate('apply')} />
    </Bottomsheet>
  );
}
