/*
 * Lays out an approval workflow draft as rows, with a submit button below them. The rows do not
 * edit anything here: each opens another page with the active route as the way back, and the
 * result returns through the draft prop. Errors are read from the draft under the keys 'members'
 * and 'approver-' plus the index, and those keys tie together the row, its note and the focus
 * after a failed submit. The caller's onSubmit runs only after validateApprovalWorkflow has
 * accepted the draft.
 */
import {useId, useRef, useState} from 'react';
import type {ReactNode} from 'react';
import {icons} from '@src/assets/icons';
import {ScrollView} from '@src/components/controls/ScrollView';
import {Text} from '@src/components/controls/Text';
import {View} from '@src/components/controls/View';
import {FormHelpMessage} from '@src/components/forms/FormHelpMessage';
import {FormSubmitWithAlert} from '@src/components/forms/FormSubmitWithAlert';
import {MenuItem} from '@src/components/lists/MenuItem';
import {SettingRow} from '@src/components/lists/SettingRow';
import ROUTES from '@src/constants/ROUTES';
import {useThemeStyles} from '@src/hooks/theme/useThemeStyles';
import {useLocalize} from '@src/hooks/useLocalize';
import {useRule} from '@src/hooks/useRule';
import {validateApprovalWorkflow} from '@src/libs/actions/workspaces';
import {hasErrors} from '@src/libs/basics/hasErrors';
import Navigation from '@src/libs/Navigation/Navigation';
import {isApproverInOtherWorkflows} from '@src/libs/workspaces/WorkflowUtils';
import type {ApprovalWorkflow} from '@src/types/lodex/workspaces/ApprovalWorkflow';
import {useWorkflows} from './useWorkflows';
import {describePlace, describeSubmitters} from './wording';

interface ApprovalWorkflowEditorProps {
    draft: ApprovalWorkflow;
    submitText: string;
    /** Called for a draft that can be saved. */
    onSubmit: () => void;
    /** Stands under the approvers. */
    children?: ReactNode;
}

/** A workflow's members and approvers, each a row that opens its step, and the button that saves them. */
export function ApprovalWorkflowEditor({draft, submitText, onSubmit, children}: ApprovalWorkflowEditorProps) {
    const styles = useThemeStyles();
    const words = useLocalize();
    const consult = useRule();
    const {translate, translateHTML} = words;
    const {policyID, otherWorkflows} = useWorkflows();
    // Counts failed submits and serves as the key of the error notes. A new key makes React mount
    // a note afresh, so it appears anew even if its message is unchanged.
    const [tries, setTries] = useState(0);
    // What was saved is one of the others itself while the pane closes
    const [othersBefore, setOthersBefore] = useState<typeof otherWorkflows>();
    const noteID = useId();
    const firstFaultyRow = useRef<HTMLDivElement>(null);
    const {approvers, errors, isDefault} = draft;
    // An empty draft still gets one place, so there is a blank first row to press; three approvers
    // give three rows. The row for a further approver appears only once there is at least one.
    const places = Math.max(approvers.length, 1);
    // Takes the error that was entered first, as object keys of this kind keep their insertion
    // order. It is the first faulty row on screen only if errors are entered in row order.
    const [firstError] = Object.keys(errors ?? {});
    // Spread into a row to link it with its note. The described-by id has to equal the note's
    // nativeID, which is built from the same noteID and field. Only one row may receive the ref,
    // because it holds a single element for the alert's link to focus.
    const tieToNote = (field: string) => ({
        ref: field === firstError ? firstFaultyRow : undefined,
        'aria-describedby': errors?.[field] ? noteID + field : undefined,
    });

    // The index may be one past the last approver: with two approvers at 0 and 1, the add row
    // opens place 2.
    const openApprover = (index: number) =>
        Navigation.navigate(ROUTES.WORKSPACE_WORKFLOWS_APPROVALS_APPROVER.getRoute(policyID, index, Navigation.getActiveRoute()));
    const openMembers = () =>
        Navigation.navigate(ROUTES.WORKSPACE_WORKFLOWS_APPROVALS_EXPENSES_FROM.getRoute(policyID, Navigation.getActiveRoute()));

    // An error takes precedence over the hint about other workflows, so a place shows at most one
    // note.
    const renderNote = (index: number) => {
        const approver = approvers[index];
        const field = `approver-${index}`;
        if (errors?.[field]) {
            // An error on a filled place is worded as a circular reference, and on an empty one as
            // a required field. The second name is the approver just before: an error at index 2
            // names approvers[2] and approvers[1].
            const names = {name1: approver?.displayName ?? '', name2: approvers[index - 1]?.displayName ?? ''};
            const message = approver
                ? translateHTML('workflowsPage.approverCircularReference', names)
                : translateHTML('common.error.fieldRequired');
            return <FormHelpMessage key={tries} nativeID={noteID + field} shouldRenderMessageAsHTML message={message} style={styles.ph5} />;
        }
        return (
            !!approver &&
            isApproverInOtherWorkflows(othersBefore ?? otherWorkflows, approver.email, undefined) && (
                <Text style={[styles.textLabelSupporting, styles.ph5, styles.pb2]}>
                    {translate('workflowsPage.approverInMultipleWorkflows')}
                </Text>
            )
        );
    };

    // The default workflow's submitters row gets no onPress, so its members cannot be changed from
    // here. Approver rows use the index as key because a row stands for a place, whoever fills it.
    return (
        <>
            <ScrollView style={styles.flex1}>
                <SettingRow
                    {...tieToNote('members')}
                    label={translate('workflowsExpensesFromPage.title')}
                    value={describeSubmitters(translate, draft)}
                    numberOfLinesTitle={4}
                    onPress={isDefault ? undefined : openMembers}
                />
                {!!errors?.members && (
                    <FormHelpMessage
                        key={tries}
                        nativeID={`${noteID}members`}
                        message={translate('common.error.fieldRequired')}
                        style={styles.ph5}
                    />
                )}
                {Array.from({length: places}, (_, index) => (
                    <View key={index}>
                        <SettingRow
                            {...tieToNote(`approver-${index}`)}
                            label={consult(() => describePlace(words, index, places))}
                            value={approvers[index]?.displayName}
                            onPress={() => openApprover(index)}
                        />
                        {renderNote(index)}
                    </View>
                ))}
                {approvers.length > 0 && (
                    <MenuItem
                        icon={icons.plus}
                        title={translate('workflowsCreateApprovalsPage.additionalApprover')}
                        onPress={() => openApprover(approvers.length)}
                    />
                )}
                {children}
            </ScrollView>
            <FormSubmitWithAlert
                isDecisive
                buttonText={submitText}
                enabledWhenOffline
                isAlertVisible={hasErrors(draft)}
                containerStyles={[styles.ph5, styles.pb5]}
                onFixTheErrorsLinkPressed={() => firstFaultyRow.current?.focus()}
                onSubmit={() => {
                    // A rejected draft stays open for correction: the count goes up, and neither
                    // the snapshot nor onSubmit is reached.
                    if (!validateApprovalWorkflow(draft)) {
                        setTries(tries + 1);
                        return;
                    }
                    // Taken before onSubmit, while the list does not yet hold the result of this
                    // save. Otherwise the saved workflow would count as another one, and its own
                    // approvers would get the hint about several workflows.
                    setOthersBefore(otherWorkflows);
                    onSubmit();
                }}
            />
        </>
    );
}
