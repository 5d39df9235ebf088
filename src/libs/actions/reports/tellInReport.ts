import {mergeUpdate} from '@lodex';
import LODEXKEYS from '@src/constants/LODEXKEYS';
import type {PlainTranslationPath} from '@src/languages/types';
import {errorWithTranslationKey} from '@src/libs/basics/ErrorUtils';
import type {ReportAction} from '@src/types/lodex/reports/ReportAction';
import type {LodexData} from '@src/types/lodex/Request';

/** An entry that tells of a change in the report itself. When the change is refused, it goes again, or stays with an error if there is one. */
export function tellInReport(reportID: string, reportAction: ReportAction, error?: PlainTranslationPath): LodexData {
    const {reportActionID} = reportAction;
    const key = `${LODEXKEYS.DARUZUZION.REPORT_ACTIONS}${reportID}` as const;
    // Still marked as new, it goes for good once the user puts the error away
    const refused = error ? {pendingAction: 'add' as const, errors: errorWithTranslationKey(error)} : null;
    return {
        optimisticData: [mergeUpdate(key, {[reportActionID]: reportAction})],
        successData: [mergeUpdate(key, {[reportActionID]: {pendingAction: null, isOptimisticAction: null}})],
        failureData: [mergeUpdate(key, {[reportActionID]: refused})],
    };
}
