/** Reads where a hosted service is. Commands go to paths right behind its host, so that a path of its own would be lost. */
export function readServiceURL(text: string): string {
    const url = URL.canParse(text) ? new URL(text) : undefined;
    if (!url || !/^https?:$/.test(url.protocol) || url.href !== `${url.origin}/`) {
        throw new Error(`SERVICE_URL has to name a service the way that https://service.example does, without a path. It says: ${text}`);
    }
    return url.origin;
}
