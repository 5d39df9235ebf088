import SCREENS from '@src/constants/SCREENS';
import {getPage} from './pages';
import {SplitLayout} from './SplitLayout';

const WorkspacesListPage = getPage(SCREENS.WORKSPACES_LIST);

/** The list of workspaces, on a sheet of its own beside the tab bar. */
export function WorkspacesListView() {
    return (
        <SplitLayout>
            <WorkspacesListPage />
        </SplitLayout>
    );
}
