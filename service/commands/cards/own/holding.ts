/** What holders do with their own cards. */
import {isDeepStrictEqual} from 'node:util';
import {SIDE_EFFECT_REQUEST_COMMANDS, WRITE_COMMANDS} from '@src/constants/commands';
import CONST from '@src/constants/CONST';
import LODEXKEYS from '@src/constants/LODEXKEYS';
import type {Card} from '@src/types/lodex/cards/Card';
import {allow, noDelegate, notLocked, refuse} from '../../../access';
import {cardsInLine} from '../../../books';
import type {Answer, Call, CallOf, Handlers, Work} from '../../../Command';
import {mergeUpdate} from '../../../store/records';
import type {Fields} from '../../../store/records';
import type {World} from '../../../store/World';
import {errorNow} from '../../errors';
import {oneOf} from '../../workspaces/values';
import {cardsHeldBy, changeCard, holdsCard} from '../records';
import {ownCardOf, takeMagicCode} from './checks';
import {closeCard} from './closeCard';
import {copyCard, holderDetailsOf, knowsHolder, replaceCard, secretsOf, ship} from './issuer';

const {CARD_LIST, FORMS, PRIVATE_PERSONAL_DETAILS} = LODEXKEYS;
const {STATE} = CONST.TALLIVO_CARD;
/**
 * Five wrong guesses within a rolling ten minutes block a card. The pause is in milliseconds, to
 * compare with Date.now().
 */
const MOST_TRIES = 5;
const PAUSE_AFTER_TRIES = 10 * 60_000;
/**
 * State, zip and the second street line may stay empty; everything here has to hold more than
 * spaces.
 */
const NEEDED = ['legalFirstName', 'legalLastName', 'dob', 'phoneNumber', 'addressStreet', 'addressCity', 'addressCountry'] as const;

/** When a card's last digits were guessed wrong. A refusal takes back every write, so this can't be a record. */
const missesOf = new WeakMap<World, Map<number, number[]>>();

/**
 * Takes the card first and the errors later, so that onCard(card) fits the "show" parameter of
 * takeMagicCode, while checkLastFour calls both steps at once.
 */
const onCard =
    ({cardID}: Card) =>
    (errors: Fields) =>
        mergeUpdate(CARD_LIST, {[cardID]: {errors}});

/** The damaged card that this one is to replace, or the replacement that is on its way for it. */
const othersInLine = ({service: {world}}: Call, card: Card) => cardsInLine(world, card).filter(({cardID}) => cardID !== card.cardID);

function virtualCardOf(call: Call<'cardID'>): Card {
    const card = ownCardOf(call);
    return card.nameValuePairs?.isVirtual ? card : refuse('Not a virtual card');
}

/**
 * A card without the isVirtual flag counts as physical here, and virtualCardOf turns it away.
 */
function physicalCardOf(call: Call<'cardID'>): Card {
    const card = ownCardOf(call);
    return card.nameValuePairs?.isVirtual ? refuse('Not a physical card') : card;
}

/** Keeps who the sender is, and sends the cards that waited for that. */
function saveHolder(call: CallOf<'SetPersonalDetailsAndShipTallivoCards'>) {
    const {
        service: {world},
        change,
        accountID,
        text,
    } = call;
    // Checked before anything is written. A birth date that Date.parse can't read is refused like
    // an empty field.
    if (!NEEDED.every((field) => text(field).trim()) || Number.isNaN(Date.parse(text('dob')))) {
        refuse('Details are missing');
    }
    const address = {
        street: [text('addressStreet'), text('addressStreet2')].filter(Boolean).join('\n'),
        city: text('addressCity'),
        state: text('addressState'),
        zip: text('addressZip'),
        country: text('addressCountry'),
        current: true,
    };
    // Saving the same address twice must not list it twice, so an equal one is left out here and
    // comes back at the end. One that differs in any field stays as an entry of its own.
    const earlier = (holderDetailsOf(world, accountID).addresses ?? []).filter((other) => !isDeepStrictEqual(other, address));
    change.mergeOwn(accountID, PRIVATE_PERSONAL_DETAILS, {
        legalFirstName: text('legalFirstName'),
        legalLastName: text('legalLastName'),
        dob: text('dob'),
        phoneNumber: text('phoneNumber'),
        addresses: [...earlier, address],
    });
    // Virtual cards start as OPEN, so this finds physical ones whose holder wasn't known when they
    // were made. Shipping moves them to NOT_ACTIVATED, so saving the details again doesn't ship
    // them twice.
    for (const card of cardsHeldBy(world, accountID).filter(({state}) => state === STATE.STATE_NOT_ISSUED)) {
        ship(call, card);
    }
}

/** Outside the USA the law wants to know a holder before the first purchase. */
function reveal(call: Call<'cardID' | 'validateCode'>): Answer {
    const card = virtualCardOf(call);
    // A card that names no country counts as one of the USA, and so needs no personal details.
    const {isTravelCard, feedCountry = CONST.COUNTRY.US} = card.nameValuePairs ?? {};
    if (card.state !== STATE.OPEN) {
        refuse('The card is not in use');
    }
    if (feedCountry !== CONST.COUNTRY.US && !knowsHolder(call.service.world, call.accountID)) {
        refuse({jsonCode: 404, message: 'Personal details are missing'});
    }
    // Comes after the other checks, so that none of their refusals uses up the code. No "show" is
    // given, so a wrong code is answered without an update to any record.
    takeMagicCode(call);
    const {pan, expiration, cvv} = secretsOf(call, card);
    // The holder of a travel card gets the cvv alone.
    return isTravelCard ? {cvv} : {pan, expiration, cvv};
}

function checkLastFour({service: {world}, text}: Call<'cardID' | 'cardLastFourDigits'>, card: Card) {
    const all = missesOf.get(world) ?? new Map<number, number[]>();
    // Old misses drop out one by one. After misses at 12:00, 12:01, 12:02, 12:03 and 12:04, a try
    // at 12:05 is turned away, and at 12:10 the first miss no longer counts, which leaves room for
    // one more guess.
    const misses = (all.get(card.cardID) ?? []).filter((time) => time > Date.now() - PAUSE_AFTER_TRIES);
    const turnAway = (error: string) => refuse({jsonCode: 402, lodexData: [onCard(card)(errorNow(error))]});
    // Stands before the comparison, so even the right digits are turned away during the pause.
    // Such a try isn't noted and doesn't make the pause longer.
    if (misses.length >= MOST_TRIES) {
        turnAway('activateCardPage.error.throttled');
    }
    if (text('cardLastFourDigits') !== card.lastFourPAN) {
        // Noted before turnAway, which ends the command. The list written back is the filtered
        // one, so it never grows beyond five times.
        missesOf.set(world, all.set(card.cardID, [...misses, Date.now()]));
        turnAway('activateCardPage.error.thatDidNotMatch');
    }
}

/** A damaged card ends when the one that replaces it begins. */
function activate(call: Call<'cardID' | 'cardLastFourDigits'>): Answer {
    const card = physicalCardOf(call);
    // Only a shipped card is in this state, so a card can't be activated twice, nor before its
    // holder is known.
    if (card.state !== STATE.NOT_ACTIVATED) {
        refuse('The card does not wait to be activated');
    }
    checkLastFour(call, card);
    changeCard(call, card, {state: STATE.OPEN});
    for (const damaged of othersInLine(call, card)) {
        closeCard(call, damaged);
    }
    // The digits come from the card's stored seed, so the pin is the same whenever it is worked
    // out again.
    return {pin: secretsOf(call, card).pin};
}

function reportFraud(call: Call<'cardID' | 'validateCode'>) {
    const card = virtualCardOf(call);
    // The code is taken before the card is closed. The copy is virtual as well, since it takes
    // over nameValuePairs, and so it is open at once.
    takeMagicCode(call, onCard(card));
    replaceCard(call, card);
}

function requestReplacement(call: Call<'cardID' | 'reason' | 'validateCode'>) {
    const card = physicalCardOf(call);
    const reason = oneOf(call.text('reason'), {damaged: 'damaged', stolen: 'stolen'});
    takeMagicCode(call, (errors) => mergeUpdate(FORMS.REPORT_PHYSICAL_CARD_FORM, {errors}));
    // One replacement at a time, or each would have the whole limit
    for (const ordered of othersInLine(call, card).filter(({state}) => state !== STATE.OPEN)) {
        // An open card in the line is left alone: it may be the damaged one that its holder still
        // pays with.
        closeCard(call, ordered);
    }
    // Say card A is open and damaged: copyCard orders B, and A works until activate closes it.
    // Asked again for A, the loop above closes B and a new copy is ordered. A stolen card, or one
    // that isn't open, is closed at once by replaceCard.
    const keepsWorking = reason === 'damaged' && card.state === STATE.OPEN;
    (keepsWorking ? copyCard : replaceCard)(call, card);
}

const forHolder = <Name extends string>(work: Work<Name | 'cardID'>) => allow<Name | 'cardID'>(holdsCard(), noDelegate, notLocked, work);

export const holdingHandlers: Handlers = {
    [SIDE_EFFECT_REQUEST_COMMANDS.REVEAL_TALLIVO_CARD_DETAILS]: forHolder(reveal),
    [SIDE_EFFECT_REQUEST_COMMANDS.SET_PERSONAL_DETAILS_AND_REVEAL_TALLIVO_CARD]: forHolder((call) => {
        // Has to come first, since reveal refuses a card from outside the USA while its holder is
        // unknown.
        saveHolder(call);
        return reveal(call);
    }),
    [SIDE_EFFECT_REQUEST_COMMANDS.ACTIVATE_PHYSICAL_TALLIVO_CARD]: forHolder(activate),
    [WRITE_COMMANDS.REPORT_VIRTUAL_TALLIVO_CARD_FRAUD]: forHolder(reportFraud),
    [WRITE_COMMANDS.REQUEST_REPLACEMENT_TALLIVO_CARD]: forHolder(requestReplacement),
    [WRITE_COMMANDS.SET_PERSONAL_DETAILS_AND_SHIP_TALLIVO_CARDS]: allow(noDelegate, notLocked, (call) => {
        saveHolder(call);
        // Checked last, yet a wrong code leaves neither details nor shipped cards behind, because
        // the refusal takes back what saveHolder wrote.
        takeMagicCode(call, (errors) => mergeUpdate(PRIVATE_PERSONAL_DETAILS, {errors}));
    }),
};
