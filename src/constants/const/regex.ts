/*
 * Gathers the patterns with which texts are checked, searched, split and cleaned, from form fields
 * to mentions and emojis. The string pieces come first and are pasted into larger patterns, so a
 * change of one piece reaches the patterns built from it. Their backslashes are kept by raw
 * strings or by doubling, because RegExp has to read them. Nearly all patterns are compiled once,
 * when the module loads, and a malformed piece throws there. DOMAIN_BASE,
 * TASK_TITLE_WITH_OPTIONAL_SHORT_MENTION and PASSWORD_COMPLEXITY_REGEX_STRING stay strings for a
 * caller to compile, while the other two names ending in REGEX_STRING hold finished patterns.
 */
import {KEYCAP, PRIVATE_USE, REGION, SKIN_TONE, TAG_CHARACTER, WHOLE_EMOJI} from '@commonkit/emojiPatterns';
import {SERVICE_DOMAIN} from '../hosts';

/** One character that belongs to an emoji, or a whole keycap. */
const EMOJI_PART = String.raw`(?:[\p{Extended_Pictographic}\u200D${REGION}${SKIN_TONE}${TAG_CHARACTER}\u20E3\uFE0F]|${KEYCAP})`;

/**
 * Contents of a character class, without its brackets, so that users can add characters:
 * SPECIAL_CHAR appends a hash sign. The doubled backslash leaves one in the string, which escapes
 * the closing bracket; without it the class would end there. The caret must not come first, or the
 * class would mean the opposite.
 */
const MENTION_BREAKERS = ',/?"{}[\\]()&^%;$=<>!*`';

/** The part of a login before its at-sign, and the domain that may follow. */
const LOCAL_PART = String.raw`[\w'#%+\-][\w.'#%+\-]{0,63}`;
/**
 * The first label has 1 to 63 characters and neither starts nor ends with a hyphen; more labels
 * may follow, and the last part is 2 to 63 letters. In "a-b.c.de" these are "a-b", "c." and "de",
 * while "a.b" fails because its ending is too short. Capitals match only if the finished pattern
 * has the flag "i".
 */
const DOMAIN = String.raw`[a-z\d](?:[a-z\d\-]{0,61}[a-z\d])?\.(?:[a-z\d\-]{1,63}\.)*[a-z]{2,63}`;
const SHORT_MENTION = String.raw`(?=\S{3,254}(?:\s|$))${LOCAL_PART}(?:@${DOMAIN})?(?= |_|\b)`;

const POLICY_DOMAIN_START = 'tallivo-policy';
/**
 * The raw string keeps the backslash, so the dot matches only a dot.
 */
const POLICY_DOMAIN_END = String.raw`\.tlvo`;

/** Patterns with the flag "g" are for replacing and splitting; their `test` would start where the last one ended. */
export const regexConstants = {
    REGEX: {
        // Whole texts of form fields
        ANY_VALUE: /^.+$/,
        POSITIVE_INTEGER: /^\d+$/,
        NUMBER: /^\d+$/,
        DIGITS_AND_PLUS: /^\+?\d*$/,
        PHONE_NUMBER: /^\+?\d{4,17}$/,
        ZIP_CODE: /^\d{5}(?:[- ]\d{4})?$/,
        INDUSTRY_CODE: /^\d{6}$/,
        SSN_LAST_FOUR: /^(?!0000)\d{4}$/,
        SSN_FULL_NINE: /^(?!0000)\d{9}$/,
        TAX_ID: /^\d{9}$/,
        CODE_2FA: /^\d{6}$/,
        CARD_NUMBER: /^\d{15,16}$/,
        CARD_SECURITY_CODE: /^\d{3,4}$/,
        CARD_EXPIRATION_DATE: /^(0[1-9]|1[0-2])(\D?)(\d{4}|\d{2})$/,
        ROOM_NAME: /^#[\p{Ll}\d-]{1,100}$/u,
        ROOM_NAME_WITHOUT_LIMIT: /^#[\p{Ll}\d-]+$/u,
        ALPHANUMERIC_WITH_SPACE_AND_HYPHEN: /^[A-Za-z\d -]+$/,
        ALPHABETIC_AND_LATIN_CHARS: /^[\p{Script=Latin} ]*$/u,
        TIME_FORMAT: /^\d{2}:\d{2} [AP]M$/,
        TIME_STARTS_01: /^01:\d{2} [AP]M$/,
        DATE_TIME_FORMAT: /^\d{2}-\d{2} \d{2}:\d{2} [AP]M$/,
        EMPTY_COMMENT: /^\s*$/,
        HAS_COLON_ONLY_AT_THE_BEGINNING: /^:[^:]+$/,
        HAS_AT_MOST_TWO_AT_SIGNS: /^@[^@]*@?[^@]*$/,

        // Pieces to find or to take out
        SPECIAL_CHARS_WITHOUT_NEWLINE: /[()-]|[^\S\n]/g,
        NON_NUMERIC: /\D/g,
        ANY_SPACE: /\s/g,
        WHITESPACE: /\s+/g,
        NON_ALPHABETIC_AND_NON_LATIN_CHARS: /\P{Script=Latin}/gu,
        LINE_BREAK: /\r\n|\r|\n|\u2028/g,
        AFTER_FIRST_LINE_BREAK: /\n.*/g,
        FIRST_SPACE: /.+?(?=\s)/,
        INVISIBLE_CHARACTERS_GROUPS: /[\p{C}\p{Z}]/gu,
        OTHER_INVISIBLE_CHARACTERS: /\u3164/g,
        ILLEGAL_FILENAME_CHARACTERS: /["#*/:<>?\\|]/g,
        ENCODE_PERCENT_CHARACTER: /%(25)+/g,
        SPECIAL_CHAR_MENTION_BREAKER: new RegExp(`[${MENTION_BREAKERS}]`, 'g'),
        SPECIAL_CHAR: new RegExp(`[${MENTION_BREAKERS}#]`, 'g'),
        PO_BOX: /\b[Pp]?(?:OST|ost)?\.?\s*[0Oo]?(?:ffice|FFICE)?\.?\s*[Bb][0Oo]?[Xx]?\.?\s+#?(\d+)\b/,
        /** The longest symbol is that of West African francs, which holds a blank. */
        DISTANCE_MERCHANT: /^[\d.]+ \w+ @ (?:-\(?)?\D{1,6}[\d.]+\)? \/ \w+$/,
        MERGED_ACCOUNT_PREFIX: /^MERGED_\d+@/g,
        REPORT_FIELD_TITLE: /\{report:([A-Za-z]+)\}/g,
        SHORT_MENTION_HTML: /<mention-short>(.*?)<\/mention-short>/g,
        ATTACHMENT_DATA: /(data-tallivo-source|data-name)="([^"]+)"/g,
        ATTACHMENT_ID: /chat-attachments\/(\d+)/,
        REPORT_ID_FROM_PATH: /(?<!\/search)\/r\/(\d+)/,
        DOMAIN_BASE: String.raw`^(?:https?:\/\/)?(?:www\.)?([^\/]+)`,
        /** The private domain of a workspace; its ID is captured. */
        get TALLIVO_POLICY_DOMAIN_NAME(): RegExp {
            // Each read builds a new pattern. It has no anchors, so it also finds the domain
            // inside a longer text: "tallivo-policyB79.tlvo" gives "B79" in group 1. The ID may
            // mix capitals, small letters and digits, but it needs at least one character, and the
            // fixed parts match in small letters only.
            return new RegExp(String.raw`${POLICY_DOMAIN_START}([A-Za-z\d]+)${POLICY_DOMAIN_END}`);
        },

        ROUTES: {
            VALIDATE_LOGIN: /\/v(?:$|\/+)/,
            UNLINK_LOGIN: /\/u(?:$|\/+)/,
            REDUNDANT_SLASHES: /(\/{2,})|(\/$)/g,
        },

        EMOJI: new RegExp(EMOJI_PART, 'gu'),
        EMOJIS: new RegExp(WHOLE_EMOJI, 'du'),
        ALL_EMOJIS: new RegExp(WHOLE_EMOJI, 'dgu'),
        EMOJI_SKIN_TONES: new RegExp(`[${SKIN_TONE}]`, 'gu'),
        PRIVATE_USER_AREA: new RegExp(`[${PRIVATE_USE}]`, 'u'),
        ONLY_PRIVATE_USER_AREA: new RegExp(`^[${PRIVATE_USE}]+$`, 'u'),
        EMOJI_NAME: /:[\p{L}\d_+-]+:/gu,
        EMOJI_SUGGESTIONS: /:[\p{L}\d_+-]{1,40}$/u,
        SPECIAL_CHAR_OR_EMOJI: new RegExp(String.raw`[~\s]|_\b(?!$)|[${MENTION_BREAKERS}#]|${EMOJI_PART}`, 'gu'),
        SPACE_OR_EMOJI: new RegExp(String.raw`(\s+|${EMOJI_PART}+)`, 'gu'),
        MENTION_BREAKER: new RegExp(String.raw`[\s${MENTION_BREAKERS}]|${EMOJI_PART}`, 'gu'),

        TASK_TITLE_WITH_OPTIONAL_SHORT_MENTION: String.raw`^\[\]\s+(?:@${SHORT_MENTION})?\s*([\s\S]*)`,
    },

    PASSWORD_COMPLEXITY_REGEX_STRING: String.raw`^(?=.*[A-Z])(?=.*\d)(?=.*[a-z]).{8,}$`,
    VALIDATE_CODE_REGEX_STRING: /^(?:\d{6}|[A-Z]{9})$/,
    RECOVERY_CODE_REGEX_STRING: /^[A-Za-z\d]{8}$/,
    GENERIC_ZIP_CODE_REGEX: /^(?:[\w](?:[\w -]{0,8}\w)?)?$/,
    EMAIL_SEARCH_REGEX: /\.(?=[^\s@]*@)/g,

    /** Company registration numbers by country of the European Union. */
    EU_REGISTRATION_NUMBER_REGEX: {
        AT: /^FN\d{6}[a-z]?$/i,
        BE: /^0\d{3}\.\d{3}\.\d{3}$/,
        BG: /^(?:\d{9}|\d{13})$/,
        HR: /^\d{11}$/,
        CY: /^HE\d{1,6}$/,
        CZ: /^\d{8}$/,
        DK: /^\d{8}$/,
        EE: /^\d{7,8}$/,
        FI: /^\d{7}-\d$/,
        FR: /^(?:\d{9}|\d{14})$/,
        DE: /^HR[AB]\s?\d+$/,
        GR: /^\d{12}$/,
        HU: /^\d{2}-\d{6,7}$/,
        IE: /^[A-Z]?\d{1,6}$/,
        IT: /^(?:MI-\d+|R\d+|\d{11})$/,
        LV: /^\d{11}$/,
        LT: /^(?:\d{7}|\d{9})$/,
        LU: /^B\d{1,6}$/,
        MT: /^C\d+$/,
        NL: /^\d{8}$/,
        PL: /^\d{10}$/,
        PT: /^\d{9}$/,
        RO: /^J\d{2}\/\d{4}\/\d+$/,
        SK: /^\d{8}$/,
        SI: /^\d{8}$/,
        ES: /^[A-Z]\d{8}$/,
        SE: /^\d{10}$/,
    },

    VALIDATE_FOR_HTML_TAG_REGEX: /<\/?\w*(?:(?:\s+\w+(?:\s*=\s*(?:"[^"]*"|'[^']*'|[^\s"'>]+))?)+\s*|\s*)\/?>/g,
    STRICT_VALIDATE_FOR_HTML_TAG_REGEX: /<([^\s>]+)[^>]*>/g,
    VALIDATE_FOR_LEADING_SPACES_HTML_TAG_REGEX: /<\s+[^\s>][^>]*>/g,
    /** Texts that look like markup, but are arrows and the like. */
    WHITELISTED_TAGS: [/<>/, /< >/, /<->/, /<-->/, /<br>/, /<br\/>/],

    FILE_TYPE_REGEX: {
        IMAGE: /\.(?:jpg|jpeg|png|webp|gif|tiff|bmp|heic|heif)$/,
        VIDEO: /\.(?:mov|mp4)$/,
    },
    ATTACHMENT_OR_RECEIPT_LOCAL_URL: new RegExp(
        String.raw`^https?://(?:www\.)?(?:[\w\-]+\.)*${SERVICE_DOMAIN.replaceAll('.', String.raw`\.`)}(?::\d+)?/(?:chat-attachments|receipts)`,
        'i',
    ),
} as const;
