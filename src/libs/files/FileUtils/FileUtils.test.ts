// @vitest-environment happy-dom
import {expect, test, vi} from 'vitest';
import Lodex from '@lodex';
import LODEXKEYS from '@src/constants/LODEXKEYS';
import {getAttachmentSourceInfo} from '@src/libs/files/getAttachmentSourceInfo';
import {appendTimeToFileName, base64ToFile, getAttachmentAddress, splitExtensionFromFileName, validateAttachment} from '.';

const MEGABYTE = 1024 * 1024;

Lodex.init({keys: LODEXKEYS});

// The rows fix the order of the checks as well as the limits. A receipt scan.exe of 99 MB is
// refused for its type, because that is looked at before the size. At 11 MB a PDF passes as an
// ordinary file but is too large as a receipt, so the two limits must stay on either side of that
// size.
test.each([
    ['scan.PDF', 5000, {isValidatingReceipts: true}, ''],
    ['photo.jfif', 99 * MEGABYTE, {isValidatingReceipts: true}, ''],
    ['scan.exe', 99 * MEGABYTE, {isValidatingReceipts: true}, 'wrongFileType'],
    ['scan.exe', 5000, {isValidatingReceipts: true, isValidatingMultipleFiles: true}, 'wrongFileTypeMultiple'],
    ['scan.pdf', 0, {isValidatingReceipts: true}, 'fileTooSmall'],
    ['note.txt', 0, {}, ''],
    ['photo.jpg', 99 * MEGABYTE, {}, ''],
    ['photo.HEIC', 99 * MEGABYTE, {}, ''],
    ['scan.pdf', 99 * MEGABYTE, {}, 'fileTooLarge'],
    ['scan.pdf', 11 * MEGABYTE, {}, ''],
    ['scan.pdf', 11 * MEGABYTE, {isValidatingReceipts: true, isValidatingMultipleFiles: true}, 'fileTooLargeMultiple'],
])('%s of %i bytes is checked with %j', (name, size, options, error) => {
    expect(validateAttachment({name, size}, options)).toBe(error);
});

test('names keep their last extension, also when they get a time', () => {
    expect(['a.tar.gz', '.profile', 'README'].map(splitExtensionFromFileName)).toEqual([
        {fileName: 'a.tar', fileExtension: 'gz'},
        {fileName: '.profile', fileExtension: ''},
        {fileName: 'README', fileExtension: ''},
    ]);
    // The clock is set so that the time in the new names is known; its colons, like the slash of
    // the path, turn into underscores.
    vi.setSystemTime('2026-01-31T10:20:30.400Z');
    expect(appendTimeToFileName('my/codes.txt')).toBe('my_codes-2026-01-31 10_20_30.400.txt');
    expect(appendTimeToFileName('codes')).toBe('codes-2026-01-31 10_20_30.400');
    vi.useRealTimers();
});

test('a data URL becomes a file', async () => {
    // The letter ÿ has code 255 and must come back as that one byte; encoded as UTF-8 it would
    // take two.
    const file = base64ToFile(`data:text/plain;base64,${btoa('ÿes')}`, 'a.txt');
    expect([...new Uint8Array(await file.arrayBuffer())]).toEqual([255, 101, 115]);
    expect(file).toMatchObject({name: 'a.txt', type: 'text/plain'});
    // Without a comma there are no contents to decode, and an empty file results.
    expect(base64ToFile('nothing', 'b').size).toBe(0);
});

test('the token of the session goes to the service only, and nothing opens that could run', async () => {
    // The plus sign shows that the token is encoded: left bare in a query, it would be read as a
    // space.
    await Lodex.set(LODEXKEYS.SESSION, {encryptedAuthToken: 'secret+'});
    expect(getAttachmentAddress('/files/1/a.png', true)).toMatch(/\/files\/1\/a\.png\?encryptedAuthToken=secret%2B$/);
    expect(getAttachmentAddress('/files/1/a.png')).not.toContain('secret');
    expect(getAttachmentAddress('https://elsewhere.example/a.png', true)).toBe('https://elsewhere.example/a.png');
    // Two leading slashes name a host without a protocol, so a browser would leave for that host
    // if the address stayed as it is.
    expect(getAttachmentAddress('//elsewhere.example/a.png', true)).not.toMatch(/^(https?:)?\/\/elsewhere/);
    // The script, the local file and both data addresses fail the list of protocols, as neither
    // HTML nor SVG counts as picture data that may be shown; the empty address is returned early.
    for (const address of ['javascript:alert(1)', 'data:text/html,x', 'data:image/svg+xml,x', 'file:///etc/passwd', '']) {
        expect(getAttachmentAddress(address, true)).toBe('');
    }
});

test('a message says where its file is', () => {
    expect(
        getAttachmentSourceInfo(
            '<img src="https://x.example/small.jpg" data-tallivo-source="https://x.example/full.png" data-name="a.png"/>',
        ),
    ).toEqual({
        previewSourceURL: 'https://x.example/small.jpg',
        sourceURL: 'https://x.example/full.png',
        originalFileName: 'a.png',
    });
    // The plain link and the image come first to show that the element with data-tallivo-source is
    // the one chosen. Having no smaller picture, it serves as its own preview.
    const link = '<a href="https://elsewhere.example">site</a><img src="https://elsewhere.example/b.png" />';
    expect(getAttachmentSourceInfo(`${link}<a href="#" data-tallivo-source="https://x.example/a.pdf">a &amp; b.pdf</a>`)).toMatchObject({
        previewSourceURL: 'https://x.example/a.pdf',
        originalFileName: 'a & b.pdf',
    });
    expect(getAttachmentSourceInfo('').sourceURL).toBeNull();
});
