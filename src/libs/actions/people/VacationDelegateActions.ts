/*
 * Sets, removes and tidies up the single record of a vacation delegate. Both requests change that
 * record at once and carry what is merged into it when the service accepts or refuses. While a new
 * delegate waits, the one before is kept beside it as `previousDelegate`, so that a refusal can
 * still be undone by `clearVacationDelegateError`.
 */
import Lodex, {mergeUpdate} from '@lodex';
import type {ChangeOf} from '@lodex';
import {SIDE_EFFECT_REQUEST_COMMANDS, WRITE_COMMANDS} from '@src/constants/commands';
import LODEXKEYS from '@src/constants/LODEXKEYS';
import {makeRequestWithSideEffects, write} from '@src/libs/server/API';
import {errorWithTranslationKey} from '@src/libs/basics/ErrorUtils';
import type {VacationDelegate} from '@src/types/lodex/people/Profile';
import type {Response} from '@src/types/lodex/Response';
import {isEmptyObject} from '@src/types/utils/EmptyObject';

/**
 * A merge leaves alone the fields it does not name, so callers write null for what must not
 * linger.
 */
const change = (values: ChangeOf<VacationDelegate>) => [mergeUpdate(LODEXKEYS.NVP_PRIVATE_VACATION_DELEGATE, values)];
const getError = () => errorWithTranslationKey('statusPage.vacationDelegateError');

/** Names who approves reports while the user is away. The reply says whether somebody has to let the delegate into workspaces first. */
export function setVacationDelegate(
    creator: string,
    delegate: string,
    overridePolicyDiffWarning = false,
    previousDelegate?: string,
): Promise<Response | undefined> {
    // A refusal merges only the errors: the refused name and `previousDelegate` both stay in the
    // record.
    return makeRequestWithSideEffects(
        SIDE_EFFECT_REQUEST_COMMANDS.SET_VACATION_DELEGATE,
        {creator, vacationDelegateEmail: delegate, overridePolicyDiffWarning},
        {
            optimisticData: change({
                creator,
                delegate,
                errors: null,
                pendingAction: 'update',
                previousDelegate: previousDelegate ?? null,
            }),
            successData: change({errors: null, pendingAction: null, previousDelegate: null}),
            failureData: change({errors: getError()}),
        },
    );
}

export function deleteVacationDelegate(vacationDelegate: VacationDelegate | undefined) {
    if (isEmptyObject(vacationDelegate)) {
        return;
    }
    // Both names are read before the optimistic merge empties them, because a refusal has to put
    // them back.
    const {creator = null, delegate = null} = vacationDelegate;
    void write(
        WRITE_COMMANDS.DELETE_VACATION_DELEGATE,
        {},
        {
            optimisticData: change({creator: null, delegate: null, errors: null, pendingAction: 'delete'}),
            successData: change({errors: null, pendingAction: null}),
            failureData: change({creator, delegate, previousDelegate: delegate, errors: getError(), pendingAction: null}),
        },
    );
}

/** Puts a refused delegate away: the one before stands again. */
export function clearVacationDelegateError(previousDelegate?: string | null) {
    // Without a delegate before, undefined becomes null, and the refused name goes all the same.
    void Lodex.merge(LODEXKEYS.NVP_PRIVATE_VACATION_DELEGATE, {
        errors: null,
        pendingAction: null,
        delegate: previousDelegate ?? null,
        previousDelegate: null,
    });
}
