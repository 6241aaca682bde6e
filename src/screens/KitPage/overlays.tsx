/*
 * Draws layers that open over the page and, above all, over each other: modal, menu, bottom sheet
 * and toast. Sheets opens a sheet that holds a second sheet, a modal and a toast button, and
 * Modals holds a menu and a toast button, so stacking can be tried in several depths. Each
 * component keeps its own open or chosen state, while toasts go through the shared `toasts`
 * object.
 */
import { useState } from 'react';
import { Bottomsheet } from '#/components/Bottomsheet';
import { Icon } from '#/components/Icon';
import {
  Alert,
  AlertText,
  Button,
  ButtonText,
  Heading,
  HStack,
  Input,
  InputField,
  Menu,
  MenuItem,
  MenuLabel,
  Modal,
  ModalBackdrop,
  ModalBody,
  ModalCloseButton,
  ModalContent,
  ModalFooter,
  ModalHeader,
  Text,
  toasts,
} from '#/components/kit';
import { words } from './words';

/**
 * The name is both the visible text and the end of the test ID, so 'sheet' gives 'open-sheet'.
 * Renaming a button therefore changes its ID too.
 */
function Open({ name, onPress }: { name: string; onPress: () => void }) {
  return (
    <Button variant="outline" testID={`open-${name}`} onPress={onPress}>
      <ButtonText>{name}</ButtonText>
    </Button>
  );
}

function ToastButton() {
  return (
    <Open
      name="toast"
      onPress={() =>
        toasts.show({
          placement: 'top',
          duration: 4000,
          text: words.long,
          // Draws the same words that `text` carries as a string, so the two should be changed
          // together.
          render: () => (
            <Alert action="success" m="$4" testID="sample-toast">
              <AlertText>{words.long}</AlertText>
            </Alert>
          ),
        })
      }
    />
  );
}

/**
 * KitPage passes no props, so there `inner` is undefined and the body includes Menus. Sheets sets
 * it and gets the modal without the menu. The toast button leaves the modal open, which lets a
 * toast be seen together with it.
 */
export function Modals({ inner }: { inner?: boolean }) {
  const [isOpen, setOpen] = useState(false);
  return (
    <>
      <Open name="modal" onPress={() => setOpen(true)} />
      <Modal isOpen={isOpen} accessibilityLabel={words.car} onClose={() => setOpen(false)}>
        <ModalBackdrop />
        <ModalContent testID="sample-modal">
          <ModalHeader>
            <Heading size="md">{words.car}</Heading>
            <ModalCloseButton accessibilityLabel={words.cancel}>
              <Icon name="close" size="md" />
            </ModalCloseButton>
          </ModalHeader>
          <ModalBody>
            <Text>{words.long}</Text>
            {inner ? null : <Menus />}
          </ModalBody>
          <ModalFooter gap="$3">
            <ToastButton />
            <Button onPress={() => setOpen(false)}>
              <ButtonText>{words.apply}</ButtonText>
            </Button>
          </ModalFooter>
        </ModalContent>
      </Modal>
    </>
  );
}

/**
 * The trigger shows the last word picked and falls back to 'menu' before that. `props` must be
 * spread onto the button to tie it to the menu. The `words.apply` item is disabled, so only the
 * other two can be picked.
 */
export function Menus() {
  const [chosen, setChosen] = useState('');
  return (
    <Menu
      w={277}
      accessibilityLabel={words.car}
      trigger={props => (
        <Button variant="outline" testID="open-menu" {...props}>
          <ButtonText>{chosen || 'menu'}</ButtonText>
        </Button>
      )}
    >
      {[words.car, words.apply, words.cancel].map(word => (
        <MenuItem key={word} onPress={() => setChosen(word)} isDisabled={word === words.apply}>
          <MenuLabel>{word}</MenuLabel>
        </MenuItem>
      ))}
    </Menu>
  );
}

/**
 * The second sheet is a child of the first and is mounted only while its flag is set, which is why
 * its `open` is constant; the first stays mounted and is driven by `open`. The thirty numbered
 * rows, from 1 to 30, make the content long enough to scroll.
 */
export function Sheets() {
  const [isOpen, setOpen] = useState(false);
  const [isSecondOpen, setSecondOpen] = useState(false);
  return (
    <HStack gap="$3" flexWrap="wrap">
      <Open name="sheet" onPress={() => setOpen(true)} />
      <ToastButton />
      <Bottomsheet open={isOpen} onClose={() => setOpen(false)} title={words.car} isScrollView>
        <Input mb="$3">
          <InputField placeholder={words.field} />
        </Input>
        <Open name="second" onPress={() => setSecondOpen(true)} />
        <Modals inner />
        <ToastButton />
        {Array.from({ length: 30 }, (_, row) => (
          <Text key={row} py="$3">{`${row + 1} ${words.car}`}</Text>
        ))}
        {isSecondOpen ? (
          <Bottomsheet
            open
            onClose={() => setSecondOpen(false)}
            showHeader={false}
            contentProps={{ bg: '$black' }}
          >
            <Text color="$white" py="$4" testID="second-sheet">
              {words.cancel}
            </Text>
          </Bottomsheet>
        ) : null}
      </Bottomsheet>
    </HStack>
  );
}
