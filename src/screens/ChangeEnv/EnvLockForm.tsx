import { CryptoDigestAlgorithm, digestStringAsync } from 'expo-crypto';
import { useState } from 'react';
import { FormField } from '#/components/Form';
import { Button, ButtonText, VStack } from '#/components/kit';
import { PasswordField } from '#/components/PasswordField';
import { DEBUG_PASSWORD } from '#/core/settings';
import { translate } from '#/core/texts';

/** Keeps dealers out. A build without a password lets nobody in. */
export function EnvLockForm({ onSuccess }: { onSuccess: () => void }) {
  const [password, setPassword] = useState('');
  const [isWrong, setWrong] = useState(false);

  const handleSubmit = async () => {
    const hash = await digestStringAsync(CryptoDigestAlgorithm.SHA256, password);
    if (hash === DEBUG_PASSWORD) onSuccess();
    else setWrong(true);
  };

  return (
    <VStack space="xl">
      <FormField
        label={translate('unlock_password')}
        error={isWrong ? translate('invalid_password') : undefined}
      >
        <PasswordField
          testID="envlock-password-field"
          placeholder={translate('password')}
          value={password}
          onChange={setPassword}
          onSubmit={handleSubmit}
        />
      </FormField>
      <Button size="xl" testID="change-env-btn" isDisabled={!password} onPress={handleSubmit}>
        <ButtonText fontFamily="$heading" variant="large">
          {translate('changeEnv')}
        </ButtonText>
      </Button>
    </VStack>
  );
}
