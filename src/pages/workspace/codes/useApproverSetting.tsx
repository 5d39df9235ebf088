/*
 * Builds the props of a settings row from the approver rule of one category or tag. The rule
 * yields a login, the personal details turn that into a display name, and whether the workspace
 * has approvals decides if the row leads anywhere.
 */
import type {SettingRowProps} from '@src/components/lists/SettingRow';
import LODEXKEYS from '@src/constants/LODEXKEYS';
import {useLocalize} from '@src/hooks/useLocalize';
import {useLodex} from '@src/hooks/useLodex';
import {getApproverRule} from '@src/libs/workspaces/PolicyUtils';
import type {Policy} from '@src/types/lodex/workspaces/Policy';
import {hasApprovals} from '../entries/hasApprovals';

/** The row that says who approves the expenses of a category or tag. There is nobody to choose where nobody approves. */
export function useApproverSetting(policy: Policy | undefined, field: 'category' | 'tag', value: string, route: string): SettingRowProps {
    const {translate, formatPhoneNumber} = useLocalize();
    const approver = getApproverRule(policy, field, value)?.approver ?? '';
    // The selector depends on the login, hence the dependency list. Without a matching display
    // name the row falls back to the login itself.
    const [name = approver] = useLodex(
        LODEXKEYS.PERSONAL_DETAILS_LIST,
        {selector: (people) => Object.values(people ?? {}).find((person) => person?.login === approver)?.displayName},
        [approver],
    );
    return {
        label: translate('workspace.rules.categoryRules.approver'),
        value: formatPhoneNumber(name),
        route: hasApprovals(policy) ? route : undefined,
    };
}
