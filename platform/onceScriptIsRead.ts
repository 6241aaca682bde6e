/** For the start of the app. Only browsers gain by waiting. */
export const onceScriptIsRead = (start: () => void) => start();
