import {makeFieldPhrases} from '../../shared/makeFieldPhrases';

/** A field of an expense as the object of a sentence. */
export const inSentence = makeFieldPhrases('pole', {
    data: 'datę',
    dystans: 'dystans',
    kategoria: 'kategorię',
    kwota: 'kwotę',
    opis: 'opis',
    sprzedawca: 'sprzedawcę',
    stawka: 'stawkę',
    tag: 'tag',
    uczestnicy: 'uczestników',
    wydatek: 'wydatek',
});

export function joinWithAnd(items: readonly string[]) {
    return items.length < 2 ? items.join('') : `${items.slice(0, -1).join(', ')} i ${items.at(-1)}`;
}
