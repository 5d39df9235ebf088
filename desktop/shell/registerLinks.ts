/*
 * Builds a desktop entry that starts the given command with a link, writes it among the user's
 * applications on Linux and makes it the default for the client's links through `xdg-mime`. An
 * identical entry on disk ends the call early, so later starts run no command. If a step fails,
 * the file goes back to what was read before.
 */
import {execFileSync} from 'node:child_process';
import {mkdirSync, readFileSync, rmSync, writeFileSync} from 'node:fs';
import {homedir} from 'node:os';
import path from 'node:path';

const FILE_NAME = 'new-tallivo.desktop';
const LINK_TYPE = 'x-scheme-handler/new-tallivo';

/** A word of a command as desktop entries write it. */
const quote = (word: string) =>
    `"${word
        .replaceAll(/["`$\\]/g, String.raw`\$&`)
        .replaceAll('\\', '\\\\')
        .replaceAll('%', '%%')}"`;

function readEntry(file: string): string | undefined {
    try {
        return readFileSync(file, 'utf8');
    } catch {
        return undefined;
    }
}

/** Has the system open links of the client with `command`. Where it does not let us, everything stays as it was. */
export function registerLinks(command: string[], icon: string) {
    if (process.platform !== 'linux') {
        return;
    }
    const folder = path.join(process.env.XDG_DATA_HOME || path.join(homedir(), '.local/share'), 'applications');
    const file = path.join(folder, FILE_NAME);
    // `%u` is where the system puts the link. It stays outside `quote`, which doubles every
    // percent sign.
    const entry = [
        '[Desktop Entry]',
        'Type=Application',
        'Name=New Tallivo',
        `Exec=${command.map(quote).join(' ')} %u`,
        `Icon=${icon}`,
        'Terminal=false',
        'Categories=Office;Finance;',
        `MimeType=${LINK_TYPE};`,
        '',
    ].join('\n');
    const before = readEntry(file);
    if (before === entry) {
        return;
    }
    try {
        // Run only to see whether the tool exists: if not, this throws before anything is written.
        execFileSync('xdg-mime', ['--version'], {stdio: 'ignore'});
        mkdirSync(folder, {recursive: true});
        writeFileSync(file, entry);
        execFileSync('xdg-mime', ['default', FILE_NAME, LINK_TYPE], {stdio: 'ignore'});
    } catch {
        // An empty file was read as '' and is written back; only a file that could not be read is
        // removed.
        if (before === undefined) {
            rmSync(file, {force: true});
        } else {
            writeFileSync(file, before);
        }
    }
}
