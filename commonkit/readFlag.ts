/** As people write it in the languages of the client, and as spreadsheet programs in those languages do. */
const YES = 'true yes y 1 on enabled verdadero sí si wahr ja vrai oui vero sì waar prawda tak verdadeiro sim 真 はい 是';
const NO = 'false no n 0 off disabled falso falsch nein faux non onwaar nee fałsz nie não nao 偽 いいえ 假 否';
const FLAGS = new Map([...YES.split(' ').map((word) => [word, true] as const), ...NO.split(' ').map((word) => [word, false] as const)]);

/** Yes or no in a cell of a list. */
export const readFlag = (cell: string): boolean | undefined => FLAGS.get(cell.toLowerCase());
