import { HeaderHeightContext } from '@react-navigation/elements';
import { ShieldAfterChange } from '@sellvane/platform/overlay/ShieldAfterChange';
import { useOnce } from '@sellvane/platform/requests/useOnce';
import { isTyping } from '@sellvane/platform/typing/isTyping';
import { useFieldInSight } from '@sellvane/platform/useFieldInSight';
import { useRoomForButton } from '@sellvane/platform/useRoomForButton';
import { type ReactElement, type ReactNode, use, useEffect } from 'react';
import { Keyboard, KeyboardAvoidingView, StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import {
  Button,
  type ButtonProps,
  ButtonSpinner,
  ButtonText,
  HStack,
  ScrollView,
  type ScrollViewProps,
} from '#/components/kit';
import { column } from '#/core/styles/column';
import { translate } from '#/core/texts';
import { useIsWideWindow } from '#/core/windowSize';

interface FormProps {
  children: ReactNode;
  /** Names what is asked last, where answers bring up further questions. A new one comes into sight, unless somebody types. */
  lastQuestion?: string;
  buttonTitle: string;
  /** While the promise that it may return is pending, the button does nothing. */
  onSubmit: () => unknown;
  /** The submitted request is running. */
  isLoading?: boolean;
  buttonProps?: ButtonProps;
  /** With these, a cancel button stands beside the main one. */
  cancelProps?: ButtonProps;
  /** Drawn after the button's label. */
  endIcon?: ReactElement;
  isButtonVisible?: boolean;
  scrollViewProps?: ScrollViewProps;
  /** Keeps the button clear of the window's lower edge. */
  withBottomSpacing?: boolean;
  /** For a short page without a header: a wide window has it in its middle. */
  isCentered?: boolean;
}

/** A scrolling page of fields with one main button, which stays in sight above the keyboard wherever there is room. */
export function Form({
  children,
  lastQuestion,
  buttonTitle,
  onSubmit,
  isLoading = false,
  buttonProps,
  cancelProps,
  endIcon,
  isButtonVisible = true,
  scrollViewProps,
  withBottomSpacing = true,
  isCentered,
}: FormProps) {
  const insets = useSafeAreaInsets();
  const isWide = useIsWideWindow();
  const { hasRoom, onLayout } = useRoomForButton();
  const headerHeight = use(HeaderHeightContext) ?? 0;

  const fieldInSight = useFieldInSight();
  const page = fieldInSight.ref;
  useEffect(() => {
    if (!lastQuestion || isTyping()) return;
    // Android scrolls first, and puts the question in its place afterwards.
    const frame = requestAnimationFrame(() => page.current?.scrollToEnd());
    return () => cancelAnimationFrame(frame);
  }, [lastQuestion, page]);

  const [submit] = useOnce(() => {
    // It would hide what the form has to say at the lower edge of the window.
    Keyboard.dismiss();
    return onSubmit();
  });

  const buttons = isButtonVisible ? (
    <HStack
      style={styles.column}
      gap="$3"
      pt={isWide ? '$6' : '$3'}
      pb={withBottomSpacing ? insets.bottom + 16 : 0}
    >
      {cancelProps ? (
        <Button flex={1} size="xl" variant="outline" {...cancelProps}>
          <ButtonText fontFamily="$heading" variant="large">
            {translate('cancel')}
          </ButtonText>
        </Button>
      ) : null}
      <Button
        flex={1}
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
            <ButtonText fontFamily="$heading" variant="large">
              {buttonTitle}
            </ButtonText>
            {endIcon}
          </>
        )}
      </Button>
    </HStack>
  ) : null;

  return (
    <KeyboardAvoidingView
      style={styles.page}
      behavior="padding"
      // The form's place is measured from the header, the keyboard's from the top of the window.
      keyboardVerticalOffset={headerHeight}
    >
      <View style={[styles.page, isWide && isCentered && styles.centered]} onLayout={onLayout}>
        <ScrollView
          {...fieldInSight}
          // In a wide window the button follows the fields.
          flexGrow={isWide ? 0 : 1}
          flexShrink={1}
          showsVerticalScrollIndicator={false}
          {...scrollViewProps}
          // The window scrolls beside the column too.
          contentContainerStyle={[styles.column, scrollViewProps?.contentContainerStyle]}
        >
          {children}
          {hasRoom ? null : buttons}
        </ScrollView>
        {hasRoom ? buttons : null}
        <ShieldAfterChange of={lastQuestion} />
      </View>
    </KeyboardAvoidingView>
  );
}

const styles = StyleSheet.create({
  // Long lines and wide fields are hard to follow in a wide window.
  column: column(560),
  page: { flex: 1, width: '100%' },
  centered: { justifyContent: 'center' },
});
