/*
 * Builds Italian phrases for expense fields and joins lists into running text. The two exports
 * don't depend on each other.
 */
import {makeFieldPhrases} from '../../shared/makeFieldPhrases';

/** A field of an expense with its article. */
export const inSentence = makeFieldPhrases('il campo', {
    aliquota: "l'aliquota",
    categoria: 'la categoria',
    data: 'la data',
    descrizione: 'la descrizione',
    distanza: 'la distanza',
    esercente: "l'esercente",
    importo: "l'importo",
    partecipanti: 'i partecipanti',
    spesa: 'la spesa',
    tag: 'il tag',
    tariffa: 'la tariffa',
});

export function joinList(items: readonly string[]) {
    // Fewer than two items need no conjunction, so an empty list gives an empty string and a
    // single item comes back alone. Three items a, b and c give "a, b e c", with no comma before
    // the "e".
    return items.length < 2 ? items.join('') : `${items.slice(0, -1).join(', ')} e ${items.at(-1)}`;
}
