/*
 * Writes into the change which tooltips and banners each of the people has put away, then adds two
 * accounts that differ in what they hold under the key for trying the new deck. What belongs to
 * one person is stored under their account ID, while names and logins go into the shared list.
 */
import CONST from '@src/constants/CONST';
import LODEXKEYS from '@src/constants/LODEXKEYS';
import type {Change} from '../store/Change';
import {timeNow} from '../store/clock';
import {people} from './people';

/**
 * The rest pattern takes this one name out, so plantTraining records no dismissal for it.
 */
const {MULTI_SCAN_EDUCATIONAL_MODAL: _notice, ...TOOLTIP_NAMES} = CONST.PRODUCT_TRAINING_TOOLTIP_NAMES;

/** One whom the older product has moved over, and one whom it has sent here for a try. */
const FROM_OLDER_PRODUCT = [
    [5310, 'Jorunn', 'Vik', 'moved@fjordpost.example', {nudgeMigration: {timestamp: '2026-01-05 09:00:00.000'}}],
    [5311, 'Halvor', 'Nes', 'trying@fjordpost.example', {classicRedirect: {completedHybridAppOnboarding: false}}],
] as const;

/**
 * The values of names become the keys: A: 'a' and B: 'b' with true give a: true and b: true.
 */
const forAll = (names: Record<string, string>, value: unknown) => Object.fromEntries(Object.values(names).map((name) => [name, value]));

/** The company's people have long seen every hint and banner. */
export function plantTraining(change: Change) {
    const timestamp = timeNow();
    for (const {accountID} of Object.values(people)) {
        change.mergeOwn(accountID, LODEXKEYS.NVP_DISMISSED_PRODUCT_TRAINING, forAll(TOOLTIP_NAMES, {timestamp, dismissedMethod: 'click'}));
        change.mergeOwn(accountID, LODEXKEYS.NVP_DISMISSED_REFERRAL_BANNERS, forAll(CONST.REFERRAL_PROGRAM.CONTENT_TYPES, true));
        change.setOwn(accountID, LODEXKEYS.NVP_HAS_SEEN_TRACK_TRAINING, true);
    }
    for (const [accountID, firstName, lastName, login, origin] of FROM_OLDER_PRODUCT) {
        const person = {accountID, login, firstName, lastName, displayName: `${firstName} ${lastName}`, avatar: ''};
        change.merge(LODEXKEYS.PERSONAL_DETAILS_LIST, {[accountID]: person});
        change.setOwn(accountID, LODEXKEYS.NVP_TRY_NEW_DECK, origin);
    }
}
