/*
 * Offers the options of a report field as a searchable list and hands the picked text to
 * `onSubmit`. The sections are built from the present value, the offered options, the recently
 * used values and the search text; recent values are filtered first, because they are stored by
 * field key alone and may stem from another workspace.
 */
import {useState} from 'react';
import {ChoiceListItem} from '@src/components/lists/SelectionList';
import {SelectionListWithSections} from '@src/components/lists/SelectionListWithSections';
import LODEXKEYS from '@src/constants/LODEXKEYS';
import {useLocalize} from '@src/hooks/useLocalize';
import {useRule} from '@src/hooks/useRule';
import {useLodex} from '@src/hooks/useLodex';
import {getReportFieldSections} from '@src/libs/reports/getReportFieldSections';
import {getHeaderMessageForNonUserList} from '@src/libs/reports/OptionListUtils';

interface EditReportFieldDropdownPageProps {
    policyID?: string;
    fieldKey: string;
    fieldValue: string;
    fieldOptions: readonly string[];
    onSubmit: (value: string) => void;
}

/** A field whose value is chosen. Choosing the present one again clears it. */
export function EditReportFieldDropdownPage({policyID, fieldKey, fieldValue, fieldOptions, onSubmit}: EditReportFieldDropdownPageProps) {
    const {translate, localeCompare} = useLocalize();
    const consult = useRule();
    const [used] = useLodex(LODEXKEYS.RECENTLY_USED_REPORT_FIELDS);
    const [policies] = useLodex(LODEXKEYS.DARUZUZION.POLICY);
    const [searchText, setSearchText] = useState('');
    // What has been disabled here, or was chosen from the list that another workspace has under the same name, is no choice
    const closed = Object.values(policies ?? {}).flatMap((policy) => {
        // The defaults let a workspace without this field contribute nothing.
        const {values = [], disabledOptions} = policy?.fieldList?.[fieldKey] ?? {};
        // `disabledOptions` runs parallel to `values`. With values A, B, C and flags false, true,
        // false, only B is closed in this workspace; from another workspace all three would be.
        return policy?.id === policyID ? values.filter((_value, index) => disabledOptions?.[index]) : values;
    });
    // Being offered here outweighs being closed: a value that another workspace also lists stays
    // if `fieldOptions` has it. A value found in no list at all stays too.
    const recent = used?.[fieldKey]?.filter((value) => fieldOptions.includes(value) || !closed.includes(value)) ?? [];
    const sections = consult(() => getReportFieldSections({current: fieldValue, offered: fieldOptions, recent, searchText}, localeCompare));
    // The header message and the row focused at the start depend on this first section alone.
    const firstRows = sections[0]?.data ?? [];
    return (
        <SelectionListWithSections
            sections={sections}
            ListItem={ChoiceListItem}
            textInputLabel={translate('common.search')}
            textInputValue={searchText}
            onChangeText={setSearchText}
            headerMessage={consult(() => getHeaderMessageForNonUserList(firstRows.length > 0, searchText))}
            initiallyFocusedOptionKey={firstRows.find(({isSelected}) => isSelected)?.keyForList}
            isRowMultilineSupported
            shouldSingleExecuteRowSelect
            onSelectRow={({text}) => onSubmit(text === fieldValue ? '' : text)}
        />
    );
}
