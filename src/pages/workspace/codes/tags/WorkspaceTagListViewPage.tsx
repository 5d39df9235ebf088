/*
 * Shows one tag list in a pane, with its tags in a TagsTable and the settings of the list itself
 * as children. Page and table each call useTags, so both find the same list from the address.
 * Switching the requirement ends either in a change or in a message that says why not.
 */
import {useConfirmModal} from '@src/components/layers/ConfirmModal';
import {SettingsList} from '@src/components/lists/SettingsList';
import {useLocalize} from '@src/hooks/useLocalize';
import {clearPolicyTagListErrors, setPolicyTagsRequired} from '@src/libs/actions/workspaces';
import {getSettingMarks} from '@src/libs/basics/getSettingMarks';
import {getCleanedTagName} from '@src/libs/workspaces/PolicyUtils';
import {TagsTable} from './TagsTable';
import {useTags} from './useTags';

/** One of several levels of tags. */
export default function WorkspaceTagListViewPage() {
    const {translate} = useLocalize();
    const {tell} = useConfirmModal();
    const {policyID, list, listIndex, orderWeight, isMultiLevel, isDependent, isLoading, getOptionalRefusal, listRoute, routeTo} =
        useTags();
    // Before loading ends, or if no list matches, the name is empty so that the page can still
    // render.
    const name = list?.name ?? '';
    const onClose = () => clearPolicyTagListErrors(policyID, listIndex);
    const needsLevels = {
        title: translate('workspace.tags.cannotMakeTagListRequired.title'),
        prompt: translate('workspace.tags.cannotMakeTagListRequired.description'),
    };
    const setRequired = (isOn: boolean) => {
        // Turning it on is refused with fewer than two lists; turning it off is refused if the
        // policy requires a tag and no other list is required. With several lists the first branch
        // yields false, which counts as no refusal.
        const refusal = isOn ? !isMultiLevel && needsLevels : getOptionalRefusal([name]);
        if (refusal) {
            tell(refusal);
        } else {
            setPolicyTagsRequired(policyID, isOn, listIndex);
        }
    };
    // A missing list blocks the page only once loading is over, because until then it may merely
    // not have arrived.
    return (
        <TagsTable
            testID="WorkspaceTagListViewPage"
            title={getCleanedTagName(name)}
            isPane
            shouldBeBlocked={!list && !isLoading}
            backButtonRoute={listRoute}
        >
            <SettingsList
                settings={[
                    !isDependent && {
                        label: translate('common.required'),
                        isOn: !!list?.required,
                        onToggle: setRequired,
                        ...getSettingMarks(list, 'required'),
                        onClose,
                    },
                    {
                        label: translate('workspace.tags.customTagName'),
                        value: getCleanedTagName(name),
                        route: routeTo('TAGS_EDIT', orderWeight),
                        pendingAction: list?.pendingAction,
                        errors: list?.errors,
                        onClose,
                    },
                ]}
            />
        </TagsTable>
    );
}
