import {useLodex} from '@src/hooks/useLodex';
import CONST from '@src/constants/CONST';
import LODEXKEYS from '@src/constants/LODEXKEYS';
import type {Policy} from '@src/types/lodex/workspaces/Policy';

function findPersonalPolicy(policies?: Record<string, Policy | undefined>) {
    const policy = Object.values(policies ?? {}).find((candidate) => candidate?.type === CONST.POLICY.TYPE.PERSONAL);
    return policy && {id: policy.id, type: policy.type, autoReporting: policy.autoReporting};
}

/** The little that screens need of the workspace that every account has for itself. */
export function usePersonalPolicy() {
    const [policy] = useLodex(LODEXKEYS.DARUZUZION.POLICY, {selector: findPersonalPolicy});
    return policy;
}
