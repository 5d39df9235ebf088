import {useState} from 'react';
import CONST from '@src/constants/CONST';
import LODEXKEYS from '@src/constants/LODEXKEYS';
import {useLocalize} from '@src/hooks/useLocalize';
import {useLodex} from '@src/hooks/useLodex';
import {useWorkspace} from '@src/hooks/workspaces/useWorkspace';
import {importsTags} from '@src/libs/accounting';
import {deletePolicyTags, downloadMultiLevelTagsCSV, downloadTagsCSV, setWorkspaceTagEnabled} from '@src/libs/actions/workspaces';
import {getTagLists, hasAccountingConnection, hasDependentTags, isLastEnabled} from '@src/libs/workspaces/PolicyUtils';
import type {EntryActions} from '@src/pages/workspace/entries/EntryActions';
import {useAddressedEntry} from '@src/pages/workspace/entries/useAddressedEntry';
import type {PolicyTagList} from '@src/types/lodex/workspaces/PolicyTag';
import {tagTexts} from '../texts';
import {useApproverGuard} from '../useApproverGuard';
import {useCodeRoutes} from '../useCodeRoutes';
import {wordActions} from '../wordActions';

export const TAGS_FEATURE = CONST.POLICY.MORE_FEATURES.ARE_TAGS_ENABLED;

/**
 * Where the list is that had this place when its pane was opened. Another admin may have moved it since, or have given it another name: then
 * the place has a list that was not there before.
 */
function useListIndex(lists: readonly PolicyTagList[], orderWeight: string | undefined): number {
    const names = lists.map(({name}) => name);
    const index = orderWeight === undefined ? 0 : lists.findIndex((list) => list.orderWeight === Number(orderWeight));
    const [opened, setOpened] = useState<{name: string | undefined; names: readonly string[]}>();
    if (!opened && names.length > 0) {
        setOpened({name: names[index], names});
    }
    if (!opened?.name || orderWeight === undefined) {
        return index;
    }
    const isOther = opened.names.includes(names[index] ?? '');
    return names.includes(opened.name) || isOther ? names.indexOf(opened.name) : index;
}

/** The tag lists of the workspace that the address names, with the list and the tag that it names: the first list unless it says so. */
export function useTags() {
    const {translate} = useLocalize();
    const {policyID, policy, params} = useWorkspace();
    const routes = useCodeRoutes();
    const [tagLists, {status}] = useLodex(`${LODEXKEYS.DARUZUZION.POLICY_TAGS}${policyID}`, {allowDynamicKey: true});
    const lists = getTagLists(tagLists);
    const listIndex = useListIndex(lists, params.orderWeight);
    const list = lists[listIndex];
    const tags = list?.tags ?? {};
    const orderWeight = list?.orderWeight ?? 0;
    const {key: tagName, entry: tag} = useAddressedEntry(tags, 'tagName', 'previousTagName');
    const mayDelete = useApproverGuard('tag');
    const isMultiLevel = lists.length > 1;
    const isDependent = hasDependentTags(policy, tagLists);
    const isConnected = hasAccountingConnection(policy);
    const isImported = importsTags(policy);
    const isLoading = status === 'loading';
    // Several levels are changed by importing them anew
    const canAddAndDelete = !isImported && !isMultiLevel;
    const isRequired = !!list?.required || (!isMultiLevel && !!policy?.requiresTag);
    const actions: EntryActions = {
        ...wordActions(translate, tagTexts, (names) => isRequired && isLastEnabled(tags, names)),
        setEnabled: (names, isEnabled) => setWorkspaceTagEnabled(policyID, names, isEnabled, listIndex),
        remove: canAddAndDelete ? (names) => mayDelete(names) && deletePolicyTags(policyID, names) : undefined,
    };
    const allOptional = {
        title: translate('workspace.tags.cannotMakeAllTagsOptional.title'),
        prompt: translate('workspace.tags.cannotMakeAllTagsOptional.description'),
    };
    return {
        ...routes,
        policyID,
        policy,
        lists,
        listIndex,
        list,
        orderWeight,
        tags,
        tagName,
        tag,
        actions,
        isMultiLevel,
        isDependent,
        isConnected,
        isImported,
        isLoading,
        canAddAndDelete,
        listRoute: routes.getListRoute('TAGS'),
        /** The frame of a pane that changes something of the tag. */
        frame: {
            featureName: TAGS_FEATURE,
            isLoading,
            shouldBeBlocked: !tag && !isLoading,
            backButtonRoute: routes.routeTo('TAG_SETTINGS', orderWeight, tagName),
        },
        /** Why the lists of these names can't be made optional, if so. */
        getOptionalRefusal: (names: readonly string[]) =>
            policy?.requiresTag && lists.every(({name, required}) => !required || names.includes(name)) ? allOptional : undefined,
        download: (id: string, onFailed: () => void) =>
            isMultiLevel ? downloadMultiLevelTagsCSV(id, onFailed, isDependent) : downloadTagsCSV(id, onFailed),
    };
}
