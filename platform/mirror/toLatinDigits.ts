/** Arabic and Persian keyboards have figures of their own; both sets begin at a multiple of 16. */
export const toLatinDigits = (text: string) =>
  text.replace(/[٠-٩۰-۹]/g, digit => `${digit.charCodeAt(0) % 16}`);
