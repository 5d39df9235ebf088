/*
 * Checks that only a link whose whole origin is the public address gets rewritten.
 */
import {expect, it} from 'vitest';
import CONST from '@src/constants/CONST';
import {adjustTallivoLinksForEnv, environmentURL} from './Environment';

it('leads links to the public client to the one that runs, and no others', () => {
    const own = environmentURL.replace(/\/+$/, '');
    // Two near misses: a longer host that begins with the public address, and the address as plain
    // text.
    const other = `<a href="${CONST.NEW_TALLIVO_URL}.evil.example/r/1">b</a> ${CONST.NEW_TALLIVO_URL}/r/1`;
    expect(adjustTallivoLinksForEnv(`<a class="x" href="${CONST.NEW_TALLIVO_URL}/r/1">a</a> ${other}`)).toBe(
        `<a class="x" href="${own}/r/1">a</a> ${other}`,
    );
});
