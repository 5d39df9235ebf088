/*
 * Combines the ways offered by `useReportExport` with the method stored for the report's workspace
 * into a split button. Choosing an option just stores it, while pressing the button runs the way
 * currently chosen.
 */
import {ButtonWithDropdownMenu} from '@src/components/controls/ButtonWithDropdownMenu';
import LODEXKEYS from '@src/constants/LODEXKEYS';
import {useLodex} from '@src/hooks/useLodex';
import {usePolicy} from '@src/hooks/workspaces/usePolicy';
import {storeLastExportMethod} from '@src/libs/actions/expenses/exportReport';
import type {StyleProp} from '@src/styles';
import type {Report} from '@src/types/lodex/reports/Report';
import {useReportExport} from './useReportExport';

/** Exports a report, or marks it as entered by hand, whichever was last chosen in its workspace. */
export function ExportWithDropdownMenu({report, style}: {report: Report; style?: StyleProp}) {
    const {policyID = ''} = report;
    const ways = useReportExport(report, usePolicy(policyID));
    const [lastMethods] = useLodex(LODEXKEYS.LAST_EXPORT_METHOD);
    // Nothing stored, or a stored method that is no longer offered, falls back to the first way.
    // With an empty list this is undefined, and the component renders nothing.
    const chosen = ways.find(({value}) => value === lastMethods?.[policyID]) ?? ways[0];
    if (!chosen) {
        return null;
    }
    return (
        <ButtonWithDropdownMenu
            success
            isDecisive
            isSplitButton
            style={style}
            options={ways.map(({value, icon, text}) => ({value, icon, text}))}
            selectedValue={chosen.value}
            onOptionSelected={({value}) => storeLastExportMethod(policyID, value)}
            onPress={chosen.run}
        />
    );
}
