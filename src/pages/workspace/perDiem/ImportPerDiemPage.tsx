/*
 * Takes a spreadsheet of per-diem rates for the current workspace. Going on leads to the page that
 * maps its columns, going back to the list of rates.
 */
import ROUTES from '@src/constants/ROUTES';
import {useWorkspace} from '@src/hooks/workspaces/useWorkspace';
import {ImportSpreadsheet} from '../spreadsheets/ImportSpreadsheet';

/** Takes a file of per-diem rates. */
export default function ImportPerDiemPage() {
    const {policyID} = useWorkspace();
    return (
        <ImportSpreadsheet
            backTo={ROUTES.WORKSPACE_PER_DIEM.getRoute(policyID)}
            goTo={ROUTES.WORKSPACE_PER_DIEM_IMPORTED.getRoute(policyID)}
        />
    );
}
