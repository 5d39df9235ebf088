/*
 * Offers the submission frequencies as a single choice and stores a new pick at once, with no
 * separate save step. The frequency marked as chosen is the corrected one derived from the policy,
 * and that same value decides whether a pick counts as a change and whether the row for the day is
 * shown. Errors of the frequency appear on the screen itself, those of the day on its row.
 */
import {SettingRow} from '@src/components/lists/SettingRow';
import {SettingChoiceScreen} from '@src/components/workspaces/SettingChoiceScreen';
import CONST from '@src/constants/CONST';
import ROUTES from '@src/constants/ROUTES';
import {useLocalize} from '@src/hooks/useLocalize';
import {useWorkspace} from '@src/hooks/workspaces/useWorkspace';
import {clearPolicyErrorField, setWorkspaceAutoReportingFrequency} from '@src/libs/actions/workspaces';
import {getSettingMarks} from '@src/libs/basics/getSettingMarks';
import Navigation from '@src/libs/Navigation/Navigation';
import {getCorrectedAutoReportingFrequency} from '@src/libs/workspaces/PolicyUtils';
import {WORKFLOWS_FEATURE} from './useWorkflows';
import {describeFrequency, describeOffset, FREQUENCIES, getOffset} from './wording';

const {MONTHLY} = CONST.POLICY.AUTO_REPORTING_FREQUENCIES;

/** How often expenses are submitted. A monthly schedule keeps the pane open for its day. */
export default function WorkspaceAutoReportingFrequencyPage() {
    const words = useLocalize();
    const {translate} = words;
    const {policyID, policy} = useWorkspace();
    const current = getCorrectedAutoReportingFrequency(policy);
    const backRoute = ROUTES.WORKSPACE_WORKFLOWS.getRoute(policyID);
    // Attached to the monthly choice only while monthly is the current frequency, so after a
    // switch to monthly it appears once the policy holds the new value.
    const dayRow = (
        <SettingRow
            label={translate('workflowsPage.submissionFrequencyDateOfMonth')}
            value={describeOffset(words, getOffset(policy))}
            route={ROUTES.WORKSPACE_WORKFLOWS_AUTOREPORTING_MONTHLY_OFFSET.getRoute(policyID)}
            {...getSettingMarks(policy, 'autoReportingOffset')}
        />
    );

    return (
        <SettingChoiceScreen
            testID="WorkspaceAutoReportingFrequencyPage"
            title={translate('workflowsPage.submissionFrequency')}
            description={translate('workflowsPage.frequencyDescription')}
            featureName={WORKFLOWS_FEATURE}
            backButtonRoute={backRoute}
            choices={FREQUENCIES.map((value) => ({
                value,
                text: describeFrequency(translate, value),
                footerContent: value === MONTHLY && current === MONTHLY ? dayRow : undefined,
            }))}
            value={current}
            shouldStayOpen
            shouldSelectAgain
            onSelect={(frequency) => {
                // Picking the current frequency again writes nothing but may still leave the page.
                // With weekly current, weekly just goes back; with monthly current, monthly does
                // neither.
                if (frequency !== current) {
                    setWorkspaceAutoReportingFrequency(policyID, frequency);
                }
                // Tests the pick and not the current value, which in this render is still the old
                // one.
                if (frequency !== MONTHLY) {
                    Navigation.goBack(backRoute);
                }
            }}
            {...getSettingMarks(policy, 'autoReportingFrequency')}
            onClose={() => clearPolicyErrorField(policyID, 'autoReportingFrequency')}
        />
    );
}
