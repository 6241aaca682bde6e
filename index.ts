// The layout direction must be known before anything is drawn or measured.
import '@sellvane/platform/mirror';
import { onceScriptIsRead } from '@sellvane/platform/onceScriptIsRead';
import { start } from '#/app/start';

// The bundler loads a module where it is first used: of the app's own code, nothing before this.
onceScriptIsRead(() => start());
