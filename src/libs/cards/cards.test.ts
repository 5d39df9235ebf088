/*
 * Checks the card helpers together, from masked numbers and descriptions to the cards a workspace
 * shows, the numbers a feed still offers and the names of feeds and new cards. Most cases pass
 * small hand-made lists; the last one writes to the store through Lodex. English texts are loaded
 * first because the expected strings are English.
 */
import {beforeAll, expect, test} from 'vitest';
import Lodex from '@lodex';
import LODEXKEYS from '@src/constants/LODEXKEYS';
import {IntlStore} from '@src/languages/IntlStore';
import {translateLocal} from '@src/libs/formats/Localize';
import type {Card} from '@src/types/lodex/cards/Card';
import {generateSelectedCards, getCardFeedNamesWithType} from './CardFeedUtils';
import {
    buildCardNameForAssignee,
    buildNewFeedKey,
    getAllCardsForWorkspace,
    getCardDescription,
    getFeedDisplayName,
    getFilteredCardList,
    maskCardNumber,
    mergeWorkspaceFeeds,
} from './CardUtils';

/**
 * State 3 makes a card active unless a case overrides it.
 */
const card = (cardID: number, more: Partial<Card> = {}): Card => ({cardID, bank: 'vcf', state: 3, lastFourPAN: '9032', ...more});

beforeAll(() => IntlStore.load('en'));

// The feed decides the grouping: the same 15 characters fall into groups of 4, 6 and 5 for
// "gl1025", but of 4, 4, 4 and 3 for "gl1205".
test.each([
    ['411XXXXXXXXXX123', 'vcf', '411• •••• •••• •123'],
    ['378XXXXXXXXX100', 'gl1025', '378• •••••• ••100'],
    ['378XXXXXXXXX100', 'gl1205', '378• •••• •••• 100'],
    ['FLEX Card - 1234', 'vcf', 'FLEX Card'],
])('%s of %s shows as %s', (name, feed, shown) => expect(maskCardNumber(name, feed)).toBe(shown));

test.each([
    [{bank: 'vcf2'}, 'Visa - 9032'],
    [{bank: 'Tallivo Card', state: 4}, 'Tallivo Card - Not activated'],
    [{bank: 'plaid.ins_1', cardName: 'Studio card'}, 'Studio card'],
    [{bank: 'first_ccupload'}, 'CSV - 9032'],
] as const)('a card with %j is described as %s', (fields, text) => expect(getCardDescription(card(1, fields))).toBe(text));

test('a workspace has the active cards of its own account and its domain feeds, and none of an account with a like ID', () => {
    const lists = {
        cards_12_vcf: {1: card(1), 2: card(2, {state: 6})},
        cards_123_vcf: {3: card(3)},
        cards_7_cdf: {4: card(4)},
        cards_7_vcf: {5: card(5)},
    };
    // Domain 7 has three feeds, but `vcf` is already the workspace's own and `stripe` names policy
    // B, so only `cdf` is taken over, with `domainID` 7.
    const feeds = mergeWorkspaceFeeds(
        'A',
        {settings: {companyCards: {vcf: {}}}},
        {member_7: {settings: {companyCards: {vcf: {preferredPolicy: 'A'}, cdf: {preferredPolicy: 'A'}, stripe: {preferredPolicy: 'B'}}}}},
    );
    // Card 2 is inactive, card 3 belongs to account 123, and card 5 lies in the domain feed that
    // was passed over.
    expect(Object.keys(getAllCardsForWorkspace(12, lists, feeds))).toEqual(['1', '4']);
    expect(buildNewFeedKey('vcf', feeds)).toBe('vcf1');
    // The digits in "gl1025" are part of the feed type, so unlike "vcf1" it gets no number behind
    // its name.
    expect(['vcf', 'vcf1', 'gl1025'].map((feed) => getFeedDisplayName(feed))).toEqual([
        'Visa cards',
        'Visa cards (1)',
        'American Express cards',
    ]);
});

test('a card that somebody has in any list is not offered again', () => {
    const list = {cardList: {A: 'secret-a', B: 'secret-b'}};
    expect(getFilteredCardList(list, undefined, {cards_9_vcf: {1: card(1, {cardName: 'A'})}})).toEqual({B: 'secret-b'});
});

test('a chosen feed stands for its issued cards, and is named after its bank', () => {
    const domainName = 'tallivo-policyab12.tlvo';
    const lists = {
        cards_1_cdf: {1: card(1, {bank: 'cdf', fundID: 1, domainName}), 2: card(2, {bank: 'cdf', fundID: 1, domainName, state: 2})},
        cards_2_vcf: {cardList: {A: 'a'}},
    };
    // Feed "1_cdf" gives way to card 1 alone, as card 2 is in state 2; card 1 was also picked by
    // itself, yet appears once.
    expect(generateSelectedCards({}, lists, ['1_cdf'], ['8', '1'])).toEqual(['1', '8']);
    expect(getCardFeedNamesWithType({workspaceCardFeeds: lists, translate: translateLocal})).toEqual({
        cards_1_cdf: {name: 'All Mastercard', type: 'workspace'},
    });
});

test('a new card is named after its holder, whose number reads the same before and after they have joined', async () => {
    Lodex.init({keys: LODEXKEYS});
    const [accountID, login] = [7, '+15005550006@tallivo.sms'];
    expect(buildCardNameForAssignee('+15005550006')).toBe("(500) 555-0006's card");
    // Merged only after the first expectation, so that one runs before this person is on record.
    await Lodex.merge(LODEXKEYS.PERSONAL_DETAILS_LIST, {[accountID]: {accountID, login, displayName: '+15005550006'}});
    expect(buildCardNameForAssignee(login)).toBe("(500) 555-0006's card");
});
