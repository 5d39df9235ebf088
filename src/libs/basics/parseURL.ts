/** An address, or nothing for a text that is none. `URL.parse` is younger than the browsers that the client is built for. */
export const parseURL = (address: string, base: string): URL | null => (URL.canParse(address, base) ? new URL(address, base) : null);
