/*
 * Chooses the picture and drawing size for a bank account or card from a free-form bank name. The
 * name is searched for the entries of `CONST.BANK_NAMES`; the key of the first hit selects a pair
 * of pictures, and `isCard` decides which of the two is returned. A name without a hit ends at the
 * generic pair, so a caller always gets an icon.
 */
import CONST from '@src/constants/CONST';
import {variables} from '@src/styles';
import type {Style, ThemeStyles} from '@src/styles';
import {bankIcons, cardIcons} from '.';
import type {ImageAsset} from '.';

type BankKey = keyof typeof CONST.BANK_NAMES;

/**
 * The Record type demands a pair for each key of `CONST.BANK_NAMES`, so a bank added there fails
 * to compile until it has pictures here. Both Huntington keys share one pair, and the generic card
 * goes by another name than the generic bank.
 */
const pictures: Record<BankKey, {bank: ImageAsset; card: ImageAsset}> = {
    TALLIVO: {bank: bankIcons['tallivo-bank'], card: cardIcons['tallivo-card']},
    AMERICAN_EXPRESS: {bank: bankIcons['american-express'], card: cardIcons['american-express']},
    BANK_OF_AMERICA: {bank: bankIcons['bank-of-america'], card: cardIcons['bank-of-america']},
    BB_T: {bank: bankIcons['bb-t'], card: cardIcons['bb-t']},
    CAPITAL_ONE: {bank: bankIcons['capital-one'], card: cardIcons['capital-one']},
    CHASE: {bank: bankIcons.chase, card: cardIcons.chase},
    CHARLES_SCHWAB: {bank: bankIcons['charles-schwab'], card: cardIcons['charles-schwab']},
    CITIBANK: {bank: bankIcons.citibank, card: cardIcons.citibank},
    CITIZENS_BANK: {bank: bankIcons['citizens-bank'], card: cardIcons['citizens-bank']},
    DISCOVER: {bank: bankIcons.discover, card: cardIcons.discover},
    FIDELITY: {bank: bankIcons.fidelity, card: cardIcons.fidelity},
    GENERIC_BANK: {bank: bankIcons['generic-bank'], card: cardIcons['generic-card']},
    HUNTINGTON_BANK: {bank: bankIcons['huntington-bank'], card: cardIcons['huntington-bank']},
    HUNTINGTON_NATIONAL: {bank: bankIcons['huntington-bank'], card: cardIcons['huntington-bank']},
    NAVY_FEDERAL_CREDIT_UNION: {bank: bankIcons['navy-federal-credit-union'], card: cardIcons['navy-federal-credit-union']},
    PNC: {bank: bankIcons.pnc, card: cardIcons.pnc},
    REGIONS_BANK: {bank: bankIcons['regions-bank'], card: cardIcons['regions-bank']},
    SUNTRUST: {bank: bankIcons.suntrust, card: cardIcons.suntrust},
    TD_BANK: {bank: bankIcons['td-bank'], card: cardIcons['td-bank']},
    US_BANK: {bank: bankIcons['us-bank'], card: cardIcons['us-bank']},
    USAA: {bank: bankIcons.usaa, card: cardIcons.usaa},
};

interface BankIconParams {
    styles: ThemeStyles;
    bankName?: string;
    isCard?: boolean;
}

/**
 * An account fills `iconSize` alone, a card fills `iconWidth` and `iconHeight` instead; callers
 * have to handle both forms.
 */
export interface BankIcon {
    icon: ImageAsset;
    iconSize?: number;
    iconWidth?: number;
    iconHeight?: number;
    iconStyles: Style[];
}

/** The first bank whose name stands anywhere in the given one, with or without its blanks. */
function findBank(bankName: string): BankKey {
    // Only the given name is lower-cased here, so the values in `CONST.BANK_NAMES` must be in
    // lower case to be found.
    const name = bankName.toLowerCase();
    // The order of `CONST.BANK_NAMES` decides between several hits, not the position in the text.
    // The second test lets a listed 'capital one' match 'CapitalOne', which becomes 'capitalone';
    // it doesn't help a given name that has blanks where the listed one has none.
    const match = Object.entries(CONST.BANK_NAMES).find(([, value]) => name.includes(value) || name.includes(value.replace(/\s/g, '')));
    return match && isBankKey(match[0]) ? match[0] : 'GENERIC_BANK';
}

/**
 * `Object.entries` types its keys as plain strings; this guard narrows one back to `BankKey` so
 * that it can index `pictures`.
 */
function isBankKey(key: string): key is BankKey {
    return key in pictures;
}

/** The picture that stands for a bank account or a card, with the size to draw it at. */
export function getBankIcon({styles, bankName = '', isCard = false}: BankIconParams): BankIcon {
    // An omitted name arrives as an empty text and is looked up like any other.
    const picture = pictures[findBank(bankName)];
    if (isCard) {
        return {icon: picture.card, iconWidth: variables.cardIconWidth, iconHeight: variables.cardIconHeight, iconStyles: [styles.cardIcon]};
    }
    return {icon: picture.bank, iconSize: variables.iconSizeExtraLarge, iconStyles: [styles.bankIconContainer]};
}
