import {spawn} from 'node:child_process';

const OUTSIDE_PROTOCOLS = new Set(['http:', 'https:', 'mailto:']);

const commands: Partial<Record<NodeJS.Platform, [command: string, ...parameters: string[]]>> = {
    darwin: ['open'],
    // Takes the address as one parameter, where the shell's "start" would read "&" as a command of its own.
    win32: ['rundll32', 'url.dll,FileProtocolHandler'],
};

/** Opens an address in the user's own browser or mail program. */
export function openOutside(address: string) {
    if (!URL.canParse(address) || !OUTSIDE_PROTOCOLS.has(new URL(address).protocol)) {
        return;
    }
    const {href} = new URL(address);
    const [command, ...parameters] = commands[process.platform] ?? ['xdg-open'];
    const opener = spawn(command, [...parameters, href], {stdio: 'ignore', detached: true});
    opener.on('error', () => console.log(`Open this address in a browser: ${href}`));
    opener.unref();
}
