/*
 * Shows the app's larger building blocks live on the kit page, each group with just enough state
 * to be tried out. The groups are independent of one another, and their state is lost when they
 * unmount. Several write the result of an action into a text with a test id, where it can be read
 * back.
 */
import { directed } from '@sellvane/platform/mirror/directed';
import { useState } from 'react';
import { Checkbox } from '#/components/Checkbox';
import { Chip } from '#/components/Chip';
import { Form } from '#/components/Form';
import { Icon } from '#/components/Icon';
import { BackButton, CloseButton, SocialButton } from '#/components/IconButtons';
import { ImagePicker } from '#/components/ImagePicker';
import { Box, Button, ButtonText, HStack, Text, VStack } from '#/components/kit';
import { Loader } from '#/components/Loader';
import { NBAFilters } from '#/components/NBAFilters';
import { Options, OptionsList } from '#/components/Options';
import { PressableWithEffect } from '#/components/PressableWithEffect';
import { Search } from '#/components/Search';
import { Section } from '#/components/Section';
import { Sort } from '#/components/Sort';
import { TabScreen } from '#/components/TabScreen';
import type { OptionItem } from '#/core/vocabulary';
import { say, words } from './words';

/**
 * A list long enough to show how the picker scrolls and filters. Every third entry from the first
 * is a Toyota, so a search has something to tell apart: index 0 gives "Toyota 1", index 3 "Toyota
 * 4", and those between carry the translated word.
 */
const options = Array.from({ length: 2000 }, (_, index) => ({
  key: String(index),
  text: index % 3 ? `${words.car} ${index + 1}` : `Toyota ${index + 1}`,
}));

export function Pickers() {
  const [chosen, setChosen] = useState<OptionItem[]>([]);
  // Shared by Sort and OptionsList, so a choice in one shows in the other. It starts at the second
  // option, which is in both lists. The fifth can be chosen only in OptionsList; the chip still
  // shows its text, though Sort does not list it.
  const [one, setOne] = useState<OptionItem>(options[1]!);
  // Echoed below the search field, to show what the field reports.
  const [found, setFound] = useState('');
  return (
    <VStack gap="$3">
      <Options
        title={words.car}
        dataList={options}
        selectedItems={chosen}
        multiSelect
        filterable
        isChangeOnType
        placeholder={words.car}
        handlerProps={{ testID: 'open-options' }}
        handler={() => (
          <HStack p="$3" borderWidth="$1" borderColor="$grey200" rounded="$sm" alignItems="center">
            <Text flex={1} numberOfLines={1}>
              {chosen.map(({ text }) => text).join(', ') || words.car}
            </Text>
            <Icon name="keyboard-arrow-down" />
          </HStack>
        )}
        onApply={setChosen}
        reset={() => setChosen([])}
      />
      <Sort
        sortItems={options.slice(0, 4)}
        sortOption={one}
        sortHandler={() => <Chip text={one.text} icon={<Icon name="sort" />} />}
        onSort={setOne}
      />
      <Search onChange={setFound} placeholder={words.car} m="$0" />
      <Text testID="found">{found}</Text>
      <OptionsList dataList={options.slice(0, 5)} selectedItems={[one]} onApply={([next]) => setOne(next!)} />
    </VStack>
  );
}

/**
 * The index serves as id and is part of the text, so the four labels differ although the word is
 * the same.
 */
const types = ['all', 'phone', 'sms', 'whatsapp'].map((key, id) => ({
  id,
  key,
  text: `${words.apply} ${id}`,
}));

export function Chips() {
  // One selection drives both rows, so a press in either moves the mark in both. The second row
  // shows the loading state and the layout without scrolling.
  const [type, setType] = useState<OptionItem>(types[0]!);
  return (
    <>
      <NBAFilters options={types} selected={type} onUpdate={setType} count={12} />
      <NBAFilters options={types} selected={type} onUpdate={setType} scrollable={false} isLoading />
      <HStack>
        <Chip text={words.apply} icon={<Icon name="sort" />} />
      </HStack>
    </>
  );
}

/**
 * Collects blocks that need no state from here, on grey grounds that set off the white surfaces.
 */
export function Blocks() {
  return (
    <Box bg="$grey50" py="$3">
      <Section>
        <HStack gap="$3" alignItems="center">
          <BackButton />
          <CloseButton />
          <Checkbox accessibilityLabel={words.remember} />
          <Box w="$10" h="$10">
            <Loader />
          </Box>
        </HStack>
        <HStack mt="$3">
          <SocialButton type="facebook" />
          <SocialButton type="google" mx="$6" />
          <SocialButton type="apple" />
        </HStack>
      </Section>
      <Section bg="$grey100">
        <PressableWithEffect p="$4" bg="$white" rounded="$md">
          <Text>{words.long}</Text>
        </PressableWithEffect>
      </Section>
    </Box>
  );
}

export function Pages() {
  // Goes up by one with each refresh and is shown at the top of the content, which proves that the
  // handler ran.
  const [refreshes, setRefreshes] = useState(0);
  // The fixed height gives the tab screen a frame of its own to scroll in, inside the kit page.
  return (
    <Box h={240} bg="$grey100">
      <TabScreen isScrollView onRefreshScreen={() => setRefreshes(refreshes + 1)} testID="tab-screen">
        <Text testID="refreshes">{refreshes}</Text>
        {Array.from({ length: 12 }, (_, row) => (
          <Text key={row} p="$3">
            {words.car}
          </Text>
        ))}
      </TabScreen>
    </Box>
  );
}

export function Forms() {
  // Turned on by submitting and not turned off here, so the form keeps its loading look until it
  // is mounted again.
  const [isLoading, setLoading] = useState(false);
  return (
    <Box h={300}>
      <Form
        buttonTitle={words.apply}
        isLoading={isLoading}
        endIcon={<Icon name={directed('chevron-right', 'chevron-left')} color="$white" size="md" />}
        onSubmit={() => setLoading(true)}
      >
        <Text>{words.long}</Text>
      </Form>
    </Box>
  );
}

export function Documents() {
  const [open, setOpen] = useState(false);
  const [outcome, setOutcome] = useState('');
  // Ends both ways out of the picker: success passes the file's name and an error its own text.
  // Either is written out and the picker closes. Closing it without a choice leaves the earlier
  // outcome standing.
  const end = (text: string) => {
    setOutcome(text);
    setOpen(false);
  };
  return (
    <>
      <Button testID="open-image-picker" onPress={() => setOpen(true)}>
        <ButtonText>{words.apply}</ButtonText>
      </Button>
      <Text testID="outcome">{outcome}</Text>
      <ImagePicker
        open={open}
        onClose={() => setOpen(false)}
        takePhotoTitle={say('Take a photo', 'التقط صورة')}
        uploadImageTitle={say('Upload a picture', 'حمّل صورة')}
        uploadDocumentTitle={say('Upload a document', 'حمّل مستندًا')}
        onSuccess={({ name }) => end(name)}
        onError={end}
      />
    </>
  );
}
