import { useNavigation } from '@react-navigation/native';
import { useEffect } from 'react';

/**
 * Holds every way back while something is under way that must not be sent twice. What its own answer leads to, a
 * logout or a tapped notification is not held.
 */
export function useBlockLeaving(isBusy: boolean) {
  const navigation = useNavigation();
  useEffect(() => {
    navigation.setOptions({ gestureEnabled: !isBusy });
    if (!isBusy) return;
    return navigation.addListener('beforeRemove', event => {
      if (event.data.action.type === 'GO_BACK') event.preventDefault();
    });
  }, [navigation, isBusy]);
}
