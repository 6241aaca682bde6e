/*
 * Passes the platform's three list components through `styled`, each with its own record, so that
 * they take kit style properties beside their list props. The casts give the results generic
 * signatures, so that each use infers its item type from its props.
 */
import {
  FlatList as PlainFlatList,
  SectionList as PlainSectionList,
  VirtualizedList as PlainVirtualizedList,
} from '@sellvane/platform/lists/scrollers';
import type { ReactNode } from 'react';
import type { FlatListProps, SectionListProps, VirtualizedListProps } from 'react-native';
import type { KitProps } from './properties';
import * as records from './records';
import { styled } from './styled';

/**
 * The list's own versions of kit properties are dropped first; a bare intersection would demand
 * that a value fit both types.
 */
type WithKit<ListProps> = Omit<ListProps, keyof KitProps> & KitProps;

export type StyledFlatList = <Item>(props: WithKit<FlatListProps<Item>>) => ReactNode;
export type StyledSectionList = <Item, Section>(props: WithKit<SectionListProps<Item, Section>>) => ReactNode;
export type StyledVirtualizedList = <Item>(props: WithKit<VirtualizedListProps<Item>>) => ReactNode;

// For short lists; long ones are drawn by FlashList, which reuses its rows.
/** @public */
export const FlatList = styled(PlainFlatList, [records.FlatList]) as StyledFlatList;
/** @public */
export const SectionList = styled(PlainSectionList, [records.SectionList]) as StyledSectionList;
/** @public */
export const VirtualizedList = styled(PlainVirtualizedList, [
  records.VirtualizedList,
]) as StyledVirtualizedList;
