import type { ExpoConfig } from 'expo/config';
import { type ModPlatform, withDangerousMod } from 'expo/config-plugins';
import { mkdirSync, writeFileSync } from 'node:fs';
import { dirname, join } from 'node:path';

/** Puts a file into the generated project of a platform. */
export const writeProjectFile = (
  config: ExpoConfig,
  platform: ModPlatform,
  path: string,
  content: string | Uint8Array,
) =>
  withDangerousMod(config, [
    platform,
    project => {
      const file = join(project.modRequest.platformProjectRoot, path);
      mkdirSync(dirname(file), { recursive: true });
      writeFileSync(file, content);
      return project;
    },
  ]);
