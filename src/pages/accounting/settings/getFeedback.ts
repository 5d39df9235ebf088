/*
 * Folds the stored feedback of several settings into one result. For each mark it reads a pending
 * action and errors from the policy, and the first truthy value in the order of the marks wins,
 * separately for the two.
 */
import {get} from 'es-toolkit/compat';
import {clearSettingErrors} from '@src/libs/actions/accounting/settings';
import {errorWithMessage} from '@src/libs/basics/ErrorUtils';
import {getSettingMarks} from '@src/libs/basics/getSettingMarks';
import type {Policy} from '@src/types/lodex/workspaces/Policy';
import type {Mark} from './entries';

/** What became of the last changes of some settings. */
export function getFeedback(policy: Policy, marks: readonly Mark[] = []) {
    // An entry may keep its errors under another key; without errorMark both are read from mark.
    const all = marks.map(({home, mark, errorMark = mark}) => ({
        pendingAction: getSettingMarks(get(policy, home), mark).pendingAction,
        errors: getSettingMarks(get(policy, home), errorMark).errors,
    }));
    const errors = all.map((mark) => mark.errors).find(Boolean);
    // A problem counts only when no stored error was found, and then comes without onClose.
    const problem = marks.map((mark) => mark.problem).find(Boolean);
    return {
        pendingAction: all.map(({pendingAction}) => pendingAction).find(Boolean),
        errors: errors ?? (problem ? errorWithMessage(problem) : undefined),
        // Only an error can be put away
        onClose: errors && (() => clearSettingErrors(policy.id, marks)),
    };
}
