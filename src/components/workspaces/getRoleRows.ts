/*
 * Builds the three rows for choosing a member's role, in the fixed order of the list below. A
 * member whose role isn't known counts as USER, so one row is marked even then.
 */
import CONST from '@src/constants/CONST';
import type {useLocalize} from '@src/hooks/useLocalize';
import type {PolicyRole} from '@src/types/lodex/workspaces/PolicyEmployee';

const {USER, ADMIN, AUDITOR} = CONST.POLICY.ROLE;

/**
 * A role added to the rows needs an entry here as well, or its explanation has no key to
 * translate.
 */
const EXPLANATIONS = {
    [USER]: 'workspace.common.memberAlternateText',
    [ADMIN]: 'workspace.common.adminAlternateText',
    [AUDITOR]: 'workspace.common.auditorAlternateText',
} as const;

/** The roles that a member can have, each with what it allows. */
export const getRoleRows = (translate: ReturnType<typeof useLocalize>['translate'], current: PolicyRole | undefined) =>
    ([USER, ADMIN, AUDITOR] as const).map((role) => ({
        role,
        keyForList: role,
        text: translate('workspace.common.roleName', {role}),
        alternateText: translate(EXPLANATIONS[role]),
        isSelected: role === (current ?? USER),
    }));
