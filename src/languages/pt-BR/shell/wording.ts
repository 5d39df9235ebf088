/*
 * Provides Brazilian Portuguese words and joining rules for building sentences about expenses,
 * roles, bookings and lists of people.
 */
import {makeFieldPhrases} from '../../shared/makeFieldPhrases';

/** A field of an expense with its article. */
export const inSentence = makeFieldPhrases('o campo', {
    categoria: 'a categoria',
    comerciante: 'o comerciante',
    data: 'a data',
    descrição: 'a descrição',
    despesa: 'a despesa',
    distância: 'a distância',
    participantes: 'os participantes',
    quantia: 'a quantia',
    tag: 'a tag',
    taxa: 'a taxa',
    valor: 'o valor',
});

/**
 * The values are typed as possibly missing, so lookups must handle an unknown role.
 */
const ROLES: Partial<Record<string, string>> = {admin: 'administrador', member: 'membro', user: 'membro'};

/**
 * Synonyms share a translation: "flight" and "air" both give "voo".
 */
const RESERVATIONS: Partial<Record<string, string>> = {flight: 'voo', air: 'voo', car: 'carro', train: 'trem', rail: 'trem'};
/** "Ana", "Ana e Bia", "Ana, Bia e Caio". */
function joinNames(names: readonly string[]) {
    // An empty list gives an empty string and a single name is returned alone; without this check,
    // one name would come out as " e Ana".
    return names.length < 2 ? names.join('') : `${names.slice(0, -1).join(', ')} e ${names.at(-1)}`;
}

/**
 * An unlisted role is shown unchanged instead of leaving a gap in the sentence.
 */
function roleName(role: string) {
    return ROLES[role] ?? role;
}

function reservationName(type: string) {
    return RESERVATIONS[type] ?? type;
}
export {joinNames, reservationName, roleName};
