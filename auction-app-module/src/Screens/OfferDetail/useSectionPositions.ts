import { useRef, useState } from 'react';
import type { View } from 'react-native';
import { useSharedValue } from 'react-native-reanimated';
import type { Section, SectionPositions } from './sections';

export type HoldBlock = (section: Section, block: View | null) => void;

/** Measures all blocks whenever their column grows or shrinks: a browser does not tell a block that it has only moved. */
export function useSectionPositions() {
  const heights = useSharedValue<SectionPositions>({});
  const column = useRef<View>(null);
  const [blocks] = useState(() => new Map<Section, View | null>());

  const holdBlock: HoldBlock = (section, block) => void blocks.set(section, block);

  function measure() {
    const parent = column.current;
    if (!parent) return;
    const tops: SectionPositions = {};
    for (const [section, block] of blocks) {
      block?.measureLayout(parent, (_left, top) => {
        tops[section] = top;
        heights.set({ ...tops });
      });
    }
  }

  return { heights, column, holdBlock, measure };
}
