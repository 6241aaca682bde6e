/*
 * Shows sections that open and close under their headings. Accordion keeps the list of open values
 * and shares it through one context; each item turns that into its own open state and toggle in a
 * second context, which the trigger, icon and content read. A press goes up the same way, from the
 * trigger through the item to the list, and the new list comes back down on the next render.
 */
import { createContext, type ReactNode, use, useId, useState } from 'react';
import { Text as PlainText, View as PlainView, type ViewProps } from 'react-native';
import { ChevronDownIcon, ChevronUpIcon, iconPart } from './glyph';
import * as records from './records';
import { type Styled, styled } from './styled';
import { styledPressable, type StyledPressableProps } from './styledPressable';

interface Sections {
  open: readonly string[];
  toggle: (value: string) => void;
  isDisabled?: boolean;
}

interface Section {
  isOpen: boolean;
  toggle: () => void;
  isDisabled?: boolean;
  /** Ties the trigger to its content for screen readers. */
  contentId: string;
}

/**
 * These defaults serve parts used outside their parent: they stay closed, and a press does
 * nothing.
 */
const SectionsContext = createContext<Sections>({ open: [], toggle: () => {} });
const SectionContext = createContext<Section>({ isOpen: false, toggle: () => {}, contentId: '' });

const Frame = styled(PlainView, [records.Accordion], { isWhole: true });
const ItemFrame = styled(PlainView, [records.AccordionItem], { part: '_item' });

export interface AccordionProps extends Styled<typeof PlainView> {
  /** Whether opening a section closes the one that was open. */
  type?: 'single' | 'multiple';
  /** The sections that are open at first. */
  defaultValue?: readonly string[];
  /** Without it, they open and close by themselves. */
  value?: readonly string[];
  /**
   * Gets the whole new list, not just the section that was pressed.
   */
  onValueChange?: (value: string[]) => void;
}

export function Accordion({
  type = 'single',
  defaultValue = [],
  value,
  onValueChange,
  isDisabled,
  ...props
}: AccordionProps) {
  // The default is read on the first render; later changes to it have no effect.
  const [ownValue, setOwnValue] = useState(defaultValue);
  // A given value wins, even an empty list.
  const open = value ?? ownValue;

  const toggle = (section: string) => {
    // With a and b open in multiple, pressing b leaves a, and pressing c gives a, b, c. With a
    // open in single, pressing b gives b alone, and pressing a gives an empty list.
    const others = type === 'single' ? [] : open.filter(each => each !== section);
    const next = open.includes(section) ? others : [...others, section];
    // Under a given value this has no visible effect; the owner has to pass the new list back.
    setOwnValue(next);
    onValueChange?.(next);
  };

  return (
    <SectionsContext value={{ open, toggle, isDisabled }}>
      <Frame {...props} />
    </SectionsContext>
  );
}

export interface AccordionItemProps extends Styled<typeof PlainView> {
  /**
   * Names the section in the open list, so two items with the same value open and close together.
   */
  value: string;
}

/**
 * The item's own isDisabled comes first, so false keeps one section usable in a disabled
 * accordion.
 */
export function AccordionItem({ value, isDisabled, ...props }: AccordionItemProps) {
  const sections = use(SectionsContext);
  const contentId = useId();
  return (
    <SectionContext
      value={{
        isOpen: sections.open.includes(value),
        toggle: () => sections.toggle(value),
        isDisabled: isDisabled ?? sections.isDisabled,
        contentId,
      }}
    >
      <ItemFrame {...props} />
    </SectionContext>
  );
}

function Header(props: ViewProps) {
  // Level 3 is a default that the caller's props can replace.
  return <PlainView role="heading" {...{ 'aria-level': 3 }} {...props} />;
}
export const AccordionHeader = styled(Header, [records.AccordionHeader]);

const Trigger = styledPressable([records.AccordionTrigger], {}, { role: 'button' });

export function AccordionTrigger(props: StyledPressableProps) {
  // Closed content is not rendered, so aria-controls is left out until there is an element with
  // that id. The caller's props come last: an onPress given here replaces the toggle.
  const { isOpen, toggle, isDisabled, contentId } = use(SectionContext);
  return (
    <Trigger
      aria-expanded={isOpen}
      {...{ 'aria-controls': isOpen ? contentId : undefined }}
      isDisabled={isDisabled}
      onPress={toggle}
      {...props}
    />
  );
}

export const AccordionTitleText = styled(PlainText, [records.Text, records.AccordionTitleText], {
  part: '_titleText',
});

const Chevron = iconPart(records.AccordionIcon, { part: '_icon' });

export function AccordionIcon(props: Parameters<typeof Chevron>[0]) {
  const { isOpen } = use(SectionContext);
  return <Chevron as={isOpen ? ChevronUpIcon : ChevronDownIcon} {...props} />;
}

const Content = styled(PlainView, [records.AccordionContent]);

export function AccordionContent(props: Styled<typeof PlainView> & { children?: ReactNode }) {
  const { isOpen, contentId } = use(SectionContext);
  // Closing unmounts the content, so any state inside it is lost. A nativeID from the caller would
  // break the tie to the trigger.
  return isOpen ? <Content nativeID={contentId} {...props} /> : null;
}

export const AccordionContentText = styled(PlainText, [records.Text, records.AccordionContentText], {
  part: '_contentText',
});
