const fontWeight = {normal: '400', medium: '500', bold: '700'} as const;

interface FontEntry {
    fontFamily: string;
    fontStyle?: 'normal' | 'italic';
    fontWeight?: (typeof fontWeight)[keyof typeof fontWeight];
}

const EMOJI = 'Segoe UI Emoji, Noto Color Emoji';
const CUSTOM_EMOJI = 'Custom Emoji Font';

/** Windows draws flags as letters, so its emoji come from a file of our own. */
const isWindows = typeof navigator !== 'undefined' && /windows/i.test(navigator.userAgent);

/** Letters that our own fonts lack, such as Cyrillic and Greek ones, come from a font of the same kind: `sans-serif` for `Tallivo Neue`. */
function face(family: string, fallbacks: string | undefined, weight: keyof typeof fontWeight, fontStyle: 'normal' | 'italic' = 'normal') {
    const emoji = isWindows ? fallbacks?.replace('Segoe UI Emoji', 'Windows Segoe UI Emoji') : fallbacks;
    const style = {fontStyle, fontWeight: fontWeight[weight]};
    return {
        multi: {fontFamily: emoji ? `${family}, ${emoji}` : family, ...style},
        single: {fontFamily: family, ...style},
    };
}

const faces = {
    SYSTEM: face('System', undefined, 'normal'),
    MONOSPACE: face('Tallivo Mono', `${EMOJI}, monospace`, 'normal'),
    MONOSPACE_BOLD: face('Tallivo Mono', `${EMOJI}, monospace`, 'bold'),
    MONOSPACE_ITALIC: face('Tallivo Mono', `${EMOJI}, monospace`, 'normal', 'italic'),
    MONOSPACE_BOLD_ITALIC: face('Tallivo Mono', `${EMOJI}, monospace`, 'bold', 'italic'),
    TLV_NEUE: face('Tallivo Neue', `${EMOJI}, ${CUSTOM_EMOJI}, sans-serif`, 'normal'),
    TLV_NEUE_BOLD: face('Tallivo Neue', `${EMOJI}, ${CUSTOM_EMOJI}, sans-serif`, 'bold'),
    TLV_NEUE_ITALIC: face('Tallivo Neue', `${EMOJI}, sans-serif`, 'normal', 'italic'),
    TLV_NEUE_BOLD_ITALIC: face('Tallivo Neue', `${EMOJI}, sans-serif`, 'bold', 'italic'),
    TLV_NEW_KANSAS_MEDIUM: face('Tallivo New Kansas', `${EMOJI}, ${CUSTOM_EMOJI}, serif`, 'medium'),
    TLV_NEW_KANSAS_MEDIUM_ITALIC: face('Tallivo New Kansas', `${EMOJI}, serif`, 'medium', 'italic'),
    CUSTOM_EMOJI_FONT: {
        multi: {fontFamily: CUSTOM_EMOJI},
        single: {fontFamily: CUSTOM_EMOJI, fontStyle: 'normal', fontWeight: fontWeight.normal},
    },
} satisfies Record<string, {multi: FontEntry; single: FontEntry}>;

export type FontFamilyKey = keyof typeof faces;

function pick(kind: 'multi' | 'single') {
    const table: Partial<Record<FontFamilyKey, FontEntry>> = {};
    for (const key of Object.keys(faces) as FontFamilyKey[]) {
        table[key] = faces[key][kind];
    }
    return table as Record<FontFamilyKey, FontEntry>;
}

const multi = pick('multi');

/** Fonts by role: `multi` (also `platform`) with the emoji fallbacks, `single` the family alone. */
export const FontUtils = {
    fontWeight,
    fontFamily: {platform: multi, multi, single: pick('single')},
};
