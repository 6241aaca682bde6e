/** The text's UTF-8 bytes in standard base64, padded. */
export const encode = (text: string) => btoa(String.fromCharCode(...new TextEncoder().encode(text)));

/** Reads a segment of a JSON Web Token: base64url without padding, holding UTF-8 text. */
export const decode = (segment: string) =>
  new TextDecoder().decode(
    Uint8Array.from(atob(segment.replaceAll('-', '+').replaceAll('_', '/')), byte => byte.charCodeAt(0)),
  );
