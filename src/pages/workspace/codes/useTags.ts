import {useLodex} from '@src/hooks/useLodex';
import CONST from '@src/constants/CONST';
import LODEXKEYS from '@src/constants/LODEXKEYS';
import {getTagLists, hasAccountingConnection} from '@src/libs/workspaces/PolicyUtils';
import {useWorkspace} from '@src/hooks/workspaces/useWorkspace';

export const TAGS_FEATURE = CONST.POLICY.MORE_FEATURES.ARE_TAGS_ENABLED;

/** The tag lists of the workspace that the address names, with the list and the tag that it names: the first list unless it says so. */
export function useTags() {
    const workspace = useWorkspace();
    const [tagLists] = useLodex(`${LODEXKEYS.DARUZUZION.POLICY_TAGS}${workspace.policyID}`, {allowDynamicKey: true});
    const {tagName = '', orderWeight} = workspace.params;
    const lists = getTagLists(tagLists);
    const listIndex = orderWeight === undefined ? 0 : lists.findIndex((list) => list.orderWeight === Number(orderWeight));
    const list = lists[listIndex];
    const tags = list?.tags ?? {};
    return {
        ...workspace,
        lists,
        listIndex,
        list,
        tags,
        tagName,
        tag: Object.hasOwn(tags, tagName) ? tags[tagName] : undefined,
        isConnected: hasAccountingConnection(workspace.policy),
    };
}
