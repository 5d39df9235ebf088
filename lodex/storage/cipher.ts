/*
 * Turns a value into AES-GCM ciphertext and back. Encrypting first packs the value into data that
 * JSON can hold, moving blobs to a list beside it, then seals the text and each blob separately.
 * Decrypting checks the stored shape, unseals the parts together and puts files and dates back in
 * their places. Both directions share one key promise and a map from a blob to its sealed form,
 * which decrypting fills too, so that a file read from storage can be written again without being
 * encrypted anew.
 */
import {isRecord} from '../values';
import type {StoreCipher} from '../types';

const ALGORITHM = 'AES-GCM';
const IV_LENGTH = 12;
const FILE_MARK = 'LODEX_INTERNALS__FILE';
const DATE_MARK = 'LODEX_INTERNALS__DATE';

interface SealedBytes {
    iv: Uint8Array;
    data: Blob | ArrayBuffer;
}

/** A value as text, with its files beside it. */
interface Sealed {
    text: SealedBytes;
    files: SealedBytes[];
}

/**
 * Checked by shape, since what comes from storage may be anything; a value stored in clear fails
 * here before any decryption is tried.
 */
function isSealedBytes(value: unknown): value is SealedBytes {
    return isRecord(value) && value.iv instanceof Uint8Array && (value.data instanceof Blob || value.data instanceof ArrayBuffer);
}

function isSealed(value: unknown): value is Sealed {
    return isRecord(value) && isSealedBytes(value.text) && Array.isArray(value.files) && value.files.every(isSealedBytes);
}

/** Files and dates have no place in JSON: a file leaves its place in the list, a date its time. */
function pack(value: unknown, files: Blob[]): unknown {
    if (value instanceof Blob) {
        const name = value instanceof File ? {name: value.name, lastModified: value.lastModified} : {};
        // `push` returns the new length, so the second file gets 2 - 1 = 1, its index in `files`.
        // A plain blob gets no `name`, by which `unpack` tells it from a `File`.
        return {[FILE_MARK]: files.push(value) - 1, type: value.type, ...name};
    }
    // This must happen before `JSON.stringify`, which would turn the date into a string that
    // nothing tells from other text.
    if (value instanceof Date) {
        return {[DATE_MARK]: value.getTime()};
    }
    if (Array.isArray(value)) {
        return value.map((item) => pack(item, files));
    }
    return isRecord(value) ? Object.fromEntries(Object.entries(value).map(([name, member]) => [name, pack(member, files)])) : value;
}

function unpack(value: unknown, files: readonly ArrayBuffer[], remember: (file: Blob, index: number) => void): unknown {
    if (Array.isArray(value)) {
        return value.map((item) => unpack(item, files, remember));
    }
    if (!isRecord(value)) {
        return value;
    }
    const date = value[DATE_MARK];
    if (typeof date === 'number') {
        return new Date(date);
    }
    const index = value[FILE_MARK];
    const content = typeof index === 'number' ? files[index] : undefined;
    // The content is an `ArrayBuffer`, which is truthy even when empty, so an empty file is
    // restored too. A number without a file at that index leaves the record an ordinary one.
    if (typeof index === 'number' && content) {
        const type = String(value.type);
        const isNamed = typeof value.name === 'string';
        const file = isNamed
            ? new File([content], String(value.name), {type, lastModified: Number(value.lastModified)})
            : new Blob([content], {type});
        remember(file, index);
        return file;
    }
    return Object.fromEntries(Object.entries(value).map(([name, member]) => [name, unpack(member, files, remember)]));
}

/**
 * Encrypts values with a key that the device keeps. The key is asked for once, at the first secret, and again when the device may have lost
 * it: then it gets the last one to keep.
 */
export function createCipher(provideKey: (lastKey?: CryptoKey) => Promise<CryptoKey>): StoreCipher {
    let key: Promise<CryptoKey> | undefined;
    let lastKey: CryptoKey | undefined;
    /** A queued write is stored again and again while it waits: its attachments are encrypted only once. */
    const knownFiles = new WeakMap<Blob, Promise<SealedBytes>>();

    async function getKey() {
        // Calls that come while the key is still on its way share this promise, so `provideKey`
        // runs once for all of them.
        key ??= provideKey(lastKey);
        try {
            lastKey = await key;
            return lastKey;
        } catch (error) {
            // A kept rejection would fail all later calls; forgetting it lets the next one ask
            // again.
            key = undefined;
            throw error;
        }
    }

    async function seal(content: BufferSource): Promise<{iv: Uint8Array; data: ArrayBuffer}> {
        // AES-GCM must not use an IV twice with the same key, so each text and each file gets a
        // fresh one, stored beside its data.
        const iv = crypto.getRandomValues(new Uint8Array(IV_LENGTH));
        return {iv, data: await crypto.subtle.encrypt({name: ALGORITHM, iv}, await getKey(), content)};
    }

    async function sealFile(file: Blob): Promise<SealedBytes> {
        const {iv, data} = await seal(await file.arrayBuffer());
        return {iv, data: new Blob([data])};
    }

    async function unseal({iv, data}: SealedBytes): Promise<ArrayBuffer> {
        const content = data instanceof Blob ? await data.arrayBuffer() : data;
        return crypto.subtle.decrypt({name: ALGORITHM, iv: new Uint8Array(iv)}, await getKey(), content);
    }

    return {
        encrypt: async (value) => {
            const files: Blob[] = [];
            const text = new TextEncoder().encode(JSON.stringify(pack(value, files)));
            const sealedFiles = files.map((file) => {
                const known = knownFiles.get(file) ?? sealFile(file);
                knownFiles.set(file, known);
                // A file that failed is tried again at the next write. The handler also keeps a
                // failure from going unhandled when sealing the text rejects first.
                known.catch(() => knownFiles.delete(file));
                return known;
            });
            return {text: await seal(text), files: await Promise.all(sealedFiles)};
        },
        decrypt: async (stored) => {
            if (!isSealed(stored)) {
                throw new Error('Not an encrypted value');
            }
            // The text goes first and is split off again, so `files[0]` is once more the file with
            // index 0.
            const [text, ...files] = await Promise.all([stored.text, ...stored.files].map(unseal));
            const value: unknown = JSON.parse(new TextDecoder().decode(text));
            return unpack(value, files, (file, index) => {
                const sealed = stored.files[index];
                if (sealed) {
                    knownFiles.set(file, Promise.resolve(sealed));
                }
            });
        },
        renewKey: () => {
            // `lastKey` stays, so that the next `getKey` can hand it to `provideKey`.
            key = undefined;
        },
    };
}
