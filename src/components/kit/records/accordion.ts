/*
 * Describes the accordion as a root record and one record for each part. What depends on size,
 * variant or colour mode sits in the root, under part keys such as `_titleText`, and the parts'
 * own records hold what stays the same in all of them.
 */
import { type StyleEntries, styleRecord } from '../record';

/**
 * One token name serves two tables: `$md` is read from the font sizes for `fontSize` and from the
 * line heights for `lineHeight`, so it must exist in both.
 */
const sized = (size: '$sm' | '$md' | '$lg'): StyleEntries => ({
  _titleText: { fontSize: size, fontFamily: '$body', fontWeight: '$bold', lineHeight: size },
  _contentText: { fontSize: size, fontFamily: '$body', fontWeight: '$normal', lineHeight: size },
});

/**
 * In dark mode the filled variant makes the container transparent and colours the items instead.
 */
export const Accordion = styleRecord({
  width: '$full',
  _icon: { color: '$textLight900' },
  _titleText: { color: '$textLight900' },
  _contentText: { color: '$textLight700' },
  variants: {
    size: { sm: sized('$sm'), md: sized('$md'), lg: sized('$lg') },
    variant: {
      filled: {
        backgroundColor: '$white',
        shadowColor: '$backgroundLight900',
        shadowOffset: { width: 0, height: 3 },
        shadowRadius: 8,
        shadowOpacity: 0.2,
        elevation: 10,
        _item: { backgroundColor: '$backgroundLight0' },
        _dark: { backgroundColor: 'transparent', _item: { backgroundColor: '$backgroundDark950' } },
      },
      unfilled: {
        shadowColor: 'transparent',
        shadowOffset: { width: 0, height: 0 },
        _item: { backgroundColor: 'transparent' },
      },
    },
  },
  defaultProps: { size: 'md', variant: 'filled' },
  _dark: {
    _icon: { color: '$textDark50' },
    _titleText: { color: '$textDark50' },
    _contentText: { color: '$textDark200' },
  },
});

/**
 * Empty because the item backgrounds come from `_item` in the root's variants.
 */
export const AccordionItem = styleRecord({});

export const AccordionHeader = styleRecord({ mx: '$0', my: '$0' });

/**
 * With the outline removed on the web, the background under `:focusVisible` is what shows keyboard
 * users where they are.
 */
export const AccordionTrigger = styleRecord({
  width: '$full',
  py: '$5',
  px: '$5',
  flexDirection: 'row',
  justifyContent: 'space-between',
  alignItems: 'center',
  ':disabled': { opacity: 0.4, _web: { cursor: 'not-allowed' } },
  ':focusVisible': { _light: { bg: '$backgroundLight50' }, _dark: { bg: '$backgroundDark900' } },
  _web: { outlineWidth: 0 },
});

/**
 * Takes the free width of the row, which pushes what follows to its end.
 */
export const AccordionTitleText = styleRecord({ flex: 1, textAlign: 'left' });

export const AccordionIcon = styleRecord({ props: { size: 'md' } });

export const AccordionContent = styleRecord({ px: '$5', mt: '$2', pb: '$5' });

export const AccordionContentText = styleRecord({});
