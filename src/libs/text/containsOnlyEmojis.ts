import CONST from '@src/constants/CONST';

const INVISIBLE = new Set(CONST.INVISIBLE_CODEPOINTS.map((hex) => String.fromCodePoint(Number.parseInt(hex, 16))));

const countVisible = (text: string) => Array.from(text).filter((character) => !INVISIBLE.has(character)).length;

/** Whether a text consists of emoji alone, spaces and line breaks aside. */
export function containsOnlyEmojis(text: string) {
    // Every text of the client is asked, and hardly any is: of all letters only this one can be an emoji
    if (/(?!ℹ)\p{L}/u.test(text)) {
        return false;
    }
    const content = text.replace(/[ \n]/g, '');
    const emojis = content.match(CONST.REGEX.ALL_EMOJIS);
    return !!emojis && countVisible(emojis.join('')) === countVisible(content);
}
