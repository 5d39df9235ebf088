/*
 * Renders a badge for the owner, an admin or an auditor and nothing for others; ownership is
 * tested first, so an owner who is also admin gets the owner badge alone.
 */
import {Badge} from '@src/components/controls/Badge';
import CONST from '@src/constants/CONST';
import {useLocalize} from '@src/hooks/useLocalize';
import type {PolicyRole} from '@src/types/lodex/workspaces/PolicyEmployee';

interface MemberRightIconProps {
    role?: PolicyRole;
    /** Login of the workspace's owner. */
    owner?: string;
    login?: string;
}

const {ADMIN, AUDITOR} = CONST.POLICY.ROLE;

/** Marks those members who are more than that. */
export function MemberRightIcon({role, owner, login}: MemberRightIconProps) {
    const {translate} = useLocalize();
    // Without the first test, an absent owner and an absent login would count as equal.
    if (owner && owner === login) {
        return <Badge text={translate('common.owner')} />;
    }
    return (role === ADMIN || role === AUDITOR) && <Badge text={translate(role === ADMIN ? 'common.admin' : 'common.auditor')} />;
}
