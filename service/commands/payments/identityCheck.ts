/*
 * Plays the service that checks somebody's identity. Starting gives a token; the finish command,
 * which needs that token, records the chosen outcome under a new `checkID`;
 * `outcomeOfIdentityCheck` then accepts a result only if its IDs match the record. There is one
 * record per account.
 */
import {randomUUID} from 'node:crypto';
import {SIDE_EFFECT_REQUEST_COMMANDS} from '@src/constants/commands';
import CONST from '@src/constants/CONST';
import type {ValueOf} from '@src/types/utils/ValueOf';
import {allow, refuse, when} from '../../access';
import type {Call, Handlers} from '../../Command';
import {fieldsAt} from '../../store/records';

type Outcome = ValueOf<typeof CONST.ONFIDO.TRIAL_OUTCOME>;

interface Check {
    sdkToken?: string;
    applicantID?: string;
    checkID?: string;
    outcome?: Outcome;
}

const noteKey = (accountID: number) => `identityCheck_${accountID}`;
const checkOf = ({service, accountID}: Call) => (service.world.vault.read('service', noteKey(accountID)) ?? {}) as Check;

/** Opens a check of the sender's identity. An earlier token is of no use afterwards. */
export function startIdentityCheck({change, accountID}: Call) {
    const check = {sdkToken: `identity-trial-${randomUUID()}`, applicantID: `applicant-${accountID}`};
    // Replaces the whole record, so an earlier outcome and `checkID` go as well.
    change.note(noteKey(accountID), check);
    return check;
}

/** How the check ended whose result the command carries as `onfidoData`. A result that the trial never gave is refused. */
export function outcomeOfIdentityCheck(call: Call<'onfidoData'>): Outcome {
    const {checkID, applicantID, outcome} = checkOf(call);
    const sent = fieldsAt(call.json('onfidoData'));
    // The outcome is tested first: before a check is finished there is no `checkID`, and a result
    // that lacks one would otherwise match.
    return outcome && sent.checkID === checkID && sent.applicantID === applicantID ? outcome : refuse('No such identity check');
}

function finishCheck(call: Call<'outcome'>) {
    const outcome = Object.values(CONST.ONFIDO.TRIAL_OUTCOME).find((known) => known === call.text('outcome')) ?? refuse('No such outcome');
    const checkID = randomUUID();
    // Keeps the token and applicant, so a check can be finished again; the new `checkID` then
    // makes the earlier result useless.
    call.change.note(noteKey(call.accountID), {...checkOf(call), checkID, outcome});
    return {checkID};
}

export const identityCheckHandlers: Handlers = {
    [SIDE_EFFECT_REQUEST_COMMANDS.FINISH_TRIAL_IDENTITY_CHECK]: allow(
        when((call) => checkOf(call).sdkToken === call.text('sdkToken')),
        finishCheck,
    ),
};
