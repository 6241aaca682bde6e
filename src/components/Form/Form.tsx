import { useOnce } from '@sellvane/platform/requests/useOnce';
import { HeaderHeightContext } from '@react-navigation/elements';
import { type ReactElement, type ReactNode, use } from 'react';
import { Keyboard, KeyboardAvoidingView, StyleSheet } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import {
  Box,
  Button,
  type ButtonProps,
  ButtonSpinner,
  ButtonText,
  ScrollView,
  type ScrollViewProps,
} from '#/components/kit';
import { useIsLargeLayout } from '#/core/palette';
import { useFieldInSight } from './useFieldInSight';

interface FormProps {
  children: ReactNode;
  buttonTitle: string;
  /** While the promise that it may return is pending, the button does nothing. */
  onSubmit: () => unknown;
  /** The submitted request is running. */
  isLoading?: boolean;
  buttonProps?: ButtonProps;
  /** Drawn after the button's label. */
  endIcon?: ReactElement;
  isButtonVisible?: boolean;
  scrollViewProps?: ScrollViewProps;
  /** Keeps the button clear of the window's lower edge. */
  withBottomSpacing?: boolean;
  /** For a short page without a header: a large window has it in its middle. */
  isCentered?: boolean;
}

/** A scrolling page of fields with one main button, which stays in sight above the keyboard. */
export function Form({
  children,
  buttonTitle,
  onSubmit,
  isLoading = false,
  buttonProps,
  endIcon,
  isButtonVisible = true,
  scrollViewProps,
  withBottomSpacing = true,
  isCentered,
}: FormProps) {
  const insets = useSafeAreaInsets();
  const isLarge = useIsLargeLayout();
  const headerHeight = use(HeaderHeightContext) ?? 0;

  const fieldInSight = useFieldInSight();
  const [submit] = useOnce(() => {
    // It would hide what the form has to say at the lower edge of the window.
    Keyboard.dismiss();
    return onSubmit();
  });

  return (
    <KeyboardAvoidingView
      style={[styles.column, isLarge && isCentered && styles.centered]}
      behavior="padding"
      // The form's place is measured from the header, the keyboard's from the top of the window.
      keyboardVerticalOffset={headerHeight}
    >
      <ScrollView
        {...fieldInSight}
        // In a large window the button follows the fields.
        flexGrow={isLarge ? 0 : 1}
        flexShrink={1}
        keyboardShouldPersistTaps="handled"
        showsVerticalScrollIndicator={false}
        {...scrollViewProps}
      >
        {children}
      </ScrollView>
      {isButtonVisible ? (
        <Box pt={isLarge ? '$6' : '$3'} pb={withBottomSpacing ? Math.max(insets.bottom, 16) : 0}>
          <Button
            size="xl"
            onPress={submit}
            aria-busy={isLoading}
            {...buttonProps}
            isDisabled={isLoading || buttonProps?.isDisabled}
          >
            {isLoading ? (
              <ButtonSpinner />
            ) : (
              <>
                <ButtonText fontFamily="$heading" fontSize={16}>
                  {buttonTitle}
                </ButtonText>
                {endIcon}
              </>
            )}
          </Button>
        </Box>
      ) : null}
    </KeyboardAvoidingView>
  );
}

const styles = StyleSheet.create({
  // Long lines and wide fields are hard to follow in a large window.
  column: { flex: 1, width: '100%', maxWidth: 560, alignSelf: 'center' },
  centered: { justifyContent: 'center' },
});
