import {makeFieldPhrases} from '../../shared/makeFieldPhrases';

/** A field of an expense with its article. */
export const inSentence = makeFieldPhrases('het veld', {
    afstand: 'de afstand',
    bedrag: 'het bedrag',
    belastingbedrag: 'het belastingbedrag',
    belastingtarief: 'het belastingtarief',
    beschrijving: 'de beschrijving',
    categorie: 'de categorie',
    datum: 'de datum',
    deelnemers: 'de deelnemers',
    handelaar: 'de handelaar',
    tag: 'de tag',
    tarief: 'het tarief',
    uitgave: 'de uitgave',
});

const CODE_WORDS = new Map([
    ['admin', 'beheerder'],
    ['auditor', 'controleur'],
    ['user', 'lid'],
    ['member', 'lid'],
    ['flight', 'vlucht'],
    ['air', 'vlucht'],
    ['car', 'auto'],
    ['train', 'trein'],
    ['rail', 'trein'],
    ['category', 'categorie'],
    ['distance', 'afstand'],
    ['per diem international', 'dagvergoeding'],
]);
/** The Dutch for a stored word (a role, a field, a kind of booking) that lands in a sentence; any other word stays as it is. */
function inDutch(word: string) {
    return CODE_WORDS.get(word.toLowerCase()) ?? word;
}

function joinNames(names: readonly string[]) {
    return names.length < 2 ? names.join('') : `${names.slice(0, -1).join(', ')} en ${names.at(-1)}`;
}
export {inDutch, joinNames};
