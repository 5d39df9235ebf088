/*
 * Lets the user pick the day of a monthly submission from a fixed list and passes the pick on to
 * be stored. Both the choices and the marked value are worded and read through the helpers that
 * the frequency page uses, so the two pages agree on the day. Going back leads to that page.
 */
import {SettingChoiceScreen} from '@src/components/workspaces/SettingChoiceScreen';
import CONST from '@src/constants/CONST';
import ROUTES from '@src/constants/ROUTES';
import {useLocalize} from '@src/hooks/useLocalize';
import {useWorkspace} from '@src/hooks/workspaces/useWorkspace';
import {setWorkspaceAutoReportingMonthlyOffset} from '@src/libs/actions/workspaces';
import {WORKFLOWS_FEATURE} from './useWorkflows';
import {describeOffset, getOffset} from './wording';

/** The days that every month has. */
const DAYS = Array.from({length: 28}, (_, index) => index + 1);
/**
 * The named offsets come first, then the numbers 1 to 28. Even the shortest February has 28 days,
 * so 29 to 31 are not offered as numbers. The list mixes both kinds of value, and describeOffset
 * has to word either.
 */
const OFFSETS = [...Object.values(CONST.POLICY.AUTO_REPORTING_OFFSET), ...DAYS];

/** On which day of the month expenses are submitted. */
export default function WorkspaceAutoReportingMonthlyOffsetPage() {
    const words = useLocalize();
    const {policyID, policy} = useWorkspace();
    return (
        <SettingChoiceScreen
            testID="WorkspaceAutoReportingMonthlyOffsetPage"
            title={words.translate('workflowsPage.submissionFrequencyDateOfMonth')}
            featureName={WORKFLOWS_FEATURE}
            backButtonRoute={ROUTES.WORKSPACE_WORKFLOWS_AUTOREPORTING_FREQUENCY.getRoute(policyID)}
            choices={OFFSETS.map((value) => ({value, text: describeOffset(words, value)}))}
            value={getOffset(policy)}
            onSelect={(offset) => setWorkspaceAutoReportingMonthlyOffset(policyID, offset)}
        />
    );
}
