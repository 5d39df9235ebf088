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

/** What the identity check calls Spanish; it is no language of the client. */
export const ES_ES_ONFIDO = 'es_ES';
