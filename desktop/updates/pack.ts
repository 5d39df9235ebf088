/**
 * Makes an update of this application folder, to be laid where the feed is read:
 *
 *     node --import tsx desktop/updates/pack.ts --key private.pem --out public/updates
 *
 * The key is an Ed25519 one. Its public half, which the clients need as `UPDATE_PUBLIC_KEY`, is printed.
 */
import {execFileSync} from 'node:child_process';
import {createPrivateKey, createPublicKey} from 'node:crypto';
import {mkdirSync, readFileSync, writeFileSync} from 'node:fs';
import path from 'node:path';
import {parseArgs} from 'node:util';
import packageInfo from '../../package.json' with {type: 'json'};
import {createManifest} from './manifest';

const APPLICATION = path.resolve(import.meta.dirname, '../..');
/** Each computer has its own. */
const LEFT_OUT = ['node_modules', '.data', '.git', '.env.local'];

const {values} = parseArgs({options: {key: {type: 'string'}, out: {type: 'string'}}});
if (!values.key || !values.out) {
    throw new Error('Name the private key with --key and a folder with --out');
}
const key = createPrivateKey(readFileSync(values.key));
const folder = path.resolve(values.out);
const name = `new-tallivo-${packageInfo.version}.tar.gz`;
mkdirSync(folder, {recursive: true});
const archive = execFileSync('tar', ['-cz', ...LEFT_OUT.map((left) => `--exclude=./${left}`), '.'], {
    cwd: APPLICATION,
    maxBuffer: 2 ** 30,
});
writeFileSync(path.join(folder, name), archive);
writeFileSync(path.join(folder, 'feed.json'), `${JSON.stringify(createManifest(packageInfo.version, name, archive, key), null, 4)}\n`);
console.log(`${name} is ready. UPDATE_PUBLIC_KEY=${createPublicKey(key).export({format: 'der', type: 'spki'}).toString('base64')}`);
