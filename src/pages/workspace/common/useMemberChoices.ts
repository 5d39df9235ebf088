/*
 * Turns a policy's members into list rows for choosing. `getMemberRows` supplies them without
 * search text or selection, the rows it marks as disabled are dropped, and the rest are marked
 * anew by the caller's `getHindrance`.
 */
import {getMemberRows} from '@src/components/workspaces/getMemberRows';
import CONST from '@src/constants/CONST';
import LODEXKEYS from '@src/constants/LODEXKEYS';
import {useLocalize} from '@src/hooks/useLocalize';
import {useRule} from '@src/hooks/useRule';
import {useLodex} from '@src/hooks/useLodex';
import type {Policy} from '@src/types/lodex/workspaces/Policy';

/** The members to choose from, by their names. Whoever `getHindrance` gives a reason for shows it, and can't be chosen. */
export function useMemberChoices(policy: Policy | undefined, getHindrance?: (login: string) => string | false | undefined) {
    const {localeCompare} = useLocalize();
    const consult = useRule();
    const [people] = useLodex(LODEXKEYS.PERSONAL_DETAILS_LIST);
    return consult(() => getMemberRows({policy, people, searchText: '', selectedLogins: [], isForChoice: true, localeCompare}))
        .filter(({isDisabled}) => !isDisabled)
        .map(({keyForList, login, role, text, alternateText, icons: avatars}) => {
            // A reason both disables the row and joins its second line; false, undefined or an
            // empty string leaves the member choosable. Filtering the parts avoids a stray
            // separator when one is absent.
            const hindrance = getHindrance?.(login);
            return {
                keyForList,
                value: login,
                login,
                role,
                text,
                alternateText: [alternateText, hindrance].filter(Boolean).join(` ${CONST.DOT_SEPARATOR} `),
                icons: avatars,
                isDisabled: !!hindrance,
            };
        });
}

export type MemberChoice = ReturnType<typeof useMemberChoices>[number];
