import CONST from '@src/constants/CONST';
import LODEXKEYS from '@src/constants/LODEXKEYS';
import type {Change} from '../Change';
import {addCard, domainNameOf, policyIDOfFund} from '../commands/cards/records';
import type {World} from '../World';
import {people} from './people';

const {BANK, STATE, LIMIT_TYPES, FRAUD_TYPES} = CONST.TALLIVO_CARD;
const HARBOR_FUND = 910_001;
const STUDIO_ACCOUNT = 7001;
const FIRST_ID = 81_000_001;

const CARDS = [
    {holder: 'ilse', title: 'Tallivo Card', lastFour: '5508', isVirtual: false, limit: 500_000, limitType: LIMIT_TYPES.SMART},
    {holder: 'ilse', title: 'Software subscriptions', lastFour: '1146', isVirtual: true, limit: 80_000, limitType: LIMIT_TYPES.MONTHLY},
    {holder: 'omar', title: 'Print samples', lastFour: '7320', isVirtual: true, limit: 150_000, limitType: LIMIT_TYPES.FIXED},
];

/** The studio has just begun with cards of the maker's own: three are out, and nothing is owed on them. */
export function plantOwnCards(world: World, change: Change) {
    const domainName = domainNameOf(policyIDOfFund(world, HARBOR_FUND));
    change.merge(`${LODEXKEYS.DARUZUZION.PRIVATE_TALLIVO_CARD_SETTINGS}${HARBOR_FUND}`, {
        domainName,
        paymentBankAccountID: STUDIO_ACCOUNT,
        isMonthlySettlementAllowed: true,
        currentBalance: 0,
        remainingLimit: 2_500_000,
        earnedCashback: 0,
    });
    for (const [at, {holder, title, lastFour, isVirtual, limit, limitType}] of CARDS.entries()) {
        addCard(
            {change},
            {
                cardID: FIRST_ID + at,
                accountID: people[holder]?.accountID,
                bank: BANK,
                fundID: HARBOR_FUND,
                domainName,
                lastFourPAN: lastFour,
                state: STATE.OPEN,
                fraud: FRAUD_TYPES.NONE,
                availableSpend: limit,
                unapprovedSpend: 0,
                nameValuePairs: {
                    cardTitle: title,
                    unapprovedExpenseLimit: limit,
                    limitType,
                    isVirtual,
                    issuedBy: people.ilse?.accountID,
                    feedCountry: CONST.COUNTRY.US,
                },
            },
        );
    }
}
