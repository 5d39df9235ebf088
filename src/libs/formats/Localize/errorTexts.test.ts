// @vitest-environment node
import fs from 'node:fs';
import path from 'node:path';
import {expect, test} from 'vitest';
import {IntlStore} from '@src/languages/IntlStore';
import {translateIfKey} from '.';

const SOURCE = path.resolve(import.meta.dirname, '../../..');
/** Those who show these fill in what they lack. */
const FILLED_IN = /^(debug\.|avatarWithImagePicker\.|workflowsPage\.approverCircular|cardPage\.missingPrivate)/;

/** The keys in lines about errors that are not translated on the spot. */
function findErrorKeys(file: string): string[] {
    const lines = fs.readFileSync(path.join(SOURCE, file), 'utf8').split('\n');
    const isHandedOn = (line: string) => /error/i.test(line) && !/translate\w*\(/.test(line);
    // Only single-quoted names with a dot in them count: 'common.error.phoneNumber' is taken,
    // 'common' is not.
    return lines.filter(isHandedOn).flatMap((line) => Array.from(line.matchAll(/'(\w+(?:\.\w+)+)'/g), ([, key = '']) => key));
}

test('every key that is handed on as an error has a text of its own', async () => {
    await IntlStore.load('en');
    const files = fs.readdirSync(SOURCE, {recursive: true, encoding: 'utf8'}).filter((file) => /(?<!\.test)\.tsx?$/.test(file));
    const keys = new Set(files.flatMap(findErrorKeys).filter((key) => IntlStore.get(key, 'en') !== undefined));
    // A scan that finds nothing would hand the next check an empty list and let it pass, so one
    // known key must turn up.
    expect([...keys]).toContain('common.error.phoneNumber');
    // `translateIfKey` gives the key itself back when its entry needs parameters or is no text,
    // and the bare key would then be shown.
    expect([...keys].filter((key) => translateIfKey(key) === key && !FILLED_IN.test(key))).toEqual([]);
});
