// The layout direction must be known before anything is drawn or measured.
import '@sellvane/platform/mirror';
import '#/app/fonts';
import '#/app/configureAuctions';
import { App } from '#/app/App';
import { start } from '#/app/start';

start(App);
