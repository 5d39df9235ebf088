/*
 * Shows one tag list: a switch that makes the list required, and below it the tags as rows that
 * open their settings. The rows are rebuilt from the tags on each render, and the back button
 * leads to the tags page. A list that can't be found blocks the pane.
 */
import {SelectionList, SingleSelectListItem} from '@src/components/lists/SelectionList';
import {SwitchRow} from '@src/components/lists/SwitchRow';
import ROUTES from '@src/constants/ROUTES';
import {useLocalize} from '@src/hooks/useLocalize';
import {setWorkspaceTagRequired} from '@src/libs/actions/workspaces';
import Navigation from '@src/libs/Navigation/Navigation';
import {getCleanedTagName} from '@src/libs/workspaces/PolicyUtils';
import {WorkspacePane} from '@src/components/workspaces/WorkspacePane';
import {TAGS_FEATURE, useTags} from './useTags';

/** One of several levels of tags. */
export default function WorkspaceTagListViewPage() {
    const {translate, localeCompare} = useLocalize();
    const {policyID, list, tags} = useTags();
    // Sorting comes after the mapping because it compares the cleaned names that members read,
    // while the stored name stays the key and goes into the route. An enabled tag gets an empty
    // second line, so only disabled ones are marked.
    const rows = Object.values(tags)
        .map(({name, enabled, pendingAction, errors}) => ({
            keyForList: name,
            text: getCleanedTagName(name),
            alternateText: enabled ? '' : translate('workspace.common.disabled'),
            pendingAction,
            errors,
        }))
        .toSorted((one, other) => localeCompare(one.text, other.text));
    // The switch does nothing without a list. The action takes an array of order weights, here
    // just the one of this list.
    return (
        <WorkspacePane
            testID="WorkspaceTagListViewPage"
            title={getCleanedTagName(list?.name ?? '')}
            featureName={TAGS_FEATURE}
            shouldBeBlocked={!list}
            onBackButtonPress={() => Navigation.goBack(ROUTES.WORKSPACE_TAGS.getRoute(policyID))}
        >
            <SwitchRow
                label={translate('common.required')}
                isOn={!!list?.required}
                pendingAction={list?.pendingFields?.required}
                errors={list?.errors}
                onToggle={(isOn) => list && setWorkspaceTagRequired(policyID, [list.orderWeight], isOn)}
            />
            <SelectionList
                data={rows}
                ListItem={SingleSelectListItem}
                onSelectRow={({keyForList}) =>
                    Navigation.navigate(ROUTES.WORKSPACE_TAG_SETTINGS.getRoute(policyID, list?.orderWeight ?? 0, keyForList))
                }
                addBottomSafeAreaPadding
            />
        </WorkspacePane>
    );
}
