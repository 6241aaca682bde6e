import { Box, Button, ButtonText } from '#/components/kit';
import type { OptionItem } from '#/core/vocabulary';
import { OptionsList, type OptionsListProps } from './OptionsList';
import { LIST_LEAST, useSelection } from './selection';

export interface StagedListProps extends Omit<OptionsListProps, 'isPage'> {
  applyLabel: string;
  onClose: () => void;
  /** The staged selection, once the user applies it. */
  onApply: (selection: OptionItem[]) => void;
}

/** The list over its one button. It is drawn afresh at every opening, so what was staged but not applied is forgotten. */
export function StagedList({ selectedItems, applyLabel, onApply, onClose, ...list }: StagedListProps) {
  const [staged, setStaged] = useSelection(selectedItems);
  const isEmpty = !staged.length;
  return (
    <>
      <Box my="$2" minH={LIST_LEAST} flexShrink={1}>
        <OptionsList {...list} selectedItems={staged} onApply={setStaged} />
      </Box>
      <Button
        testID="options-apply-btn"
        size="xl"
        mt="$3"
        isDisabled={isEmpty}
        opacity={isEmpty ? 0.5 : 1}
        onPress={() => {
          onApply([...staged]);
          onClose();
        }}
      >
        <ButtonText fontFamily="$heading" variant="large" color="$singletons50">
          {applyLabel}
        </ButtonText>
      </Button>
    </>
  );
}
