/*
 * Shows the fields that a workspace defines for a report as setting rows, in a grid when wide and
 * in a plain stack otherwise. The policy and the report's violations come from the store; the
 * policy's field list is narrowed to the report's type, put in order, and turned into one row per
 * field. A row shows the report's name for the title field and otherwise what getValue finds.
 * Pressing a row opens the edit page, unless the field is disabled. Nothing is drawn when the
 * report has no fields or only ones that need no row.
 */
import {View} from '@src/components/controls/View';
import {SettingRow} from '@src/components/lists/SettingRow';
import CONST from '@src/constants/CONST';
import LODEXKEYS from '@src/constants/LODEXKEYS';
import ROUTES from '@src/constants/ROUTES';
import {useThemeStyles} from '@src/hooks/theme/useThemeStyles';
import {useLodex} from '@src/hooks/useLodex';
import Navigation from '@src/libs/Navigation/Navigation';
import {fillIn} from '@src/libs/reports/ReportFormulaEngine';
import {
    getAvailableReportFields,
    getFieldViolation,
    getFieldViolationTranslation,
    getReportFieldKey,
    getReportFieldLabel,
    isReportFieldDisabled,
    isReportFieldOfTypeTitle,
    isReportWithFields,
    populateOptimisticReportFormula,
    shouldHideSingleReportField,
} from '@src/libs/reports/ReportUtils';
import {dismissError} from '@src/libs/server/API';
import type {PendingAction} from '@src/types/lodex/OfflineFeedback';
import type {Report} from '@src/types/lodex/reports/Report';
import type {Policy} from '@src/types/lodex/workspaces/Policy';
import type {PolicyReportField} from '@src/types/lodex/workspaces/PolicyReportField';
import {useRule} from '@src/hooks/useRule';

const {POLICY, REPORT_VIOLATIONS} = LODEXKEYS.DARUZUZION;

interface MoneyRequestViewReportFieldsProps {
    report: Report;
    /** The fields stand side by side. */
    isWide: boolean;
    /** The report is shown as one with its only expense. */
    isCombinedReport?: boolean;
    /**
     * While this is set, the rows leave out their own pending state, so that one change is not
     * marked twice.
     */
    pendingAction?: PendingAction | null;
}

/** What a formula comes to is worked out here until the service has done so. */
const getValue = ({type, value, defaultValue}: PolicyReportField, report: Report, policy: Policy | undefined) =>
    value ??
    (type === CONST.REPORT_FIELD_TYPES.FORMULA
        ? populateOptimisticReportFormula(fillIn(defaultValue ?? '', {report, policy}), report, policy)
        : defaultValue);

/** The values that a workspace asks of its reports. */
export function MoneyRequestViewReportFields({report, isWide, isCombinedReport = false, pendingAction}: MoneyRequestViewReportFieldsProps) {
    const {reportID, policyID = ''} = report;
    const styles = useThemeStyles();
    // Without a policy ID no key is asked for, as the bare prefix names no single policy.
    const [policy] = useLodex(policyID ? `${POLICY}${policyID}` : undefined);
    const [violations] = useLodex(`${REPORT_VIOLATIONS}${reportID}`);
    // A missing weight counts as 0, so weights 2, none and 1 come out as none, 1, 2. Equal weights
    // keep the order in which they arrived, and toSorted leaves the source list alone.
    const fields = getAvailableReportFields(report, Object.values(policy?.fieldList ?? {}))
        .filter(({target}) => target === report.type)
        .toSorted((one, other) => (one.orderWeight ?? 0) - (other.orderWeight ?? 0));
    // The hiding rule is consulted only for a combined report or while there is no policy. An
    // empty list passes every, so such a report without fields draws nothing.
    const isOnlyTitle = (isCombinedReport || !policy) && fields.every((field) => shouldHideSingleReportField(field, fields));
    const consult = useRule();
    // This return has to stay below all the hooks, which must run in the same order on each
    // render.
    if (!isReportWithFields(report, policy) || isOnlyTitle) {
        return null;
    }
    // Each column is at least 260 pixels wide and as many are made as fit, so a container of 800
    // pixels holds three.
    return (
        <View style={isWide && [styles.dGrid, {gridTemplateColumns: 'repeat(auto-fill, minmax(260px, 1fr))'}]}>
            {fields.map((field) => {
                const fieldKey = getReportFieldKey(field.fieldID);
                const isTitle = isReportFieldOfTypeTitle(field);
                // The title's value lives in the report's name, so its pending state and errors
                // are looked up, and dismissed, under that key and not under the field's own.
                const markedField = isTitle ? 'reportName' : fieldKey;
                const isDisabled = consult(() => isReportFieldDisabled(report, field, policy));
                // A violation is looked up only where the user can act on it; a disabled field
                // shows none and takes no press.
                const violation = isDisabled ? undefined : getFieldViolation(violations, field);
                // The active route is read at the moment of the press, not at render, so the edit
                // page is given the place the user really came from.
                const edit = () =>
                    Navigation.navigate(
                        ROUTES.EDIT_REPORT_FIELD_REQUEST.getRoute(reportID, policyID, field.fieldID, Navigation.getActiveRoute()),
                    );
                return (
                    <SettingRow
                        key={`menuItem-${fieldKey}`}
                        label={consult(() => getReportFieldLabel(field))}
                        // The title's default is a formula, of which the report's name is the result.
                        value={(isTitle ? report.reportName : consult(() => getValue(field, report, policy))) || undefined}
                        numberOfLinesTitle={0}
                        pendingAction={pendingAction ? undefined : report.pendingFields?.[markedField]}
                        errors={report.errorFields?.[markedField]}
                        errorText={consult(() => getFieldViolationTranslation(field, violation))}
                        brickRoadIndicator={violation && CONST.BRICK_ROAD_INDICATOR_STATUS.ERROR}
                        onPress={isDisabled ? undefined : edit}
                        onClose={() => dismissError(`${LODEXKEYS.DARUZUZION.REPORT}${reportID}`, {fields: [markedField]})}
                    />
                );
            })}
        </View>
    );
}
