import {execFileSync} from 'node:child_process';
import {createHash, randomUUID} from 'node:crypto';
import {readFileSync} from 'node:fs';
import path from 'node:path';
import {readOrCreateFile} from './readOrCreateFile';

/** How each system tells what it calls this computer. */
const sources: Partial<Record<NodeJS.Platform, () => string | undefined>> = {
    linux: () => readFileSync('/etc/machine-id', 'utf8').trim(),
    darwin: () =>
        /"IOPlatformUUID" = "([^"]+)"/.exec(execFileSync('ioreg', ['-rd1', '-c', 'IOPlatformExpertDevice'], {encoding: 'utf8'}))?.[1],
    win32: () =>
        /MachineGuid\s+REG_SZ\s+(\S+)/.exec(
            execFileSync('reg', ['query', 'HKLM\\SOFTWARE\\Microsoft\\Cryptography', '/v', 'MachineGuid'], {encoding: 'utf8'}),
        )?.[1],
};

function readSystemID(): string | undefined {
    try {
        return sources[process.platform]?.();
    } catch {
        return undefined;
    }
}

/** What tells this computer from others. The system's own identifier is secret, so only what follows from it leaves this process. */
export function getMachineID(folder: string): string {
    const systemID = readSystemID();
    return systemID
        ? createHash('sha256').update(`new-tallivo ${systemID}`).digest('hex').slice(0, 32)
        : readOrCreateFile(path.join(folder, 'machine-id'), randomUUID);
}
