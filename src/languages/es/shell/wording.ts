const ARTICLES = new Map([
    ['asistentes', 'los'],
    ['categoría', 'la'],
    ['comerciante', 'el'],
    ['descripción', 'la'],
    ['distancia', 'la'],
    ['etiqueta', 'la'],
    ['fecha', 'la'],
    ['gasto', 'el'],
    ['importe', 'el'],
    ['tasa', 'la'],
]);

/** An expense's field with the article of its first word. A tag list's own name has no gender that we could know. */
export function withArticle(field: string) {
    return `${ARTICLES.get(field.split(' ')[0] ?? '') ?? 'el campo'} ${field}`;
}

/** For words that end in a vowel: "2 miembros añadidos". */
export function counted(count: number, words: string) {
    return `${count} ${count === 1 ? words : words.replace(/\S+/g, '$&s')}`;
}

export function joinNames(names: readonly string[]) {
    return names.length < 2 ? names.join('') : `${names.slice(0, -1).join(', ')} y ${names.at(-1)}`;
}
