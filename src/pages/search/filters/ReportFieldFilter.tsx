/*
 * Lists the report fields and, once one is pressed, shows the editor for its type in place of the
 * list. Which of the two is drawn depends on openKey alone, so opening and closing a field
 * involves no navigation. Each field is written to the advanced filter form as soon as it is
 * saved, and the list then describes the new value from the context.
 */
import {useState} from 'react';
import {ScrollView} from '@src/components/controls/ScrollView';
import {Text} from '@src/components/controls/Text';
import {SettingRow} from '@src/components/lists/SettingRow';
import CONST from '@src/constants/CONST';
import {useThemeStyles} from '@src/hooks/theme/useThemeStyles';
import {setAdvancedFilterValues} from '@src/libs/actions/search';
import {describeReportField, getFields, getFormDates, getReportFields, getValues, isReportFieldKey} from '@src/libs/search/filters';
import type {FilterChanges} from '@src/libs/search/filters';
import type {PolicyReportField} from '@src/types/lodex/workspaces/PolicyReportField';
import {useRule} from '@src/hooks/useRule';
import {ChoiceFilterBase, DatePresetFilterBase, TextFilterBase} from './bases';
import {FilterView} from './FilterView';
import type {FilterBaseProps} from './FilterView';

const {DATE, LIST} = CONST.REPORT_FIELD_TYPES;

/**
 * Turns names into changes that empty them: ['a', 'b'] becomes {a: null, b: null}.
 */
const cleared = (names: string[]): FilterChanges => Object.fromEntries(names.map((name) => [name, null]));

/**
 * Chooses the editor by the field's type: dates get the date presets, lists a choice of at most
 * one value, and anything else a text box.
 */
function FieldView({field: {type, values}, context, ...rest}: FilterBaseProps & {field: PolicyReportField}) {
    // Dates leave before the form is altered below, since their editor reads the date fields of
    // the form itself.
    if (type === DATE) {
        return <DatePresetFilterBase {...rest} context={context} />;
    }
    const {form} = context;
    // A text that reads like a day came from the query as a date
    const value = getValues(form, rest.filterKey)[0] ?? getFormDates(form, rest.filterKey).On;
    // Puts the value under the field's own key in a copy of the form, where the text and choice
    // editors look for it. The stored form is not touched.
    const base = {...rest, context: {...context, form: {...form, [rest.filterKey]: value}}};
    if (type !== LIST) {
        return <TextFilterBase {...base} limit={CONST.MAX_COMMENT_LENGTH} />;
    }
    const getOptions = () => (values ?? []).map((value) => ({value, text: value}));
    return (
        <ChoiceFilterBase
            {...base}
            filter={{key: base.filterKey, title: 'workspace.common.reportField', base: 'oneOrNone', isSearchable: true, getOptions}}
        />
    );
}

/** The report fields of all workspaces. One that is pressed opens in the list's place. */
export function ReportFieldFilter({title, context, onBack}: FilterBaseProps) {
    const styles = useThemeStyles();
    // The key of the field being edited. The list is shown whenever fields has no entry for it, so
    // a field that disappears while open also leads back to the list.
    const [openKey, setOpenKey] = useState('');
    const fields = getReportFields(context);
    const field = fields.get(openKey);
    const consult = useRule();
    if (field) {
        const close = () => setOpenKey('');
        // Every name that belongs to the field is emptied first, and the changes are spread over
        // that. Without this, a value kept under a name that the changes do not mention would stay
        // in the form beside the new one. Closing returns to the list, not to the page before.
        const save = (changes: FilterChanges) => {
            setAdvancedFilterValues({...cleared(getFields(openKey).map(({name}) => name)), ...changes});
            close();
        };
        return <FieldView {...{field, context}} filterKey={openKey} title={field.name} onBack={close} onSave={save} />;
    }
    // Nothing is pending at this level: reset writes to the form at once, for all report fields,
    // and the save button therefore just goes back.
    return (
        <FilterView
            {...{title, onBack}}
            resetChanges={() => setAdvancedFilterValues(cleared(Object.keys(context.form).filter(isReportFieldKey)))}
            applyChanges={onBack}
        >
            <ScrollView>
                {fields.size === 0 && (
                    <Text style={[styles.textLabelSupporting, styles.ph5]}>{context.translate('search.filters.noOptions')}</Text>
                )}
                {[...fields].map(([key, {name}]) => (
                    <SettingRow
                        key={key}
                        label={name}
                        value={consult(() => describeReportField(key, context))}
                        onPress={() => setOpenKey(key)}
                    />
                ))}
            </ScrollView>
        </FilterView>
    );
}
