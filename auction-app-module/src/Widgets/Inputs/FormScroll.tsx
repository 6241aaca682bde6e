import { ScrollView } from '@sellvane/platform/lists/scrollers';
import { useFieldInSight } from '@sellvane/platform/useFieldInSight';
import { useRoomForButton } from '@sellvane/platform/useRoomForButton';
import { type ReactNode, type Ref, useImperativeHandle } from 'react';
import { KeyboardAvoidingView, StyleSheet, View } from 'react-native';
import { Colors } from '../../Theme/Colors';
import { MetricsSizes } from '../../Theme/sizes';
import { useColumn } from '../column';
import { dividerStyle } from '../styles';

interface FormScrollProps {
  footer?: ReactNode;
  background?: string;
  /** What was entered is being sent: it stands there in grey, since a change would not be in it. */
  isSending?: boolean;
  ref?: Ref<ScrollView>;
  children: ReactNode;
}

/**
 * Fields that scroll, and what stays under them wherever there is room, clear of the keyboard. It belongs directly in the
 * screen's frame.
 */
export function FormScroll({ footer, background, isSending, ref, children }: FormScrollProps) {
  const { ref: page, ...fieldInSight } = useFieldInSight();
  const { reach, column } = useColumn();
  const { hasRoom, onLayout } = useRoomForButton();
  useImperativeHandle(ref, () => page.current!);
  return (
    <KeyboardAvoidingView behavior="padding" style={styles.page}>
      <View style={styles.page} onLayout={onLayout}>
        <ScrollView
          ref={page}
          {...fieldInSight}
          style={reach}
          contentContainerStyle={[styles.content, column, { backgroundColor: background }]}
        >
          <View
            style={[styles.fields, isSending && styles.sending]}
            pointerEvents={isSending ? 'none' : undefined}
            aria-hidden={isSending}
            {...{ inert: isSending }}
          >
            {children}
          </View>
          {hasRoom ? null : footer}
        </ScrollView>
        {hasRoom ? footer : null}
      </View>
    </KeyboardAvoidingView>
  );
}

/** Holds the buttons under a form or a list. */
export const BottomBar = ({ children }: { children: ReactNode }) => (
  <View style={styles.bar}>{children}</View>
);

const styles = StyleSheet.create({
  page: { flex: 1 },
  content: { flexGrow: 1 },
  fields: { flexGrow: 1, paddingHorizontal: MetricsSizes.large, paddingBottom: MetricsSizes.extraLarge },
  sending: { opacity: 0.5 },
  bar: {
    ...dividerStyle,
    paddingHorizontal: MetricsSizes.large,
    paddingVertical: MetricsSizes.xxregular,
    backgroundColor: Colors.white,
    boxShadow: '0 -2px 6px rgba(0, 0, 0, 0.04)',
  },
});
