/*
 * Lists a workspace's tax rates, sorted by name in the user's locale, and submits the code of the
 * chosen one. The rows are prepared once per render, and `SearchableChoices` asks for the matching
 * ones through `getSections`.
 */
import {SearchableChoices} from '@src/components/lists/SearchableChoices';
import {useLocalize} from '@src/hooks/useLocalize';
import {useRule} from '@src/hooks/useRule';
import {transformedTaxRates} from '@src/libs/expenses/TransactionUtils';
import {tokenizedSearch} from '@src/libs/text/tokenizedSearch';
import type {Policy} from '@src/types/lodex/workspaces/Policy';
import type {Transaction} from '@src/types/lodex/expenses/Transaction';

interface WorkspaceTaxRateListProps {
    policy: Policy | undefined;
    /** Its currency decides which rate is marked as the default. */
    transaction?: Transaction;
    selectedTaxCode?: string;
    onSubmit: (taxCode: string) => void;
}

/** The tax rates that members of a workspace may choose. */
export function WorkspaceTaxRateList({policy, transaction, selectedTaxCode, onSubmit}: WorkspaceTaxRateListProps) {
    const {localeCompare} = useLocalize();
    const consult = useRule();
    // A rate that is disabled or being deleted is left out, unless it is the selected one: then it
    // stays in the list as disabled, so the present choice can still be seen.
    const rows = Object.values(consult(() => transformedTaxRates(policy, transaction)))
        .map(({code, modifiedName, isDisabled, pendingAction}) => ({
            keyForList: code,
            text: modifiedName,
            isSelected: code === selectedTaxCode,
            isDisabled: !!isDisabled || pendingAction === 'delete',
        }))
        .filter(({isSelected, isDisabled}) => isSelected || !isDisabled)
        .toSorted((one, other) => localeCompare(one.text, other.text));
    // `count` is the number of rows before searching, so it doesn't change with the typed text.
    return (
        <SearchableChoices
            getSections={(searchText) => [{data: tokenizedSearch(rows, searchText, ({text}) => [text])}]}
            count={rows.length}
            selectedKey={selectedTaxCode}
            onSelect={({keyForList}) => onSubmit(keyForList)}
        />
    );
}
