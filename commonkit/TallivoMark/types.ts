/** What callers know and a conversion may need. */
export type Extras = {
    reportIDToName?: Record<string, string | undefined>;
    /** Logins or display names. */
    accountIDToName?: Record<string, string | undefined>;
    /** Receives the attributes of pictures, videos and files that markdown cannot hold, by their address. */
    cacheVideoAttributes?: (address: string, attributes: string) => void;
    /** Those attributes, handed back when the markdown becomes HTML again. */
    mediaAttributeCache?: Record<string, string | undefined>;
};

/** Called with the match and its groups; a text is used as it is. */
export type Replacement = string | ((extras: Extras, match: string, ...groups: string[]) => string);

export type ReplaceOptions = {
    /** Only these rules. */
    filterRules?: readonly string[];
    /** All rules but these. */
    disabledRules?: readonly string[];
    shouldEscapeText?: boolean;
    /** Keeps line breaks and blanks as they were typed. */
    shouldKeepRawInput?: boolean;
    extras?: Extras;
};

/** One construct of markdown. A rule without `process` replaces every match of its expression. */
export type MarkdownRule = {
    name: string;
    regex?: RegExp;
    replacement: Replacement;
    rawInputReplacement?: Replacement;
    pre?: (text: string) => string;
    post?: (text: string) => string;
    process?: (text: string, replacement: Replacement, shouldKeepRawInput: boolean, extras: Extras) => string;
};

/** A link found in a text: all of it, the text it shows, and where it leads. */
export type LinkMatch = {index: number; match: string; text: string; address: string};
