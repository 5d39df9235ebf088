import CONST from '@src/constants/CONST';
import type {PolicyRole} from '@src/types/lodex/workspaces/PolicyEmployee';

const {ADMIN, AUDITOR} = CONST.POLICY.ROLE;

/** Names those members who are more than that. `owner` is the login of the workspace's owner. */
export function getMemberBadge({role, login}: {role?: PolicyRole; login?: string}, owner: string | undefined) {
    if (owner && owner === login) {
        return 'common.owner';
    }
    return (role === ADMIN && 'common.admin') || (role === AUDITOR && 'common.auditor') || undefined;
}
