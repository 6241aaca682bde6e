// What the back end takes: Latin letters alone.

/** Words with one space between them. */
export const NAME = /^[A-Za-z0-9.'-]+(\s[A-Za-z0-9.'-]+)*$/;
export const EMAIL = /^[A-Za-z0-9._%+-]+@([A-Za-z0-9-]+\.)+[A-Za-z]{2,}$/;
