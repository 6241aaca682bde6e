/*
 * Styles a row of tabs with their icons and titles, and the panels that belong to them. The tab
 * carries the size and the states; the empty records add no style of their own.
 */
import { styleRecord } from '../record';

export const Tabs = styleRecord({});

export const TabsTabList = styleRecord({ flexDirection: 'row', alignSelf: 'flex-start', rounded: '$full' });

/**
 * Only `md` is listed: another size name selects nothing and leaves the tab without this padding
 * and without the `_text` sizes for its title.
 */
export const TabsTab = styleRecord({
  bg: 'transparent',
  variants: { size: { md: { px: '$4', py: '$2', _text: { fontSize: '$md', lineHeight: '$md' } } } },
  defaultProps: { size: 'md' },
  ':hover': { borderRadius: '$full' },
  ':active': { borderRadius: '$full' },
  ':focus': { borderRadius: '$full' },
  ':disabled': { opacity: 0.5 },
  _web: { outlineWidth: 0 },
  _dark: {
    ':hover': { bg: '$backgroundLight500' },
    ':active': { bg: '$backgroundLight400' },
    ':focus': { bg: '$backgroundLight400' },
  },
});

export const TabsTabIcon = styleRecord({
  alignItems: 'center',
  justifyContent: 'center',
  display: 'flex',
  mr: 12,
});

export const TabsTabTitle = styleRecord({ fontFamily: '$body' });

export const TabsTabPanels = styleRecord({});

export const TabsTabPanel = styleRecord({});
