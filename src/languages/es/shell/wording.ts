import {makeFieldPhrases} from '../../shared/makeFieldPhrases';

/** A field of an expense with its article. */
export const inSentence = makeFieldPhrases('el campo', {
    asistentes: 'los asistentes',
    categoría: 'la categoría',
    comerciante: 'el comerciante',
    descripción: 'la descripción',
    distancia: 'la distancia',
    etiqueta: 'la etiqueta',
    fecha: 'la fecha',
    gasto: 'el gasto',
    importe: 'el importe',
    tasa: 'la tasa',
});

/** For words that end in a vowel: "2 miembros añadidos". */
export function counted(count: number, words: string) {
    return `${count} ${count === 1 ? words : words.replace(/\S+/g, '$&s')}`;
}

export function joinNames(names: readonly string[]) {
    return names.length < 2 ? names.join('') : `${names.slice(0, -1).join(', ')} y ${names.at(-1)}`;
}
