import type { ReactElement, ReactNode } from 'react';
import { KeyboardAvoidingView, StyleSheet } from 'react-native';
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
import { isIOS } from '#/core/device';

interface FormProps {
  children: ReactNode;
  buttonTitle: string;
  onSubmit: () => void;
  /** The submitted request is running. */
  isLoading?: boolean;
  buttonProps?: ButtonProps;
  /** Drawn after the button's label. */
  endIcon?: ReactElement;
  isButtonVisible?: boolean;
  scrollViewProps?: ScrollViewProps;
  /** Keeps the button clear of the window's lower edge. */
  withBottomSpacing?: boolean;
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
}: FormProps) {
  const insets = useSafeAreaInsets();
  return (
    <KeyboardAvoidingView
      style={styles.column}
      behavior="padding"
      keyboardVerticalOffset={isIOS ? insets.top + 44 : 0}
    >
      <ScrollView
        flex={1}
        keyboardShouldPersistTaps="handled"
        showsVerticalScrollIndicator={false}
        {...scrollViewProps}
      >
        {children}
      </ScrollView>
      {isButtonVisible ? (
        <Box pt="$3" pb={withBottomSpacing ? Math.max(insets.bottom, 16) : 0}>
          <Button
            size="xl"
            onPress={onSubmit}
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
});
