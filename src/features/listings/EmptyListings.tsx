/*
 * Fills the place of a list with a centred column: a heading and, where asked for, a message and a
 * logout button. Props that are not named here go to the column after its defaults, so a caller
 * can change spacing or alignment. A separate warning strip tells that a listing was deleted.
 */
import { Icon } from '#/components/Icon';
import {
  Alert,
  AlertText,
  Button,
  ButtonText,
  Heading,
  Text,
  VStack,
  type VStackProps,
} from '#/components/kit';
import { translate } from '#/core/texts';
import { useTrackedLogout } from '#/features/session';

interface EmptyListingsProps extends VStackProps {
  heading: string;
  message?: string;
  /** For a user who can do nothing else here. */
  isShowLogoutBtn?: boolean;
}

/** What a list says in its own place when it has nothing to show. */
export function EmptyListings({ heading, message, isShowLogoutBtn, ...column }: EmptyListingsProps) {
  // Called even when no button is drawn, because hooks must run in the same order on each render.
  const logout = useTrackedLogout();
  return (
    <VStack flex={1} alignItems="center" mt="$16" px="$6" gap="$2" {...column}>
      <Heading variant="title" textAlign="center">
        {heading}
      </Heading>
      {message ? <Text textAlign="center">{message}</Text> : null}
      {isShowLogoutBtn ? (
        <Button variant="link" testID="logout-btn-account-selection" onPress={logout}>
          <ButtonText>{translate('logout')}</ButtonText>
        </Button>
      ) : null}
    </VStack>
  );
}

/**
 * The height is a minimum, so the strip can grow when its text wraps.
 */
export function DeletedAlert() {
  return (
    <Alert action="warning" bg="$orange100" borderRadius="$none" minH="$10" px="$4" py="$0" gap="$2">
      <Icon name="info-outline" color="$orange600" />
      <AlertText flex={1} fontSize={12} color="$coolGray800">
        {translate('listing_deleted')}
      </AlertText>
    </Alert>
  );
}
