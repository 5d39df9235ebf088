/*
 * Renames an expense report and sets or removes its custom fields. The three exported functions
 * pass through reportToFillIn, which finds the report and refuses callers who may not fill it in.
 * Definitions come from the workspace's field list, while the chosen values are kept in the
 * report's own copy.
 */
import CONST from '@src/constants/CONST';
import LODEXKEYS from '@src/constants/LODEXKEYS';
import type {PolicyReportField} from '@src/types/lodex/workspaces/PolicyReportField';
import type {Report} from '@src/types/lodex/reports/Report';
import {refuse} from '../../../access';
import {followFormula, isUndecided, policyOf, settleReport} from '../../../books';
import type {Call} from '../../../Command';
import {fieldsAt, textOf} from '../../../store/records';
import {isAdmin, isManager, isPresentOwner, moneyReportOf, tell} from './shared';

const {REPORT, REPORT_VIOLATIONS} = LODEXKEYS.DARUZUZION;
const {FORMULA, LIST} = CONST.REPORT_FIELD_TYPES;

/** Its submitter and its manager fill a report in until it is decided on; admins at any time. */
function reportToFillIn(call: Call<'reportID'>): Report {
    const report = moneyReportOf(call, call.text('reportID'));
    const isAllowed = isAdmin(call, report) || (isUndecided(report) && (isPresentOwner(call, report) || isManager(call, report)));
    return report.type === CONST.REPORT.TYPE.EXPENSE && isAllowed ? report : refuse();
}

const fieldsOfWorkspace = ({service}: Call, {policyID}: Report) => policyOf(service.world, policyID)?.fieldList ?? {};

export function renameReport(call: Call<'reportID' | 'reportName'>) {
    const report = reportToFillIn(call);
    // A name of nothing but spaces is empty after trimming and is refused as well.
    const reportName = call.text('reportName').trim() || refuse('A report needs a name');
    const title = Object.values(fieldsOfWorkspace(call, report)).find(({fieldID}) => fieldID === CONST.REPORT_FIELD_TITLE_FIELD_ID);
    // Without a title field, or with a deletable one, the sender may choose the name.
    if (title && !title.deletable) {
        refuse('The workspace names its reports');
    }
    call.change.merge(`${REPORT}${report.reportID}`, {reportName});
    followFormula(call, report.reportID, '');
    settleReport(call, report.reportID);
}

/** What the sender has chosen for a field before, which their client offers first, also once it is gone from the workspace's list. */
function readRecent({service, accountID}: Call, key: string): unknown[] {
    const recent = fieldsAt(service.world.view(accountID, LODEXKEYS.RECENTLY_USED_REPORT_FIELDS))[key];
    // Nothing stored yet, or something other than a list, counts as no recent choices.
    return Array.isArray(recent) ? recent : [];
}

/** Only the value is the sender's; what the field is comes from the workspace, or from the report when the workspace has dropped it. */
export function setReportFields(call: Call<'reportFields' | 'reportFieldsActionIDs' | 'reportID'>) {
    const {service, change, accountID, json} = call;
    const report = reportToFillIn(call);
    const {reportID} = report;
    // Spread last, the workspace's definition wins over the report's older copy under the same
    // key.
    const known: Record<string, PolicyReportField> = {...report.fieldList, ...fieldsOfWorkspace(call, report)};
    for (const [key, sent] of Object.entries(fieldsAt(json('reportFields')))) {
        // Only own keys count, so a sent key like 'constructor' finds no inherited property.
        const field = Object.hasOwn(known, key) ? known[key] : undefined;
        const value = textOf(fieldsAt(sent).value);
        const recent = readRecent(call, key);
        // An empty value clears the field. With list values A and B and a recent C, the choices A,
        // B and C pass while D is refused.
        const isChoice = !value || field?.type !== LIST || !!field.values?.includes(value) || recent.includes(value);
        if (!field || field.type === FORMULA || !isChoice) {
            refuse('No such field or choice');
        }
        // Stores the whole definition with the value, so the report can still show the field once
        // the workspace has dropped it.
        change.merge(`${REPORT}${reportID}`, {fieldList: {[key]: {...field, value}}});
        // A filled field no longer counts as missing; an empty value leaves the violation alone.
        if (value && fieldsAt(service.world.shared(`${REPORT_VIOLATIONS}${reportID}`), 'fieldRequired')[field.fieldID]) {
            change.merge(`${REPORT_VIOLATIONS}${reportID}`, {fieldRequired: {[field.fieldID]: null}});
        }
        if (field.type === LIST && value) {
            // The set drops repeats: A and B followed by A stays A and B, in order of first use.
            change.mergeOwn(accountID, LODEXKEYS.RECENTLY_USED_REPORT_FIELDS, {[key]: [...new Set([...recent, value])]});
        }
        // Uses the report as read before the loop. With no typed value and a default of 'Ops', the
        // entry says previously 'Ops'; a value cleared earlier stays '', as ?? passes over only
        // null and undefined.
        const {value: typedValue, defaultValue} = report.fieldList?.[key] ?? field;
        const oldValue = typedValue ?? defaultValue ?? '';
        tell(call, reportID, `modified field '${field.name}'. New value is '${value}' (previously '${oldValue}').`, {
            actionName: CONST.REPORT.ACTIONS.TYPE.CHANGE_FIELD,
            reportActionID: textOf(fieldsAt(json('reportFieldsActionIDs'))[key]),
            originalMessage: {fieldName: field.name, newType: field.type, newValue: value, oldType: field.type, oldValue},
        });
    }
    // Once, after all fields are written.
    settleReport(call, reportID);
}

export function removeReportField(call: Call<'fieldID' | 'reportID'>) {
    // The key is taken as sent; null removes that entry from the report and leaves the workspace's
    // list untouched.
    call.change.merge(`${REPORT}${reportToFillIn(call).reportID}`, {fieldList: {[call.text('fieldID')]: null}});
}
