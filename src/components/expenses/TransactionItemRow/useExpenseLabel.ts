/*
 * Puts what an expense row shows into words, split into a short name and the rest. useExpenseLabel
 * gathers the parts from the item, useShownDay and useExpenseProblem in a fixed order, and
 * toRowLabel drops the empty ones and divides what is left. The order of the parts is therefore
 * what decides which of them make up the name.
 */
import {useLocalize} from '@src/hooks/useLocalize';
import {useRule} from '@src/hooks/useRule';
import {getShownAmount} from '@src/libs/expenses/getTransactionValue';
import {
    getAmountPlaceholder,
    getCreated,
    getCurrency,
    getDescription,
    getMerchantToShow,
    getTagForDisplay,
    isCategoryMissing,
} from '@src/libs/expenses/TransactionUtils';
import {convertToDisplayString} from '@src/libs/formats/CurrencyUtils';
import {DateUtils} from '@src/libs/formats/DateUtils';
import {getReport, readWithNames} from '@src/libs/reports/ReportUtils';
import {getPersonName} from '@src/libs/search/SearchUIUtils';
import {Parser} from '@src/libs/text/Parser';
import {StringUtils} from '@src/libs/text/StringUtils';
import type {ExpenseItem} from './types';
import {useExpenseProblem} from './useExpenseProblem';
import {useShownDay} from './useShownDay';

/** A row's name, which its checkbox bears too, and what else the row says. */
export interface RowLabel {
    text: string;
    alternateText: string;
}

/** By its first two parts a row is told from the next. */
export function toRowLabel(parts: ReadonlyArray<string | false | undefined>): RowLabel {
    // Empty parts go before the split, so the name takes the first two that are left: 'Shop', '',
    // 'Mar 4', 'Ann' gives 'Shop, Mar 4' and then 'Ann'.
    const said = parts.filter(Boolean);
    return {text: said.slice(0, 2).join(', '), alternateText: said.slice(2).join(', ')};
}

/** Says what the row of an expense shows, and first what it was for. */
export function useExpenseLabel(item: ExpenseItem | undefined, {shouldShowErrors = true} = {}): RowLabel {
    const {translate} = useLocalize();
    const consult = useRule();
    const formatDay = useShownDay();
    // A hook can't be skipped, so undefined is passed instead when errors are unwanted, which
    // yields an empty problem.
    const problem = useExpenseProblem(shouldShowErrors ? item : undefined);
    if (!item) {
        return toRowLabel([]);
    }
    const day = formatDay(DateUtils.extractDate(getCreated(item)));
    return consult(() => {
        // The default for formattedTotal reads report, so report has to be unpacked before it.
        const {report = getReport(item.reportID), formattedTotal = getShownAmount(item, report), from, to, category = ''} = item;
        const merchant = getMerchantToShow(item);
        const placeholder = getAmountPlaceholder(item);
        const description = StringUtils.lineBreaksToSpaces(readWithNames(getDescription(item)));
        // Without a merchant the description moves up to first place, and the later merchant &&
        // description is then empty, so it isn't said twice.
        return toRowLabel([
            merchant || description || translate('iou.expense'),
            placeholder ? translate(placeholder) : convertToDisplayString(formattedTotal, getCurrency(item)),
            day,
            from && getPersonName(from),
            to && getPersonName(to),
            !isCategoryMissing(category) && Parser.htmlToText(category),
            getTagForDisplay(item),
            merchant && description,
            Parser.htmlToText(problem),
        ]);
    });
}
