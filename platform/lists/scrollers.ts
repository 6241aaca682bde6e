import {
  FlatList as PlainFlatList,
  ScrollView as PlainScrollView,
  SectionList as PlainSectionList,
  VirtualizedList as PlainVirtualizedList,
} from 'react-native';
import { withFirstTap } from './withFirstTap';

export const ScrollView = withFirstTap(PlainScrollView);
export const FlatList = withFirstTap(PlainFlatList);
export const SectionList = withFirstTap(PlainSectionList);
export const VirtualizedList = withFirstTap(PlainVirtualizedList);

/** What a `ref` to one holds. */
export type ScrollView = PlainScrollView;
