/*
 * Builds pieces of French sentences: expense field names with their article, and lists joined by
 * commas and a final "et".
 */
import {makeFieldPhrases} from '../../shared/makeFieldPhrases';

/** A field of an expense with its article. */
export const inSentence = makeFieldPhrases('le champ', {
    catégorie: 'la catégorie',
    date: 'la date',
    dépense: 'la dépense',
    description: 'la description',
    distance: 'la distance',
    étiquette: "l'étiquette",
    marchand: 'le marchand',
    montant: 'le montant',
    participants: 'les participants',
    taux: 'le taux',
});

function joinNames(names: readonly string[]) {
    // Three names a, b, c give "a, b et c". One name comes back unchanged and an empty list gives
    // an empty string, so `at(-1)` is reached with at least two names.
    return names.length < 2 ? names.join('') : `${names.slice(0, -1).join(', ')} et ${names.at(-1)}`;
}
export {joinNames};
