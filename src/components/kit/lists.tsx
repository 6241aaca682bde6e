import type { ReactNode } from 'react';
import {
  FlatList as PlainFlatList,
  type FlatListProps,
  SectionList as PlainSectionList,
  type SectionListProps,
  VirtualizedList as PlainVirtualizedList,
  type VirtualizedListProps,
} from 'react-native';
import type { KitProps } from './properties';
import * as records from './records';
import { styled } from './styled';

type Styled<ListProps> = Omit<ListProps, keyof KitProps> & KitProps;

// For short lists; long ones are drawn by FlashList, which reuses its rows.
export const FlatList = styled(PlainFlatList, [records.FlatList]) as <Item>(
  props: Styled<FlatListProps<Item>>,
) => ReactNode;

export const SectionList = styled(PlainSectionList, [records.SectionList]) as <Item, Section>(
  props: Styled<SectionListProps<Item, Section>>,
) => ReactNode;

export const VirtualizedList = styled(PlainVirtualizedList, [records.VirtualizedList]) as <Item>(
  props: Styled<VirtualizedListProps<Item>>,
) => ReactNode;
