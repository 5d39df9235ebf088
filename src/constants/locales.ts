/** The codes of the languages that the client speaks. */
export const LOCALES = {
    DEFAULT: 'en',
    EN: 'en',
    ES: 'es',
    DE: 'de',
    FR: 'fr',
    IT: 'it',
    JA: 'ja',
    NL: 'nl',
    PL: 'pl',
    PT_BR: 'pt-BR',
    ZH_HANS: 'zh-hans',
} as const;
