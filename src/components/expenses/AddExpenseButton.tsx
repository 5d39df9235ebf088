import {icons} from '@src/assets/icons';
import {ButtonWithDropdownMenu} from '@src/components/controls/ButtonWithDropdownMenu';
import {useLocalize} from '@src/hooks/useLocalize';
import {useRule} from '@src/hooks/useRule';
import {getAddExpenseDropdownOptions} from '@src/libs/actions/expenses/draft';
import type {StyleProp} from '@src/styles';

interface AddExpenseButtonProps {
    reportID: string;
    /** The report to show once the expense is made. */
    backToReport: string | undefined;
    style?: StyleProp;
}

/** Offers the ways in which an expense comes to a report. */
export function AddExpenseButton({reportID, backToReport, style}: AddExpenseButtonProps) {
    const {translate} = useLocalize();
    const consult = useRule();
    return (
        <ButtonWithDropdownMenu
            success
            style={style}
            customText={translate('iou.addExpense')}
            options={consult(() => getAddExpenseDropdownOptions(reportID, {backToReport})).map((way) => ({...way, icon: icons[way.icon]}))}
        />
    );
}
