import { Overlay } from '@sellvane/platform/overlay/Overlay';
import { useAnchor } from '@sellvane/platform/overlay/useAnchor';
import { useState } from 'react';
import { Pressable, StyleSheet, View } from 'react-native';
import { IC_EDIT_NEW, IC_NEW_DELELTE, IC_NEW_MENU } from '../Assets/Images';
import { Colors } from '../Theme/Colors';
import { MetricsSizes } from '../Theme/sizes';
import { translate } from '../Translations/translate';
import { CustomFontTextView } from '../Widgets/CustomFontTextView';
import { ClickableIcon, Icon } from '../Widgets/Icon';
import { Spinner } from '../Widgets/Spinner';
import { dividerStyle } from '../Widgets/styles';

const WIDTH = 150;

interface PreferenceMenuProps {
  onEdit: () => void;
  onDelete: () => void;
  isDeleting: boolean;
}

/** The dots of a card and their menu, which goes with its card. */
export function PreferenceMenu({ onEdit, onDelete, isDeleting }: PreferenceMenuProps) {
  const { anchor, measure, onLayout, box, top } = useAnchor({ gap: 0 });
  const [isOpen, setOpen] = useState(false);
  const close = () => setOpen(false);

  return (
    <View ref={anchor} collapsable={false}>
      <ClickableIcon
        img={IC_NEW_MENU}
        size={18}
        label={translate('Controls.options')}
        testID="preference-menu"
        onPress={() => measure(() => setOpen(true))}
      />
      <Overlay isOpen={isOpen} label={translate('Controls.options')} onClose={close} leaving={0}>
        <Pressable
          aria-hidden
          focusable={false}
          testID="overlay-backdrop"
          style={StyleSheet.absoluteFill}
          onPress={close}
        />
        <View
          role="menu"
          onLayout={onLayout}
          style={[styles.menu, { top, left: box.start + box.width - WIDTH }]}
        >
          <Pressable
            role="menuitem"
            style={styles.entry}
            onPress={() => {
              close();
              onEdit();
            }}
          >
            <Icon img={IC_EDIT_NEW} size={18} />
            <CustomFontTextView>{translate('Common.edit')}</CustomFontTextView>
          </Pressable>
          <Pressable
            role="menuitem"
            disabled={isDeleting}
            style={[styles.entry, dividerStyle]}
            onPress={onDelete}
          >
            {isDeleting ? <Spinner size={18} /> : <Icon img={IC_NEW_DELELTE} size={18} />}
            <CustomFontTextView>{translate('Common.delete')}</CustomFontTextView>
          </Pressable>
        </View>
      </Overlay>
    </View>
  );
}

const styles = StyleSheet.create({
  menu: {
    position: 'absolute',
    width: WIDTH,
    borderRadius: 8,
    backgroundColor: Colors.white,
    boxShadow: '0 2px 12px rgba(0, 0, 0, 0.18)',
  },
  entry: {
    height: 46,
    flexDirection: 'row',
    alignItems: 'center',
    gap: MetricsSizes.regular,
    paddingHorizontal: MetricsSizes.large,
  },
});
