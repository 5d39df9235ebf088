import {deburr} from 'es-toolkit';

const PLAIN = /^[\0-\x7F]*$/;
/** Marks that people leave out where they type Hebrew, Arabic or Hindi. */
const OMITTED_MARKS = /[\u0591-\u05BD\u05BF-\u05C7\u064B-\u065F\u093C]/g;

/**
 * A text for comparing it with others, whatever their case, accents and width: "احمد" counts as "أحمد", and "ＪＲ" as "JR". It is in capitals,
 * since small letters have several forms: a Greek "σ" is a "ς" at the end of a word, and a Turkish "ı" belongs to "I".
 */
export const foldText = (text: string) =>
    (PLAIN.test(text) ? text : deburr(text.normalize('NFKD')).replace(OMITTED_MARKS, '')).toUpperCase();
