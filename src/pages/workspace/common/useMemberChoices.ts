import {getMemberRows} from '@src/components/workspaces/getMemberRows';
import LODEXKEYS from '@src/constants/LODEXKEYS';
import {useLocalize} from '@src/hooks/useLocalize';
import {useRule} from '@src/hooks/useRule';
import {useLodex} from '@src/hooks/useLodex';
import type {Policy} from '@src/types/lodex/workspaces/Policy';

/** The members who can be chosen for something, by their names. */
export function useMemberChoices(policy: Policy | undefined) {
    const {localeCompare} = useLocalize();
    const consult = useRule();
    const [people] = useLodex(LODEXKEYS.PERSONAL_DETAILS_LIST);
    return consult(() => getMemberRows({policy, people, searchText: '', selectedLogins: [], isForChoice: true, localeCompare}))
        .filter(({isDisabled}) => !isDisabled)
        .map(({keyForList, login, role, text, alternateText, icons: avatars}) => ({
            keyForList,
            value: login,
            login,
            role,
            text,
            alternateText,
            icons: avatars,
        }));
}

export type MemberChoice = ReturnType<typeof useMemberChoices>[number];
