/*
 * Merges the sample modules into one map from export name to component and renders the entries as
 * titled sections.
 */
import { Heading, ScrollView, VStack } from '#/components/kit';
import * as blocks from './blocks';
import * as composites from './composites';
import * as controls from './controls';
import { Drawings } from './Drawings';
import * as messages from './messages';
import * as overlays from './overlays';
import * as surfaces from './surfaces';

/**
 * Each export of these modules becomes a section rendered without props, so they may export only
 * components that work that way. On a name clash the later spread wins.
 */
const samples = { ...surfaces, ...controls, ...composites, ...overlays, ...messages, ...blocks, Drawings };

/** Every part of the component kit in its variants and states; `?show=Buttons` shows one of them alone. */
export default function KitPage() {
  // Without a `location`, as on native, the search is undefined and `wanted` is null, which shows
  // everything. Matching is exact and case-sensitive; an unknown name leaves the page empty.
  const wanted = new URLSearchParams(globalThis.location?.search).get('show');
  return (
    <ScrollView flex={1} bg="$white" contentContainerStyle={{ alignItems: 'center' }}>
      <VStack gap="$6" p="$4" w="$full" maxWidth={900}>
        {Object.entries(samples).map(([name, Samples]) =>
          !wanted || name === wanted ? (
            <VStack key={name} gap="$3">
              <Heading size="md" color="$grey400">
                {name}
              </Heading>
              <Samples />
            </VStack>
          ) : null,
        )}
      </VStack>
    </ScrollView>
  );
}
