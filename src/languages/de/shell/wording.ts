import {makeFieldPhrases} from '../../shared/makeFieldPhrases';

/** A field of an expense with its article, as an object of the sentence. */
export const inSentence = makeFieldPhrases('das Feld', {
    Ausgabe: 'die Ausgabe',
    Beschreibung: 'die Beschreibung',
    Betrag: 'den Betrag',
    Datum: 'das Datum',
    Entfernung: 'die Entfernung',
    Händler: 'den Händler',
    Kategorie: 'die Kategorie',
    Steuerbetrag: 'den Steuerbetrag',
    Steuersatz: 'den Steuersatz',
    Tag: 'den Tag',
    Tarif: 'den Tarif',
    Teilnehmer: 'die Teilnehmer',
});

export function joinNames(names: readonly string[]) {
    return names.length < 2 ? names.join('') : `${names.slice(0, -1).join(', ')} und ${names.at(-1)}`;
}
