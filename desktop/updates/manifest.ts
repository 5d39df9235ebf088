import {createHash, sign, verify} from 'node:crypto';
import type {KeyObject} from 'node:crypto';

/** What a feed says about the newest version. */
export interface Manifest {
    version: string;
    /** Where the archive of the application folder lies, seen from the feed. */
    url: string;
    /** Of the archive, in hexadecimal digits. */
    sha512: string;
    /** Ed25519 over version and hash together, in base64, so that no older archive can be passed off as a newer one. */
    signature: string;
}

const getSignedText = ({version, sha512}: Pick<Manifest, 'version' | 'sha512'>) => Buffer.from(`new-tallivo ${version} ${sha512}`);

export function createManifest(version: string, url: string, archive: Buffer, privateKey: KeyObject): Manifest {
    const sha512 = createHash('sha512').update(archive).digest('hex');
    return {version, url, sha512, signature: sign(null, getSignedText({version, sha512}), privateKey).toString('base64')};
}

/** Reads a feed's answer. Anybody may have written it: only a signed one is believed. */
export function readManifest(answer: unknown, publicKey: KeyObject): Manifest {
    const fields = typeof answer === 'object' && answer ? answer : {};
    const [version, url, sha512, signature] = ['version', 'url', 'sha512', 'signature'].map((name) => Reflect.get(fields, name) as unknown);
    if (typeof version !== 'string' || typeof url !== 'string' || typeof sha512 !== 'string' || typeof signature !== 'string') {
        throw new Error('The update feed does not describe a version');
    }
    if (!/^\d+(\.\d+)*(-\d+)?$/.test(version)) {
        throw new Error('The update feed names no version that can be compared');
    }
    if (!verify(null, getSignedText({version, sha512}), publicKey, Buffer.from(signature, 'base64'))) {
        throw new Error('The signature of the update is wrong');
    }
    return {version, url, sha512, signature};
}

/** Compares versions such as "9.2.61-1" number by number. */
export function isNewerVersion(version: string, than: string): boolean {
    const [wanted, current] = [version, than].map((text) => text.split(/[.-]/).map(Number));
    const length = Math.max(wanted?.length ?? 0, current?.length ?? 0);
    for (let index = 0; index < length; index += 1) {
        const difference = (wanted?.[index] ?? 0) - (current?.[index] ?? 0);
        if (difference !== 0) {
            return difference > 0;
        }
    }
    return false;
}
