/*
 * Brings together the report title settings and the list of report fields of one workspace.
 * Opening the page asks for its data by policy ID, and what is shown then follows from the policy.
 * The title and the switch that fixes it are read from one entry of the field list, while the
 * other fields are listed by name under the switch of the feature. Errors are kept on the policy
 * by field key, so they can be shown even for a field that no longer exists. Adding a field starts
 * a fresh draft and moves on to the page that fills it.
 */
import {useEffect} from 'react';
import {icons} from '@src/assets/icons';
import {OfflineWithFeedback} from '@src/components/feedback/OfflineWithFeedback';
import {MenuItem} from '@src/components/lists/MenuItem';
import {SettingRow} from '@src/components/lists/SettingRow';
import {SwitchRow} from '@src/components/lists/SwitchRow';
import {RenderHTML} from '@src/components/reports/RenderHTML';
import {Section} from '@src/components/screen/Section';
import {WorkspacePage} from '@src/components/workspaces/WorkspacePage';
import CONST from '@src/constants/CONST';
import ROUTES from '@src/constants/ROUTES';
import {useThemeStyles} from '@src/hooks/theme/useThemeStyles';
import {useLocalize} from '@src/hooks/useLocalize';
import {useWorkspace} from '@src/hooks/workspaces/useWorkspace';
import {importsReportFields} from '@src/libs/accounting';
import {
    clearReportFieldError,
    enablePolicyReportFields,
    openPolicyReportFieldsPage,
    setInitialCreateReportFieldsForm,
    setPolicyPreventMemberCreatedTitle,
} from '@src/libs/actions/workspaces';
import Navigation from '@src/libs/Navigation/Navigation';
import {getReportFieldKey} from '@src/libs/reports/ReportUtils';
import {hasAccountingConnection} from '@src/libs/workspaces/PolicyUtils';
import {getOwnReportFields} from '@src/libs/workspaces/WorkspaceReportFieldUtils';
import {ImportedFromAccounting} from '../entries/ImportedFromAccounting';
import {useFieldMarks} from '../entries/useFieldMarks';
import {useFeatureLocks} from '../features/useFeatureLocks';
import {ReportFieldRow} from './ReportFieldRow';

const TITLE = CONST.POLICY.FIELDS.FIELD_LIST_TITLE;
const TEXTS = 'workspace.reportFields';

/** How the reports of a workspace are named, and which fields they have beside their expenses. */
export default function WorkspaceReportsPage() {
    const styles = useThemeStyles();
    const {translate, translateHTML, localeCompare} = useLocalize();
    const {policyID, policy} = useWorkspace();
    // Runs when the page opens and again if it changes to another workspace.
    useEffect(() => openPolicyReportFieldsPage(policyID), [policyID]);
    // The title is itself an entry of the field list. Its deletable flag must be exactly false for
    // the switch to be on, so a missing title or flag reads as members being free to change names.
    const title = policy?.fieldList?.[TITLE];
    // These marks look at the policy itself, the next ones at the title entry. The title switch
    // takes its marks from the policy's field list, but its pending action is then replaced by
    // that of the deletable flag, so a change to the formula doesn't make the switch look pending.
    const marksOf = useFieldMarks(policy);
    const titleMarksOf = useFieldMarks(title, 'fieldList', TITLE);
    const locks = useFeatureLocks(policy);
    // A connection hides the button that adds fields. The subtitle goes by importsReportFields
    // instead, so being connected doesn't by itself make it say that the fields are imported.
    const isConnected = hasAccountingConnection(policy);
    // Sorting makes a copy, which leaves the list it was given in its own order.
    const fields = getOwnReportFields(policy).toSorted((one, other) => localeCompare(one.name, other.name));

    // Pairs the errors under one key with the way to dismiss them. The rows of fields and the
    // errors without a field both use it, so both clear the error under the key they read it from.
    const feedbackOf = (key: string) => ({errors: policy?.errorFields?.[key], onClose: () => clearReportFieldError(policyID, key)});
    // A field that was refused is gone, and leaves its error behind
    const lostKeys = Object.keys(policy?.errorFields ?? {}).filter(
        (key) => key.startsWith(getReportFieldKey('')) && !policy?.fieldList?.[key],
    );

    // The draft is reset before the move, because the next page reads its values from there. In
    // the other order it could open with what was left from an earlier attempt.
    const addField = () => {
        setInitialCreateReportFieldsForm();
        Navigation.navigate(ROUTES.WORKSPACE_CREATE_REPORT_FIELD.getRoute(policyID));
    };
    // The field rows and the add button are handed to the feature switch as its sub-items. The
    // errors of lost fields stand outside it, so they don't depend on how the switch shows those
    // items.
    return (
        <WorkspacePage
            testID="WorkspaceReportsPage"
            title={translate('workspace.common.reports')}
            accessVariants={['admin', 'paid']}
            shouldUseScrollView
        >
            <Section
                title={translate('workspace.common.reportTitle')}
                subtitle={
                    <RenderHTML html={translateHTML('workspace.reports.customReportNamesSubtitle')} style={styles.textLabelSupporting} />
                }
            >
                <SettingRow
                    {...titleMarksOf('defaultValue')}
                    label={translate('workspace.reports.customNameTitle')}
                    value={title?.defaultValue ?? CONST.POLICY.DEFAULT_TITLE_FIELD.defaultValue}
                    route={ROUTES.REPORTS_DEFAULT_TITLE.getRoute(policyID)}
                />
                <SwitchRow
                    {...marksOf('fieldList')}
                    pendingAction={title?.pendingFields?.deletable}
                    label={translate('workspace.reports.preventMembersFromChangingCustomNamesTitle')}
                    isOn={title?.deletable === false}
                    onToggle={(isOn) => setPolicyPreventMemberCreatedTitle(policyID, isOn)}
                />
            </Section>
            <Section
                title={translate('workspace.common.reportFields')}
                subtitle={
                    importsReportFields(policy) ? (
                        <ImportedFromAccounting policy={policy} text={`${TEXTS}.importedFromAccountingSoftware`} />
                    ) : (
                        translate(`${TEXTS}.subtitle`)
                    )
                }
                hasLine
            >
                <SwitchRow
                    {...marksOf('areReportFieldsEnabled')}
                    label={translate('workspace.common.reportFields')}
                    explanation={translate(`${TEXTS}.emptyReportFields.subtitle`)}
                    isOn={!!policy?.areReportFieldsEnabled}
                    lockReason={locks.reportFields || undefined}
                    onToggle={(isOn) => enablePolicyReportFields(policyID, isOn)}
                    subMenuItems={
                        <>
                            {fields.map((field) => (
                                <ReportFieldRow
                                    key={field.fieldID}
                                    {...{policyID, field}}
                                    {...feedbackOf(getReportFieldKey(field.fieldID))}
                                />
                            ))}
                            {!isConnected && <MenuItem icon={icons.plus} title={translate(`${TEXTS}.addField`)} onPress={addField} />}
                        </>
                    }
                />
                {lostKeys.map((key) => (
                    <OfflineWithFeedback key={key} {...feedbackOf(key)} errorRowStyles={[styles.ph5, styles.pv2]} />
                ))}
            </Section>
        </WorkspacePage>
    );
}
