/*
 * Lets an admin pick how cash expenses are reimbursed by default, from the modes listed in a
 * constant. The current mode is derived from the policy by `getCashExpenseReimbursableMode`, and a
 * pick is handed to the action at once.
 */
import {SettingChoiceScreen} from '@src/components/workspaces/SettingChoiceScreen';
import CONST from '@src/constants/CONST';
import {useLocalize} from '@src/hooks/useLocalize';
import {setPolicyReimbursableMode} from '@src/libs/actions/workspaces';
import {getCashExpenseReimbursableMode} from '@src/libs/workspaces/PolicyUtils';
import {EXPENSE_RULES} from './texts';
import {useRules} from './useRules';

/** Whether cash expenses are paid back, and whether members may say otherwise. */
export default function RulesReimbursableDefaultPage() {
    const {translate} = useLocalize();
    const {policyID, policy, frame} = useRules();
    // Each mode is also a translation key: its own name gives the title, and the name followed by
    // "Description" gives the line below. A mode added to the constant therefore needs both texts.
    // `shouldSelectAgain` is set here but not on the billable pane.
    return (
        <SettingChoiceScreen
            {...frame}
            testID="RulesReimbursableDefaultPage"
            title={translate(`${EXPENSE_RULES}.cashExpenseDefault`)}
            description={translate(`${EXPENSE_RULES}.cashExpenseDefaultDescription`)}
            choices={Object.values(CONST.POLICY.CASH_EXPENSE_REIMBURSEMENT_CHOICES).map((value) => ({
                value,
                text: translate(`${EXPENSE_RULES}.${value}`),
                alternateText: translate(`${EXPENSE_RULES}.${value}Description`),
            }))}
            value={getCashExpenseReimbursableMode(policy)}
            shouldSelectAgain
            onSelect={(mode) => setPolicyReimbursableMode(policyID, mode)}
        />
    );
}
