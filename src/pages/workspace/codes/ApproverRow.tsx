/*
 * Shows the approver of one category or tag as a row that leads to the given route. The login
 * comes from the matching approver rule of the policy, and the personal details then turn it into
 * a display name.
 */
import {useLodex} from '@src/hooks/useLodex';
import {MenuItemWithTopDescription} from '@src/components/lists/MenuItemWithTopDescription';
import LODEXKEYS from '@src/constants/LODEXKEYS';
import {useLocalize} from '@src/hooks/useLocalize';
import Navigation from '@src/libs/Navigation/Navigation';
import {getApproverRule} from '@src/libs/workspaces/PolicyUtils';
import type {Policy} from '@src/types/lodex/Policy';

interface ApproverRowProps {
    policy: Policy | undefined;
    field: 'category' | 'tag';
    /** Name of the category or tag. */
    value: string;
    route: string;
}

/** Who approves the expenses of a category or tag; there is nobody to choose where nobody approves. */
export function ApproverRow({policy, field, value, route}: ApproverRowProps) {
    const {translate, formatPhoneNumber} = useLocalize();
    const approver = getApproverRule(policy, field, value)?.approver ?? '';
    // The selector closes over the approver, so the login is listed as its dependency. When nobody
    // has that login, or the person has no display name, the default applies and the title falls
    // back to the login itself, or to an empty text without a rule.
    const [name = approver] = useLodex(
        LODEXKEYS.PERSONAL_DETAILS_LIST,
        {selector: (people) => Object.values(people ?? {}).find((person) => person?.login === approver)?.displayName},
        [approver],
    );
    // An undefined policy counts as one without workflows, and the row is then left out.
    return (
        !!policy?.areWorkflowsEnabled && (
            <MenuItemWithTopDescription
                description={translate('workspace.rules.categoryRules.approver')}
                title={formatPhoneNumber(name)}
                shouldShowRightIcon
                onPress={() => Navigation.navigate(route)}
            />
        )
    );
}
