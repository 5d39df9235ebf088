/** Emoji with their joiners and variation marks, and the blanks and breaks between them. */
const EMOJIS_ONLY = new RegExp('^(?:\\p{RGI_Emoji}|\\p{Extended_Pictographic}|\\s|\\u{FE0F}|\\u{200D}|\\u{2066})+$', 'v');
const ANY_EMOJI = new RegExp('\\p{RGI_Emoji}|\\p{Extended_Pictographic}', 'v');

/** Whether a text consists of emoji alone, blanks aside. */
export function containsOnlyEmojis(text: string) {
    return EMOJIS_ONLY.test(text) && ANY_EMOJI.test(text);
}
