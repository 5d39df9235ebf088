/*
 * Raises two questions in the world being seeded, through the same helpers that the service uses:
 * one about a card, one put to a person. The card and the people must be there already.
 */
import CONST from '@src/constants/CONST';
import type {Change} from '../store/Change';
import {raiseFraudAlert} from '../commands/cards/alerts';
import {findCard} from '../commands/cards/records';
import {askInWhisper} from '../chats/whispers';
import type {World} from '../store/World';
import {people} from './people';

const OMARS_CARD = 81_000_003;

/** Omar is asked about a charge, and Mira for a payment card. */
export function plantWhispers(world: World, change: Change) {
    const books = {service: {world}, change};
    const card = findCard(world, OMARS_CARD);
    // Checked before either question is raised, so a seed without them stops with neither half
    // done.
    if (!card || !people.mira) {
        throw new Error('The seed has nobody to ask');
    }
    raiseFraudAlert(books, card, 'Midnight Electronics', 41_999);
    const question = 'Add a payment card, so that you have a second way to pay people and invoices.';
    askInWhisper({...books, accountID: people.mira.accountID}, CONST.REPORT.ACTIONS.TYPE.ACTIONABLE_ADD_PAYMENT_CARD, question);
}
