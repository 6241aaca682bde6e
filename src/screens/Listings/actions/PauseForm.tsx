import { useState } from 'react';
import { Text, Textarea, TextareaInput, VStack } from '#/components/kit';
import { translate } from '#/core/texts';
import { WebMenuForm } from './WebMenuForm';

const REASONS = ['deposit_taken', 'car_maintainence', 'other'] as const;
type Reason = (typeof REASONS)[number];

/** Asks why a listing is paused. "Other" is no reason yet: the dealer's own words are. */
export function PauseForm({ setReason }: { setReason: (reason: string) => void }) {
  const [chosen, setChosen] = useState<Reason>();

  const choose = (reason: Reason) => {
    if (reason === chosen) return;
    setChosen(reason);
    setReason(reason === 'other' ? '' : reason);
  };

  return (
    <VStack w="$full" gap="$2" mb="$1">
      <Text variant="paragraph" color="$grey800">
        {translate('deactivate_listing_msg')}
      </Text>
      <Text mt="$2" fontFamily="$heading" color="$grey1000">
        {translate('reason_deactivation')}
      </Text>
      <WebMenuForm data={REASONS} selectedValue={chosen} onSelectValue={choose} />
      {chosen === 'other' ? (
        <Textarea h={100} w="$full">
          <TextareaInput
            multiline
            textAlignVertical="top"
            accessibilityLabel={translate('specify_reason')}
            placeholder={translate('specify_reason')}
            onChangeText={setReason}
          />
        </Textarea>
      ) : null}
    </VStack>
  );
}
