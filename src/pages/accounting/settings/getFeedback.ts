import {get} from 'es-toolkit/compat';
import {clearSettingErrors} from '@src/libs/actions/accounting/settings';
import {getSettingMarks} from '@src/libs/basics/getSettingMarks';
import type {Policy} from '@src/types/lodex/workspaces/Policy';
import type {Mark} from './entries';

/** What became of the last changes of some settings. */
export function getFeedback(policy: Policy, marks: readonly Mark[] = []) {
    const all = marks.map(({home, mark, errorMark = mark}) => ({
        pendingAction: getSettingMarks(get(policy, home), mark).pendingAction,
        errors: getSettingMarks(get(policy, home), errorMark).errors,
    }));
    return {
        pendingAction: all.map(({pendingAction}) => pendingAction).find(Boolean),
        errors: all.map(({errors}) => errors).find(Boolean),
        onClose: () => clearSettingErrors(policy.id, marks),
    };
}
