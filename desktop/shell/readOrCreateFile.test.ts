// @vitest-environment node
import {mkdtempSync, writeFileSync} from 'node:fs';
import {tmpdir} from 'node:os';
import path from 'node:path';
import {expect, it} from 'vitest';
import {readOrCreateFile} from './readOrCreateFile';

it('keeps its first text for good, but none that a full disk has left empty', () => {
    const file = path.join(mkdtempSync(path.join(tmpdir(), 'kept-')), 'store-key');
    writeFileSync(file, '');
    // The file exists, so the exclusive write fails; this call removes the empty file and still
    // throws, which clears the way for the next one.
    expect(() => readOrCreateFile(file, () => 'lost')).toThrow('EEXIST');
    expect(readOrCreateFile(file, () => 'first')).toBe('first');
    // The text on disk wins over the newly created one.
    expect(readOrCreateFile(file, () => 'second')).toBe('first');
});
