/*
 * Lets admins issue Tallivo Cards, change their limit, title or limit type, and close them.
 * Issuing gathers and checks a whole order before the magic code is taken, then hands it to
 * issueCard. Changes share one path: the new fields are worked out once from the named card and
 * written to every card in its line, so that a card and its replacement stay alike. After that the
 * fund's spending is counted again.
 */
import {WRITE_COMMANDS} from '@src/constants/commands';
import CONST from '@src/constants/CONST';
import LODEXKEYS from '@src/constants/LODEXKEYS';
import type {NewCard} from '@src/types/commands/cards';
import type {Card} from '@src/types/lodex/cards/Card';
import {allow, noDelegate, notLocked, refuse} from '../../../access';
import {cardsInLine, countCardSpend, policyOf} from '../../../books';
import type {Call, Handlers} from '../../../Command';
import {mergeUpdate} from '../../../store/records';
import type {Fields} from '../../../store/records';
import {renameOnExpenses} from '../charges';
import {adminOfFund, changeCard, managesCard, memberNamed, policyIDOfFund} from '../records';
import {ownCardOf, takeMagicCode} from './checks';
import {closeCard} from './closeCard';
import {issueCard} from './issuer';
import {programmeOf} from './programme';
import {nameOf, oneOf, wholeNumber} from '../../workspaces/values';

/** What admins do with the maker's own cards. */

const {LIMIT_TYPES, LIMIT_VALUE} = CONST.TALLIVO_CARD;
/**
 * Currencies that suggest a programme outside the USA; any other falls back to the USA in
 * feedCountryOf.
 */
const COUNTRY_OF_CURRENCY: Record<string, string | undefined> = {GBP: 'GB', EUR: 'IE'};

const titleOf = ({text}: Call<'cardTitle'>) => nameOf(text('cardTitle'), CONST.STANDARD_LENGTH_LIMIT);
/**
 * Zero is refused along with an unusable number, since || treats both as missing.
 */
const limitOf = ({text}: Call<'limit'>) => wholeNumber(text('limit'), LIMIT_VALUE * 100) || refuse('A card needs a limit');

function workspaceOfFund({service: {world}}: Call, fundID: Card['fundID']) {
    return policyOf(world, policyIDOfFund(world, fundID)) ?? refuse('No such workspace');
}

function limitTypeOf(call: Call<'limitType'>, fundID: Card['fundID']) {
    const limitType = oneOf(call.text('limitType'), LIMIT_TYPES);
    // A workspace that has no approval mode counts as one without approvals, so the smart limit is
    // refused there as well. That limit renews as expenses are approved, which is why
    // needsApprovals looks for it.
    const {approvalMode = CONST.POLICY.APPROVAL_MODE.OPTIONAL} = workspaceOfFund(call, fundID);
    return limitType === LIMIT_TYPES.SMART && approvalMode === CONST.POLICY.APPROVAL_MODE.OPTIONAL
        ? refuse('This limit needs approvals')
        : limitType;
}

/** A physical card's order names its programme; a virtual card follows the workspace's currency where the admin may use that programme. */
function feedCountryOf({service, accountID, text}: Call<'feedCountry'>, currency = ''): string {
    const betas = service.world.view(accountID, LODEXKEYS.BETAS);
    const isOpen = Array.isArray(betas) && betas.some((beta) => beta === CONST.BETAS.TALLIVO_CARD_EU_UK || beta === CONST.BETAS.ALL);
    // With the beta, an order in GBP that names no country gets GB; without it, the same order
    // gets the USA. A country that the order does name is kept for the check below, so GB without
    // the beta is refused instead of turning into the USA.
    const country = text('feedCountry') || (isOpen && COUNTRY_OF_CURRENCY[currency]) || CONST.COUNTRY.US;
    return country === CONST.COUNTRY.US || (isOpen && CONST.TALLIVO_UK_EU_SUPPORTED_COUNTRIES.includes(country))
        ? country
        : refuse('No programme in this country');
}

function issue(call: Call<keyof NewCard>, isVirtual: boolean) {
    const {service, accountID, text} = call;
    const fundID = Number(text('domainAccountID'));
    const policy = workspaceOfFund(call, fundID);
    // Each helper in here may refuse, so a wrong member, title or limit ends the command before
    // the code is used up. A new card has its whole limit left: availableSpend and
    // unapprovedExpenseLimit start out equal.
    const order = {
        fundID,
        accountID: memberNamed(service, policy, text('assigneeEmail')),
        domainName: programmeOf(service.world, fundID).domainName,
        availableSpend: limitOf(call),
        unapprovedSpend: 0,
        nameValuePairs: {
            cardTitle: titleOf(call),
            unapprovedExpenseLimit: limitOf(call),
            limitType: limitTypeOf(call, fundID),
            feedCountry: feedCountryOf(call, policy.outputCurrency),
            issuedBy: accountID,
            isVirtual,
        },
    };
    // The error goes to the form that the admin has open, which is kept under its draft ID or,
    // without one, under the workspace's ID.
    takeMagicCode(call, (errors) => mergeUpdate(`${LODEXKEYS.DARUZUZION.ISSUE_NEW_TALLIVO_CARD}${text('draftID') || policy.id}`, {errors}));
    issueCard(call, order);
}

const issuing = (isVirtual: boolean) =>
    allow<keyof NewCard>(adminOfFund('domainAccountID'), noDelegate, notLocked, (call) => issue(call, isVirtual));

const changing = <Name extends string>(changeOf: (call: Call<Name | 'cardID'>, card: Card) => Fields) =>
    allow<Name | 'cardID'>(managesCard(), noDelegate, notLocked, (call) => {
        const card = ownCardOf(call);
        // Runs before the loop, so a refused value leaves all cards of the line as they were.
        const fields = changeOf(call, card);
        for (const one of cardsInLine(call.service.world, card)) {
            // The client has guessed what is left to spend, so that is sent even when it stays as it was
            changeCard(call, one, {...fields, availableSpend: one.availableSpend});
        }
        // Once for the fund, after the last card has its new values, since a count in between
        // would mix old and new limits.
        countCardSpend(call, Number(card.fundID));
    });

export const managingHandlers: Handlers = {
    [WRITE_COMMANDS.CREATE_TALLIVO_CARD]: issuing(false),
    [WRITE_COMMANDS.CREATE_ADMIN_ISSUED_VIRTUAL_CARD]: issuing(true),
    [WRITE_COMMANDS.UPDATE_TALLIVO_CARD_LIMIT]: changing((call) => ({nameValuePairs: {unapprovedExpenseLimit: limitOf(call)}})),
    [WRITE_COMMANDS.UPDATE_TALLIVO_CARD_TITLE]: changing((call, card) => {
        const cardTitle = titleOf(call);
        // Charges may belong to any card of the line, so the expenses of each are renamed and not
        // just those of the card that the admin chose.
        cardsInLine(call.service.world, card).forEach((one) => renameOnExpenses(call, one, cardTitle));
        return {nameValuePairs: {cardTitle}};
    }),
    [WRITE_COMMANDS.UPDATE_TALLIVO_CARD_LIMIT_TYPE]: changing((call, {fundID}) => ({
        nameValuePairs: {limitType: limitTypeOf(call, fundID)},
    })),
    [WRITE_COMMANDS.CARD_DEACTIVATE]: allow(managesCard(), noDelegate, (call) => closeCard(call, ownCardOf(call))),
};
