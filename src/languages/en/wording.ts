function startsWithVowel(word: string) {
    return /^[aeiou]/i.test(word);
}

/** "an admin", "a member". */
function withArticle(word: string) {
    return `${startsWithVowel(word) ? 'an' : 'a'} ${word}`;
}

/** "Ann", "Ann and Ben", "Ann, Ben and Cleo". */
function joinNames(names: readonly string[]) {
    return names.length < 2 ? names.join('') : `${names.slice(0, -1).join(', ')} and ${names.at(-1)}`;
}

/** "customFields" and "custom fields" both become "Custom Fields". */
function toStartCase(text: string) {
    return text
        .replace(/['’]/g, '')
        .replace(/(\p{Ll})(\p{Lu})|(\p{L})(\d)|(\d)(?=\p{L})/gu, '$1$3$5 $2$4')
        .split(/[^\p{L}\p{N}]+/u)
        .filter(Boolean)
        .map((word) => word.charAt(0).toUpperCase() + word.slice(1))
        .join(' ');
}

export {joinNames, toStartCase, withArticle};
