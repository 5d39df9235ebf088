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

export {joinNames, withArticle};
