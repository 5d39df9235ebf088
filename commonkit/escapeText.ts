const ENTITIES: Record<string, string> = {'&': '&amp;', '<': '&lt;', '>': '&gt;', '"': '&quot;', "'": '&#x27;', '`': '&#x60;'};
const CHARACTERS: Record<string, string> = {
    ...Object.fromEntries(Object.entries(ENTITIES).map(([character, entity]) => [entity, character])),
    '&#32;': ' ',
};

/** Writes the characters that mean something in HTML as entities. */
export function escapeText(text: string | null | undefined): string {
    return text ? text.replace(/[&<>"'`]/g, (character) => ENTITIES[character] ?? character) : '';
}

/** Enough between tags, where quotes mean nothing: ordinary texts stay as they were typed. */
export function escapeContent(text: string): string {
    return text.replace(/[&<>]/g, (character) => escapeText(character));
}

/** Undoes `escapeText`; a blank written as an entity comes back too. */
export function unescapeText(text: string | null | undefined): string {
    return text ? text.replace(/&(?:amp|lt|gt|quot|#x27|#x60|#32);/g, (entity) => CHARACTERS[entity] ?? entity) : '';
}

/** Inside a link's text, brackets that would end it are written as entities, and escaped with the rest. */
export const showBrackets = (html: string) => html.replaceAll('&amp;#91;', '[').replaceAll('&amp;#93;', ']');
