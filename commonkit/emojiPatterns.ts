/** Pieces of regular expressions with the flag "u". */
export const PRIVATE_USE = String.raw`\uE000-\uF8FF\u{F0000}-\u{FFFFD}\u{100000}-\u{10FFFD}`;
export const SKIN_TONE = String.raw`\u{1F3FB}-\u{1F3FF}`;
export const REGION = String.raw`\u{1F1E6}-\u{1F1FF}`;
export const TAG_CHARACTER = String.raw`\u{E0020}-\u{E007F}`;
export const KEYCAP = String.raw`[#*0-9]\uFE0F?\u20E3`;

const EMOJI_BASE = String.raw`[\p{Extended_Pictographic}${PRIVATE_USE}]`;
/** One whole emoji, with its skin tones, joined parts and flags. Signs such as ™ belong to the text, unless they are marked as emoji. */
export const WHOLE_EMOJI = String.raw`(?![©®™](?!\uFE0F))${EMOJI_BASE}(?:\u200D${EMOJI_BASE}|[${SKIN_TONE}${TAG_CHARACTER}\uFE0F\u20E3])*|[${REGION}]{2}|${KEYCAP}`;
