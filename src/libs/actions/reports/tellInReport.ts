import Lodex, {mergeUpdate} from '@lodex';
import LODEXKEYS from '@src/constants/LODEXKEYS';
import type {PlainTranslationPath} from '@src/languages/types';
import {errorWithTranslationKey} from '@src/libs/basics/ErrorUtils';
import type {ReportAction} from '@src/types/lodex/reports/ReportAction';
import type {LodexData} from '@src/types/lodex/Request';
import {isEmptyObject} from '@src/types/utils/EmptyObject';

/**
 * An entry that tells of a change in the report itself. When the change is refused, it goes again, or stays with an error if there is one
 * until the user puts that away or tries again.
 */
export function tellInReport(reportID: string, reportAction: ReportAction, error?: PlainTranslationPath): LodexData {
    const {reportActionID} = reportAction;
    const key = `${LODEXKEYS.DARUZUZION.REPORT_ACTIONS}${reportID}` as const;
    // Still marked as new, it goes for good once the user puts the error away
    const refused = error ? {pendingAction: 'add' as const, errors: errorWithTranslationKey(error)} : null;
    const refusedBefore = Object.values(Lodex.getCached(key) ?? {}).filter(
        (entry) => entry?.actionName === reportAction.actionName && entry.pendingAction === 'add' && !isEmptyObject(entry.errors),
    );
    const gone = Object.fromEntries(refusedBefore.map((entry) => [entry?.reportActionID, null]));
    return {
        optimisticData: [mergeUpdate(key, {...gone, [reportActionID]: reportAction})],
        successData: [mergeUpdate(key, {[reportActionID]: {pendingAction: null, isOptimisticAction: null}})],
        failureData: [mergeUpdate(key, {[reportActionID]: refused})],
    };
}
