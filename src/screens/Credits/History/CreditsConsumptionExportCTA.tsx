/*
 * A press on the caption opens the report sheet, which is mounted beside it and works from the
 * same open flag. While there are no rows the button is disabled and turns grey, so the sheet
 * cannot be opened from here.
 */
import { useState } from 'react';
import { Text } from '#/components/kit';
import { PressableWithEffect } from '#/components/PressableWithEffect';
import { translate } from '#/core/texts';
import { ExportConsumptionReport } from './ExportConsumptionReport';

/** Has the history sent by e-mail, once there is any. */
export function CreditsConsumptionExportCTA({ hasRows }: { hasRows: boolean }) {
  // Goes to the sheet together with its setter, which gives the sheet the means to close itself.
  const [open, setOpen] = useState(false);
  return (
    <>
      <PressableWithEffect
        testID="credits-consumption-export-btn"
        minH="$10"
        justifyContent="center"
        hitSlop={12}
        borderRadius="$sm"
        isDisabled={!hasRows}
        onPress={() => setOpen(true)}
      >
        <Text fontFamily="$heading" variant="caption" color={hasRows ? '$blue500' : '$grey300'}>
          {translate('export')}
        </Text>
      </PressableWithEffect>
      <ExportConsumptionReport open={open} setOpen={setOpen} />
    </>
  );
}
