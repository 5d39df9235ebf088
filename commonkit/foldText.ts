import {deburr} from 'es-toolkit';

const PLAIN = /^[\0-\x7F]*$/;
const ARABIC_MARKS = /[\u064B-\u065F]/g;

/**
 * A text for comparing it with others, whatever their case, accents and width: "احمد" counts as "أحمد", and "ＪＲ" as "JR". It is in capitals,
 * since small letters have several forms: a Greek "σ" is a "ς" at the end of a word, and a Turkish "ı" belongs to "I".
 */
export const foldText = (text: string) =>
    (PLAIN.test(text) ? text : deburr(text.normalize('NFKD')).replace(ARABIC_MARKS, '')).toUpperCase();
