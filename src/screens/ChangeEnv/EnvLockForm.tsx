import { CryptoDigestAlgorithm, digestStringAsync } from 'expo-crypto';
import { useState } from 'react';
import { PasswordField } from '#/components/Form';
import { Button, ButtonText, VStack } from '#/components/kit';
import { DEBUG_PASSWORD } from '#/core/settings';
import { translate } from '#/core/texts';

/** Keeps dealers out. A build without a password lets nobody in. */
export function EnvLockForm({ onSuccess }: { onSuccess: () => void }) {
  const [password, setPassword] = useState('');
  const [isWrong, setWrong] = useState(false);

  const unlock = async (typed: string) => {
    const hash = await digestStringAsync(CryptoDigestAlgorithm.SHA256, typed);
    if (hash === DEBUG_PASSWORD) onSuccess();
    else setWrong(true);
  };

  return (
    <VStack gap="$5">
      <PasswordField
        testID="envlock-password-field"
        label={translate('unlock_password')}
        error={isWrong ? translate('invalid_password') : undefined}
        placeholder={translate('password')}
        value={password}
        onChangeText={text => {
          setPassword(text);
          setWrong(false);
        }}
        submitBehavior="submit"
        onSubmitEditing={({ nativeEvent }) => unlock(nativeEvent.text)}
      />
      <Button size="xl" testID="change-env-btn" isDisabled={!password} onPress={() => unlock(password)}>
        <ButtonText fontFamily="$heading" variant="large">
          {translate('changeEnv')}
        </ButtonText>
      </Button>
    </VStack>
  );
}
