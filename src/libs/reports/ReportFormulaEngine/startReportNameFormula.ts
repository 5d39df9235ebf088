import CONST from '@src/constants/CONST';
import {isArchivedReport} from '@src/libs/reports/ReportUtils/kinds';
import {getTitleField} from '@src/libs/reports/ReportUtils/reportFields';
import {registerReportNameFormula} from '@src/libs/server/API/optimisticReportNames';
import {compute} from './compute';
import {parse} from './parse';

/** From now on, a change to what a formula reads shows in the name of the report at once. */
export function startReportNameFormula() {
    registerReportNameFormula({
        getFormula: (policy) => getTitleField(policy)?.defaultValue ?? undefined,
        parse,
        compute,
        isValidReportType: (type) => type === CONST.REPORT.TYPE.EXPENSE,
        isArchived: isArchivedReport,
    });
}
