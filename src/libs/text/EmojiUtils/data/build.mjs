// Writes the tables of emoji from an unpacked copy of the package emojibase-data (MIT): node build.mjs path/to/package
import {readFileSync, writeFileSync} from 'node:fs';
import {join} from 'node:path';

const [source] = process.argv.slice(2);
const read = (file) => JSON.parse(readFileSync(join(source, file), 'utf8'));
const write = (file, rows) =>
    writeFileSync(join(import.meta.dirname, file), `[\n${rows.map((row) => JSON.stringify(row)).join(',\n')}\n]\n`);

/**
 * The keys are the group numbers in the source data. Entries of a group that isn't here, such as
 * 2, are left out of all tables.
 */
const CATEGORIES = {
    0: 'smileysAndEmotion',
    1: 'peopleAndBody',
    3: 'animalsAndNature',
    4: 'foodAndDrink',
    5: 'travelAndPlaces',
    6: 'activities',
    7: 'objects',
    8: 'symbols',
    9: 'flags',
};
const SHORT_NAMES = read('en/shortcodes/github.json');
const LONG_NAMES = read('en/shortcodes/cldr.json');

/**
 * Runs of other characters become one "_", and those at the ends go: "Corazón rojo!" gives
 * "corazón_rojo". "+" and "-" stay, so that "+1" remains a name.
 */
const toWord = (label) =>
    label
        .toLowerCase()
        .replace(/[^\p{L}\p{M}\d+-]+/gu, '_')
        .replace(/^_+|_+$/g, '');
/**
 * The source has either one name or a list of them; both end up as a flat list here.
 */
const first = (names) => [names].flat()[0];
/** What is an emoji by itself needs no mark that says so. */
const withoutNeedlessMark = (code) => (/^\p{Emoji_Presentation}\uFE0F$/u.test(code) ? code.slice(0, -1) : code);

const all = read('en/data.json')
    .filter(({group}) => group in CATEGORIES)
    .toSorted((a, b) => a.order - b.order);

const emojis = [];
let category;
// A row with a category alone is its header. It is written whenever the category changes, so this
// relies on the sorting to keep each category together.
for (const {group, hexcode, emoji, skins = []} of all) {
    if (CATEGORIES[group] !== category) {
        category = CATEGORIES[group];
        emojis.push([category]);
    }
    // Skins with a list of tones, for several people, are left out. The rest go from the highest
    // tone down, and the row takes them only if there are exactly five, since readers pick a tone
    // by its index.
    const types = skins
        .filter(({tone}) => !Array.isArray(tone))
        .toSorted((a, b) => b.tone - a.tone)
        .map((skin) => skin.emoji);
    const name = toWord(first(SHORT_NAMES[hexcode] ?? LONG_NAMES[hexcode]));
    emojis.push([withoutNeedlessMark(emoji), name, ...(types.length === 5 ? types : [])]);
}
write('emojis.json', emojis);

for (const locale of ['en', 'es']) {
    const names = new Map(read(`${locale}/data.json`).map((entry) => [entry.hexcode, entry]));
    // Goes through the same emoji for both languages; one that a language lacks gets an empty
    // name.
    const rows = all.map(({hexcode, emoji}) => {
        const {label, tags = []} = names.get(hexcode) ?? {label: ''};
        const english = [SHORT_NAMES[hexcode] ?? [], LONG_NAMES[hexcode] ?? []].flat();
        const name = locale === 'en' ? first(SHORT_NAMES[hexcode] ?? LONG_NAMES[hexcode]) : label;
        // The set drops repeated words, and the name is removed since it has its own place in the
        // row before them.
        const words = new Set([...(locale === 'en' ? english : []), ...tags].map(toWord).filter(Boolean));
        words.delete(toWord(name));
        return [withoutNeedlessMark(emoji), toWord(name), ...words];
    });
    write(`${locale}.json`, rows);
}
