/*
 * Lists the kinds of expense a workspace can prohibit, with one switch for each. The kinds come
 * from a constant and their state from the policy, and a toggle goes straight to the action
 * without a save step.
 */
import {OfflineWithFeedback} from '@src/components/feedback/OfflineWithFeedback';
import {SwitchRow} from '@src/components/lists/SwitchRow';
import {WorkspacePane} from '@src/components/workspaces/WorkspacePane';
import CONST from '@src/constants/CONST';
import {useThemeStyles} from '@src/hooks/theme/useThemeStyles';
import {useLocalize} from '@src/hooks/useLocalize';
import {setPolicyProhibitedExpense} from '@src/libs/actions/workspaces';
import {useFieldMarks} from '../entries/useFieldMarks';
import {EXPENSE_RULES} from './texts';
import {useRules} from './useRules';

/** What members may not buy at the workspace's expense. */
export default function RulesProhibitedDefaultPage() {
    const styles = useThemeStyles();
    const {translate} = useLocalize();
    const {policyID, policy, frame} = useRules();
    const marksOf = useFieldMarks(policy);
    // Undefined while there is no policy or nothing has been set, in which case all the switches
    // show as off.
    const prohibited = policy?.prohibitedExpenses;
    // A kind is at once the React key, the flag looked up in the policy and the end of a
    // translation path, so a new kind needs a text of the same name. The wrapper carries the marks
    // of the setting as a whole, while each row shows the pending change of its own kind.
    // `onToggle` passes the kind but not the new state, which the action has to work out itself.
    return (
        <WorkspacePane
            {...frame}
            testID="RulesProhibitedDefaultPage"
            title={translate(`${EXPENSE_RULES}.prohibitedExpenses`)}
            description={translate(`${EXPENSE_RULES}.prohibitedDefaultDescription`)}
            shouldUseScrollView
        >
            <OfflineWithFeedback {...marksOf('prohibitedExpenses')} errorRowStyles={[styles.ph5, styles.pv2]}>
                {Object.values(CONST.POLICY.PROHIBITED_EXPENSES).map((kind) => (
                    <SwitchRow
                        key={kind}
                        label={translate(`${EXPENSE_RULES}.${kind}`)}
                        isOn={!!prohibited?.[kind]}
                        pendingAction={prohibited?.pendingFields?.[kind]}
                        onToggle={() => setPolicyProhibitedExpense(policyID, kind)}
                    />
                ))}
            </OfflineWithFeedback>
        </WorkspacePane>
    );
}
