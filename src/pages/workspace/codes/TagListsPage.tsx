/*
 * Lists the tag lists of a workspace, each as a row with its name, its number of tags and a mark
 * if it is required. Pressing a row opens that list, which the route finds by its order weight.
 * Pending changes and errors are shown around the row they belong to.
 */
import {MenuItem} from '@src/components/lists/MenuItem';
import {OfflineWithFeedback} from '@src/components/feedback/OfflineWithFeedback';
import {ScrollView} from '@src/components/controls/ScrollView';
import {Text} from '@src/components/controls/Text';
import ROUTES from '@src/constants/ROUTES';
import {useLocalize} from '@src/hooks/useLocalize';
import {useThemeStyles} from '@src/hooks/theme/useThemeStyles';
import Navigation from '@src/libs/Navigation/Navigation';
import {getCleanedTagName} from '@src/libs/workspaces/PolicyUtils';
import {WorkspacePage} from '@src/components/workspaces/WorkspacePage';
import {tagTexts} from './texts';
import {TAGS_FEATURE, useTags} from './useTags';


/** The levels in which a workspace tags its expenses. */
export function TagListsPage() {
    const styles = useThemeStyles();
    const {translate} = useLocalize();
    // The rows keep the order in which useTags gives the lists; nothing is sorted here.
    const {policyID, lists} = useTags();
    // The stored name is the React key and has to differ between the lists, while the title shows
    // the cleaned form. The count covers disabled tags too: a list of three tags with one disabled
    // still counts 3. The order weight goes into the route rather than the position in the array,
    // so the link does not depend on the order of the rows.
    return (
        <WorkspacePage
            testID="WorkspaceTagListsPage"
            title={translate(tagTexts.title)}
            featureName={TAGS_FEATURE}
        >
            <ScrollView style={styles.flex1} addBottomSafeAreaPadding>
                <Text style={[styles.textSupporting, styles.ph5, styles.pv3]}>{translate(tagTexts.subtitle)}</Text>
                {lists.map(({name, orderWeight, required, tags, pendingAction, errors}) => (
                    <OfflineWithFeedback key={name} pendingAction={pendingAction} errors={errors} errorRowStyles={styles.ph5}>
                        <MenuItem
                            title={getCleanedTagName(name)}
                            description={translate('workspace.tags.tagCount', {count: Object.keys(tags).length})}
                            rightLabel={required ? translate('common.required') : undefined}
                            shouldShowRightIcon
                            onPress={() => Navigation.navigate(ROUTES.WORKSPACE_TAG_LIST_VIEW.getRoute(policyID, orderWeight))}
                        />
                    </OfflineWithFeedback>
                ))}
            </ScrollView>
        </WorkspacePage>
    );
}
