import { CryptoDigestAlgorithm, digestStringAsync } from 'expo-crypto';
import { useState } from 'react';
import { FormField } from '#/components/Form';
import { Button, ButtonText, VStack } from '#/components/kit';
import { PasswordField } from '#/components/PasswordField';
import { DEBUG_PASSWORD } from '#/core/settings';
import { useFormatMessage } from '#/core/texts';

/** Keeps dealers out. A build without a password lets nobody in. */
export function EnvLockForm({ onSuccess }: { onSuccess: () => void }) {
  const formatMessage = useFormatMessage();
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
        label={formatMessage('unlock_password')}
        error={isWrong ? formatMessage('invalid_password') : undefined}
      >
        <PasswordField
          testID="envlock-password-field"
          placeholder={formatMessage('password')}
          value={password}
          onChange={setPassword}
          onSubmit={handleSubmit}
        />
      </FormField>
      <Button size="xl" testID="change-env-btn" isDisabled={!password} onPress={handleSubmit}>
        <ButtonText fontFamily="$heading" variant="large">
          {formatMessage('changeEnv')}
        </ButtonText>
      </Button>
    </VStack>
  );
}
