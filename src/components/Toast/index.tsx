/*
 * Turns toast requests from the store into toasts on the screen. The effect runs for each new
 * request record and calls show, which empties the store's request, drops it if the last toast is
 * still up, and otherwise hands a GeneralToast to the toasts service. The ref holds the id of the
 * last toast, which is how a later request finds out whether the place is free.
 */
import { useEffect, useEffectEvent, useRef } from 'react';
import { CloseButton } from '#/components/CloseButton';
import { Icon } from '#/components/Icon';
import { Alert, AlertText, Box, HStack, timeToRead, toasts, VStack } from '#/components/kit';
import { useAppDispatch, useAppSelector } from '#/core/state/hooks';
import { clearToast, type ToastState } from '#/core/state/toastState';

/** Longer texts stay longer. */
const LEAST_DURATION = 6000;

const glyphColors = { error: '$error600', warning: '$warning600', success: '$success600' } as const;

type ToastTexts = Pick<ToastState, 'toastType' | 'toastTitle' | 'toastMsg'>;

/** Shows the global toast, one at a time: a request made while one is on screen is dropped. */
export function Toast() {
  const request = useAppSelector(state => state.toastState);
  const dispatch = useAppDispatch();
  const shown = useRef('');

  const show = useEffectEvent(() => {
    // Cleared before the check, so that a dropped request does not stay in the store to turn up
    // later.
    dispatch(clearToast());
    if (toasts.isActive(shown.current)) return;

    // Only the parts that exist count towards the reading time; a missing title leaves no blank
    // line.
    const text = [request.toastTitle, request.toastMsg].filter(Boolean).join('\n');
    // A reading time of 4000 is raised to 6000, one of 9000 stays. Errors and warnings wait for
    // the user's return, successes do not.
    const id = toasts.show({
      placement: request.toastPlacement || 'top',
      takesTaps: true,
      duration: Math.max(LEAST_DURATION, timeToRead(text)),
      waitsForReturn: request.toastType !== 'success',
      text,
      // Draws from the request captured here, so clearing the store does not empty a toast on
      // screen.
      render: () => <GeneralToast {...request} onClose={() => toasts.close(id)} />,
    });
    shown.current = id;
  });
  // Each request is a record of its own: one may follow in the same moment in which the last one is closed.
  useEffect(() => {
    if (request.showToast) show();
  }, [request]);

  return null;
}

function GeneralToast({ toastType, toastTitle, toastMsg, onClose }: ToastTexts & { onClose: () => void }) {
  return (
    <Box pointerEvents="box-none" alignItems="center">
      <Alert mx="$4" maxWidth={560} action={toastType} testID="general-toast">
        <HStack w="$full" alignItems="center">
          <Icon name="info" mr="$3" color={glyphColors[toastType]} />
          <VStack flex={1}>
            {toastTitle ? (
              <AlertText fontFamily="$medium" fontSize={16}>
                {toastTitle}
              </AlertText>
            ) : null}
            {toastMsg ? (
              <AlertText color="$coolGray800" numberOfLines={4}>
                {toastMsg}
              </AlertText>
            ) : null}
          </VStack>
          <CloseButton
            testID="general-toast-close-btn"
            ml="$3"
            borderWidth="$0"
            pressedBgColor="$grey100"
            onPress={onClose}
          />
        </HStack>
      </Alert>
    </Box>
  );
}
