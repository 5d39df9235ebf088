/*
 * Asks whether a file holds one level of tags or several, stores the answer and goes on to the
 * choice of a file. The answer does not travel in the address, so the later steps depend on what
 * is stored here. An accounting connection blocks the page.
 */
import {icons} from '@src/assets/icons';
import {MenuItem} from '@src/components/lists/MenuItem';
import {WorkspacePane} from '@src/components/workspaces/WorkspacePane';
import {useLocalize} from '@src/hooks/useLocalize';
import {setIsImportingMultiLevelTags} from '@src/libs/actions/workspaces';
import Navigation from '@src/libs/Navigation/Navigation';
import {TAGS_FEATURE, useTags} from './useTags';

/**
 * The const assertion keeps the titles as literal types, so that translate can check them as keys.
 */
const LEVELS = [
    {isMultiLevel: false, title: 'workspace.tags.tagLevel.singleLevel', icon: icons.tag},
    {isMultiLevel: true, title: 'workspace.tags.tagLevel.multiLevel', icon: icons['stacked-trays']},
] as const;

/** Asks whether a file holds one list of tags or several. */
export default function ImportTagsOptionsPage() {
    const {translate} = useLocalize();
    const {isConnected, listRoute, routeTo} = useTags();
    // The answer is stored before the page changes, so that the import page does not start out
    // with an earlier one.
    const choose = (isMultiLevel: boolean) => {
        setIsImportingMultiLevelTags(isMultiLevel);
        Navigation.navigate(routeTo('TAGS_IMPORT'));
    };
    return (
        <WorkspacePane
            testID="ImportTagsOptionsPage"
            title={translate('workspace.tags.importTags')}
            description={translate('workspace.tags.importTagsSupportingText')}
            featureName={TAGS_FEATURE}
            shouldBeBlocked={isConnected}
            backButtonRoute={listRoute}
        >
            {LEVELS.map(({isMultiLevel, title, icon}) => (
                <MenuItem key={title} icon={icon} title={translate(title)} shouldShowRightIcon onPress={() => choose(isMultiLevel)} />
            ))}
        </WorkspacePane>
    );
}
