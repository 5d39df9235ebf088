/*
 * Asks how a sheet with several tag levels is laid out before its columns are read. The answers
 * are not kept in this component: each switch shows a field of the imported sheet in the store and
 * hands its new value to an action. The button then leads to the next page with the policyID
 * alone, so the answers travel through the store and not through the address.
 */
import {Button} from '@src/components/controls/Button';
import {SwitchRow} from '@src/components/lists/SwitchRow';
import {FixedFooter} from '@src/components/screen/FixedFooter';
import {WorkspacePane} from '@src/components/workspaces/WorkspacePane';
import ROUTES from '@src/constants/ROUTES';
import {useLocalize} from '@src/hooks/useLocalize';
import {useLodex} from '@src/hooks/useLodex';
import {setContainsHeader, setIsGLAdjacent, setIsImportingIndependentTags} from '@src/libs/actions/workspaces';
import Navigation from '@src/libs/Navigation/Navigation';
import {WINDOW_KEYS} from '@src/libs/store/windowKeys';
import {useCloseImportPage} from '@src/pages/workspace/spreadsheets/useCloseImportPage';
import {TAGS_FEATURE, useTags} from './useTags';

const TEXTS = 'workspace.tags.importMultiLevelTags';

/** Asks how a file of several levels of tags is laid out. */
export default function ImportMultiLevelTagsSettingsPage() {
    const {translate} = useLocalize();
    const {policyID, isConnected, routeTo} = useTags();
    const [sheet = {}, {status}] = useLodex(WINDOW_KEYS.IMPORTED_SPREADSHEET);
    useCloseImportPage();
    // These defaults apply while the sheet has no answer of its own; a stored false is kept, as a
    // default replaces just undefined. They are used for display here, and going on without
    // touching a switch calls no setter.
    const {containsHeader = true, isImportingIndependentMultiLevelTags = true, isGLAdjacent = false} = sheet;
    const goOn = () => Navigation.navigate(ROUTES.WORKSPACE_TAGS_IMPORTED_MULTI_LEVEL.getRoute(policyID));
    // The page is blocked once the sheet has loaded without data, as when the address is opened
    // with no file chosen. While it is still loading, missing data does not block.
    return (
        <WorkspacePane
            testID="ImportMultiLevelTagsSettingsPage"
            title={translate('workspace.tags.importTags')}
            description={translate('workspace.tags.configureMultiLevelTags')}
            featureName={TAGS_FEATURE}
            shouldBeBlocked={isConnected || (status === 'loaded' && !sheet.data)}
            backButtonRoute={routeTo('TAGS_IMPORT')}
            shouldUseScrollView
            footer={
                <FixedFooter>
                    <Button success large pressOnEnter text={translate('common.next')} onPress={goOn} />
                </FixedFooter>
            }
        >
            <SwitchRow label={translate(`${TEXTS}.firstRowTitle`)} isOn={containsHeader} onToggle={setContainsHeader} />
            <SwitchRow
                label={translate(`${TEXTS}.independentTags`)}
                isOn={isImportingIndependentMultiLevelTags}
                onToggle={setIsImportingIndependentTags}
            />
            <SwitchRow label={translate(`${TEXTS}.glAdjacentColumn`)} isOn={isGLAdjacent} onToggle={setIsGLAdjacent} />
        </WorkspacePane>
    );
}
