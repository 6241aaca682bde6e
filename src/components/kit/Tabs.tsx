/*
 * Draws a row of tabs and the panel that belongs to the chosen one. Tabs keeps the chosen value
 * and shares it, together with an id and a function to change it, through a context; tabs and
 * panels find each other by having the same value. A press on a tab updates that context, and the
 * panels then decide whether to draw.
 */
import { createContext, use, useId, useState } from 'react';
import { Text as PlainText, View as PlainView, type ViewProps } from 'react-native';
import { choiceKeys } from './choiceKeys';
import type { StyleRecord } from './record';
import * as records from './records';
import { type Styled, styled } from './styled';
import { styledPressable, type StyledPressableProps } from './styledPressable';

interface TabSet {
  id: string;
  value?: string;
  choose: (value: string) => void;
}

const TabSetContext = createContext<TabSet>({ id: '', choose: () => {} });

const Frame = styled(PlainView, [records.Tabs]);

export interface TabsProps extends Styled<typeof PlainView> {
  /** The tab that is chosen at first. */
  defaultValue?: string;
  /** Without it, the tabs change by themselves. */
  value?: string;
  onValueChange?: (value: string) => void;
}

export function Tabs({ defaultValue, value, onValueChange, ...props }: TabsProps) {
  const id = useId();
  const [ownValue, setOwnValue] = useState(defaultValue);
  // The own value is stored even when the caller gives one, though the caller's wins for as long
  // as it is set.
  const choose = (next: string) => {
    setOwnValue(next);
    onValueChange?.(next);
  };
  return (
    <TabSetContext value={{ id, value: value ?? ownValue, choose }}>
      <Frame {...props} />
    </TabSetContext>
  );
}

const TabList = (props: ViewProps) => <PlainView role="tablist" {...choiceKeys} {...props} />;
export const TabsTabList = styled(TabList, [records.TabsTabList]);

/**
 * Listed after the tab's own record; its nested _text part is meant for the title inside the tab.
 */
const chosen: StyleRecord = {
  ':checked': { bg: '$backgroundLight100', borderRadius: '$full', _text: { fontWeight: '$semibold' } },
  ':focusVisible': { _text: { textDecorationLine: 'underline' } },
};
const Tab = styledPressable(
  [{ flexDirection: 'row', alignItems: 'center' }, records.TabsTab, chosen],
  { isWhole: true },
  { role: 'tab' },
);

export interface TabsTabProps extends StyledPressableProps {
  value: string;
}

export function TabsTab({ value, ...props }: TabsTabProps) {
  const set = use(TabSetContext);
  const isChosen = set.value === value;
  // The caller's props come last, so an onPress given here replaces the choosing instead of adding
  // to it.
  return (
    <Tab
      nativeID={`${set.id}-${value}`}
      aria-selected={isChosen}
      isChecked={isChosen}
      onPress={() => set.choose(value)}
      {...props}
    />
  );
}

export const TabsTabTitle = styled(PlainText, [records.Text, records.TabsTabTitle], { part: '_text' });

/** Holds the glyph of a tab; its margin keeps it from the title. @public */
export const TabsTabIcon = styled(PlainView, [records.TabsTabIcon], { part: '_icon' });

export const TabsTabPanels = styled(PlainView, [records.TabsTabPanels]);

const Panel = styled(PlainView, [records.TabsTabPanel]);

export interface TabsTabPanelProps extends Styled<typeof PlainView> {
  value: string;
}

/** Its content is drawn while its tab is chosen. */
export function TabsTabPanel({ value, ...props }: TabsTabPanelProps) {
  const set = use(TabSetContext);
  // Returning null unmounts the content, so state inside a panel is lost when another tab is
  // chosen. With neither value nor defaultValue, no panel shows until a press.
  if (set.value !== value) return null;
  // Must be built exactly like the tab's nativeID, or the panel loses its label. The id from useId
  // keeps two sets with equal values apart.
  return <Panel role="tabpanel" aria-labelledby={`${set.id}-${value}`} {...props} />;
}
