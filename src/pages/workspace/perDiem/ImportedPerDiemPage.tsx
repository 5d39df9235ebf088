/*
 * Maps the columns of an imported sheet to destination, subrate, amount and currency, and sends
 * the rows on as per-diem rates. The column roles tell the pane which columns are required and how
 * a cell is checked, and send then converts the rows. Check and conversion both find the currency
 * through getCurrency, so an amount is judged by the same rule that later reads it.
 */
import CONST from '@src/constants/CONST';
import ROUTES from '@src/constants/ROUTES';
import {useLocalize} from '@src/hooks/useLocalize';
import {useWorkspace} from '@src/hooks/workspaces/useWorkspace';
import {importPerDiemRates} from '@src/libs/actions/workspaces';
import {isValidCurrencyCode} from '@src/libs/formats/CurrencyUtils';
import {parseSheetAmount} from '@src/libs/workspaces/SpreadsheetUtils';
import type {SheetRow} from '@src/libs/workspaces/SpreadsheetUtils';
import {ImportedColumnsPane} from '../spreadsheets/ImportedColumnsPane';
import {PER_DIEM_FEATURE} from './usePerDiem';

const {DESTINATION, SUBRATE, AMOUNT, CURRENCY} = CONST.CSV_IMPORT_COLUMNS;

/** Turns the columns of a sheet into per-diem rates. Without a currency they are in the workspace's own. */
export default function ImportedPerDiemPage() {
    const {translate} = useLocalize();
    const {policyID, policy} = useWorkspace();
    // A cell "eur" gives "EUR". An empty or absent cell gives the workspace's currency, or USD
    // when that isn't known.
    const getCurrency = ({currency}: SheetRow) => currency?.toUpperCase() || (policy?.outputCurrency ?? CONST.CURRENCY.USD);
    const send = (rows: SheetRow[]) => {
        // A row may lack any of its cells, and missing text becomes an empty string. The amount is
        // 0 only if it was written so or if the parser returns undefined, which is the result that
        // isValid below refuses.
        const rates = rows.map((row) => ({
            destination: row.destination ?? '',
            subRate: row.subRate ?? '',
            amount: parseSheetAmount(row.amount ?? '', getCurrency(row)) ?? 0,
            currency: getCurrency(row),
        }));
        importPerDiemRates(policyID, rates);
        // Returned at once, without looking at what the import call gives back.
        return true;
    };
    return (
        <ImportedColumnsPane
            testID="ImportedPerDiemPage"
            title={translate('workspace.perDiem.importPerDiemRates')}
            featureName={PER_DIEM_FEATURE}
            backButtonRoute={ROUTES.WORKSPACE_PER_DIEM_IMPORT.getRoute(policyID)}
            listRoute={ROUTES.WORKSPACE_PER_DIEM.getRoute(policyID)}
            learnMoreLink={CONST.DEEP_DIVE_PER_DIEM}
            columnRoles={[
                {value: DESTINATION, text: translate('common.destination'), isRequired: true},
                {value: SUBRATE, text: translate('common.subrate'), isRequired: true},
                {
                    value: AMOUNT,
                    text: translate('workspace.perDiem.amount'),
                    isRequired: true,
                    isValid: (cell, row) => parseSheetAmount(cell, getCurrency(row)) !== undefined,
                },
                {value: CURRENCY, text: translate('common.currency'), isValid: (cell) => isValidCurrencyCode(cell.toUpperCase())},
            ]}
            onImport={send}
        />
    );
}
