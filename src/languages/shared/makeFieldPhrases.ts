/**
 * Puts the label of a field into a sentence, where its first word takes an article or another case. The names that a workspace gives its tag
 * lists can't be looked up; they follow a word such as "the field".
 */
export function makeFieldPhrases(field: string, phrases: Record<string, string>) {
    const known = new Map(Object.entries(phrases));
    return (label: string) => {
        const [noun = '', ...rest] = label.split(' ');
        const phrase = known.get(noun);
        return phrase ? [phrase, ...rest].join(' ') : `${field} ${label}`;
    };
}
