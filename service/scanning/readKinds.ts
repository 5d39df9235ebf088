import {deburr} from 'es-toolkit';
import type CONST from '@src/constants/CONST';
import type {ValueOf} from '@src/types/utils/ValueOf';

/** What kind of spending a receipt shows. Only words that say so plainly count. */

export interface Kinds {
    /** "uncategorized" where the name says nothing. */
    merchantGroup: keyof typeof CONST.POLICY.DEFAULT_MCC_GROUPS;
    /** Among those that a workspace can prohibit. */
    goods: Array<ValueOf<typeof CONST.POLICY.PROHIBITED_EXPENSES>>;
}

const MERCHANTS: Array<[Kinds['merchantGroup'], RegExp]> = [
    ['airlines', /\b(air ?lines?|airways)\b/i],
    ['commuter', /\b(railways?|transit|ferr(y|ies)|parking)\b/i],
    ['gas', /\b(fuel|petrol|gas station)\b/i],
    ['goods', /\bstationer(s|y)\b/i],
    ['groceries', /\b(grocer(y|ies)|supermarket)\b/i],
    ['meals', /\b(restaurant|bistro|diner|cafe|pizzeria|coffee (house|shop))\b/i],
    ['hotel', /\b([hm]otel|hostel)\b/i],
    ['mail', /\b(post office|courier)\b/i],
    ['rental', /\brentals?\b/i],
    ['taxi', /\b(taxi|cabs?)\b/i],
    ['utilities', /\b(utilit(y|ies)|electricity|waterworks|telecom)\b/i],
    ['services', /\b(consult(ing|ants?)|attorneys?|accountants?|(cleaning|legal|professional) services?)\b/i],
];

const GOODS: Array<[Kinds['goods'][number], RegExp]> = [
    ['alcohol', /\b(?<!(?:root|ginger) )(beer|wine|whiske?y|vodka|champagne|liquor)\b/i],
    ['hotelIncidentals', /\b(mini-?bar|in-room movie)\b/i],
    ['gambling', /\b(lottery|casino chips|betting)\b/i],
    ['tobacco', /\b(tobacco|cigarettes?|cigars?)\b/i],
    ['adultEntertainment', /\badult entertainment\b/i],
];

/** Something was bought where a line has a price, so a "Wine Street" in the address is none. */
const PRICE = /\d[.,]\d\d\b/;

export function readKinds(merchant: string, lines: readonly string[]): Kinds {
    const items = lines.filter((line) => PRICE.test(line));
    const name = deburr(merchant);
    return {
        merchantGroup: MERCHANTS.find(([, words]) => words.test(name))?.[0] ?? 'uncategorized',
        goods: GOODS.filter(([, words]) => items.some((item) => words.test(item))).map(([kind]) => kind),
    };
}
