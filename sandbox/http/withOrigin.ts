/** A copy in which the addresses of pictures begin with the origin that the caller used. */
export const withOrigin = <T>(value: T, origin: string): T =>
  JSON.parse(JSON.stringify(value).replaceAll('"/pictures/', `"${origin}/pictures/`));
