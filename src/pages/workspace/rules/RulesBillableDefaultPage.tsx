/*
 * Offers two choices for the billable default of new expenses and stores the picked one at once as
 * a boolean. The current choice is worked out from the policy by `isBillableByDefault`, and the
 * description carries a link built by `useRules`.
 */
import {RenderHTML} from '@src/components/reports/RenderHTML';
import {SettingChoiceScreen} from '@src/components/workspaces/SettingChoiceScreen';
import {useLocalize} from '@src/hooks/useLocalize';
import {setPolicyBillableMode} from '@src/libs/actions/workspaces';
import {isBillableByDefault} from '@src/libs/workspaces/PolicyUtils';
import {EXPENSE_RULES} from './texts';
import {useRules} from './useRules';

/** Whether new expenses are billed on to clients. */
export default function RulesBillableDefaultPage() {
    const {translate, translateHTML} = useLocalize();
    const {policyID, policy, frame, tagsPageLink} = useRules();
    // Each name serves twice, as the end of its translation paths and as the source of its value:
    // "billable" gives true and "nonBillable" gives false. `as const` keeps the names literal, so
    // the paths built from them can be type-checked.
    return (
        <SettingChoiceScreen
            {...frame}
            testID="RulesBillableDefaultPage"
            title={translate(`${EXPENSE_RULES}.billableDefault`)}
            description={<RenderHTML html={translateHTML(`${EXPENSE_RULES}.billableDefaultDescription`, {tagsPageLink})} />}
            choices={(['billable', 'nonBillable'] as const).map((name) => ({
                value: name === 'billable',
                text: translate(`${EXPENSE_RULES}.${name}`),
                alternateText: translate(`${EXPENSE_RULES}.${name}Description`),
            }))}
            value={isBillableByDefault(policy)}
            onSelect={(isBillable) => setPolicyBillableMode(policyID, isBillable)}
        />
    );
}
