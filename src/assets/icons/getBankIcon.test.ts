/*
 * Checks that `getBankIcon` finds a picture by bank name and returns the sizes and container style
 * for an account or a card. Expected pictures come from the same `bankIcons` and `cardIcons` sets
 * that the code reads, so identity is compared, not drawing content.
 */
import {expect, test} from 'vitest';
import {createStyles, themes, variables} from '@src/styles';
import {getBankIcon} from './getBankIcon';
import {bankIcons, cardIcons} from '.';

const styles = createStyles(themes.light);

// Blanks are dropped from the listed names only, never from the given one, which is why
// 'AmericanExpress' finds its bank while 'American Express' falls back. Where two banks occur in
// one name, the earlier entry of `CONST.BANK_NAMES` wins.
test.each([
    ['JPMORGAN CHASE BANK, N.A.', 'chase'],
    ['CapitalOne', 'capital-one'],
    ['AmericanExpress', 'american-express'],
    ['American Express', 'generic-bank'],
    ['Huntington National Bank', 'huntington-bank'],
    ['Chase and TD Bank', 'chase'],
    ['BB&T', 'generic-bank'],
    ['', 'generic-bank'],
] as const)('%s shows %s', (bankName, picture) => {
    expect(getBankIcon({styles, bankName})).toEqual({
        icon: bankIcons[picture],
        iconSize: variables.iconSizeExtraLarge,
        iconStyles: [styles.bankIconContainer],
    });
});

test('a card takes the card-shaped picture', () => {
    expect(getBankIcon({styles, bankName: 'Citibank', isCard: true})).toMatchObject({icon: cardIcons.citibank, iconWidth: 40, iconHeight: 26});
    // No bank name at all takes the same way as an unknown one and ends at the generic card.
    expect(getBankIcon({styles, isCard: true}).icon).toBe(cardIcons['generic-card']);
});
