/*
 * Holds the editors that the filter pages are made of: text, choice, date, amount and currency.
 * Apart from the text editor, which leaves its value to the form provider, each copies its part of
 * the form into local state, changes it there and turns it into form changes when saved. Reset
 * therefore empties the pending choice and leaves the form alone until the save button is pressed.
 */
import {useState} from 'react';
import {ScrollView} from '@src/components/controls/ScrollView';
import {TextInput} from '@src/components/controls/TextInput';
import {View} from '@src/components/controls/View';
import {AmountForm} from '@src/components/forms/AmountForm';
import {CurrencySelectionList} from '@src/components/forms/CurrencySelectionList';
import {FormProvider, InputWrapper} from '@src/components/forms/Form';
import {HeaderWithBackButton} from '@src/components/screen/HeaderWithBackButton';
import {DateChooser, useDateChoice} from '@src/components/search/filters/DateChooser';
import {OptionList} from '@src/components/search/filters/OptionList';
import CONST from '@src/constants/CONST';
import LODEXKEYS from '@src/constants/LODEXKEYS';
import {useThemeStyles} from '@src/hooks/theme/useThemeStyles';
import {convertToBackendAmount} from '@src/libs/formats/CurrencyUtils';
import {
    AMOUNT_MODIFIERS,
    DATE_MODIFIER_LABELS,
    getChosenValues,
    getDatePresets,
    getFeedOptions,
    getFieldName,
    getFormDates,
    getOfferedOptions,
    getValues,
    pressOption,
    toChoiceChanges,
    toDateChanges,
} from '@src/libs/search/filters';
import type {AmountModifier, ChoiceFilter} from '@src/libs/search/filters';
import {getFilterDisplayValue} from '@src/libs/search/SearchQueryUtils';
import {useRule} from '@src/hooks/useRule';
import {FilterView} from './FilterView';
import type {FilterBaseProps} from './FilterView';

const FORM = LODEXKEYS.FORMS.SEARCH_ADVANCED_FILTERS_FORM;

/** The limit counts bytes. */
export function TextFilterBase({filterKey, title, context: {form, translate}, limit, onBack, onSave}: FilterBaseProps & {limit: number}) {
    const styles = useThemeStyles();
    // Measures the trimmed text in UTF-8, where "café" has 4 characters but 5 bytes. A text of
    // exactly the limit passes, and a missing value counts as length 0. An empty object means that
    // there is no error.
    const validate = (values: Record<string, string>) => {
        const {length} = new TextEncoder().encode(values[filterKey]?.trim());
        return length > limit ? {[filterKey]: translate('common.error.characterLimitExceedCounter', {length, limit})} : {};
    };
    // Does not use FilterView, because the form provider brings its own submit button and has to
    // run validate before onSave. The input is registered under filterKey, so the submitted values
    // already have the shape of form changes.
    return (
        <>
            <HeaderWithBackButton title={title} onBackButtonPress={onBack} />
            <FormProvider
                formID={FORM}
                style={styles.ph5}
                submitButtonText={translate('common.save')}
                enabledWhenOffline
                shouldHideFixErrorsAlert
                allowHTML
                validate={validate}
                onSubmit={onSave}
            >
                <InputWrapper
                    formID={FORM}
                    InputComponent={TextInput}
                    inputID={filterKey}
                    autoFocus
                    label={title}
                    accessibilityLabel={title}
                    defaultValue={getValues(form, filterKey)[0] ?? ''}
                />
            </FormProvider>
        </>
    );
}

/** One or several of a list of options. */
export function ChoiceFilterBase({filter, title, context, onBack, onSave}: FilterBaseProps & {filter: ChoiceFilter}) {
    const consult = useRule();
    // Read from the form once, on mount. Later changes to the context update the options below but
    // not what the user has chosen.
    const [chosen, setChosen] = useState(() => consult(() => getChosenValues(filter, context)));
    const items = consult(() => getOfferedOptions(filter, context));
    // Searching and moving the chosen options to the top go together: both help in a long list,
    // while in a short one rows that jump about would only confuse.
    const isLong = !!filter.isSearchable && items.length >= CONST.STANDARD_LIST_ITEM_LIMIT;
    // Reset returns to the filter's fallback where it has one, so a filter that needs a value is
    // not left without any.
    return (
        <FilterView
            {...{title, onBack}}
            resetChanges={() => setChosen(filter.fallback ? [filter.fallback] : [])}
            applyChanges={() => onSave(toChoiceChanges(filter, chosen, context))}
        >
            <OptionList
                {...{items, chosen}}
                isMultiple={filter.base === 'many'}
                isSearchable={isLong}
                shouldLiftChosen={isLong}
                onPress={(value) => setChosen(pressOption(filter.base, chosen, value))}
            />
        </FilterView>
    );
}

/**
 * Has two levels behind one frame: the list of presets, and the picking of a day for one modifier.
 */
export function DatePresetFilterBase({filterKey, title, context, onBack, onSave}: FilterBaseProps) {
    const choice = useDateChoice(getFormDates(context.form, filterKey));
    // While a modifier is open, back, reset and save act on its day alone and lead to the presets,
    // not out of the page. The form is written from the outer level only, so a day that was kept
    // there still has to be saved with the rest.
    const view = choice.modifier
        ? {
              subtitle: context.translate(DATE_MODIFIER_LABELS[choice.modifier]),
              onBack: choice.close,
              resetChanges: choice.clearDay,
              applyChanges: choice.keepDay,
          }
        : {onBack, resetChanges: () => choice.setValues({}), applyChanges: () => onSave(toDateChanges(filterKey, choice.values))};
    // The presets depend on whether there are any feed options, so this is worked out on each
    // render rather than kept in state.
    const consult = useRule();
    return (
        <FilterView title={title} {...view}>
            <ScrollView>
                <DateChooser choice={choice} presets={getDatePresets(filterKey, consult(() => getFeedOptions(context)).length > 0)} />
            </ScrollView>
        </FilterView>
    );
}

/**
 * The check for an empty text is needed because Number('') is 0, which would turn an empty bound
 * into a bound of zero. A text such as "abc" gives NaN and is refused too.
 */
const isNumber = (text: string | undefined) => !!text && Number.isFinite(Number(text));

/** Bounds for an amount in whichever currency. The form holds them in hundredths, as the query does. */
export function AmountFilterBase({filterKey, title, context, onBack, onSave}: FilterBaseProps) {
    const styles = useThemeStyles();
    const {form, translate} = context;
    const consult = useRule();
    // Holds what is typed, as text, so that half-finished input is not reformatted. Each modifier
    // has a form field of its own, and one without a value starts empty.
    const [texts, setTexts] = useState<Partial<Record<AmountModifier, string>>>(() =>
        Object.fromEntries(
            consult(() =>
                AMOUNT_MODIFIERS.map((modifier) => [
                    modifier,
                    getFilterDisplayValue(filterKey, getValues(form, getFieldName(filterKey, modifier))[0] ?? '', context),
                ]),
            ),
        ),
    );
    const [hasError, setHasError] = useState(false);
    // Every edit, and reset as well, goes through here, so an error about the range never outlives
    // the texts it was about.
    const change = (changed: typeof texts) => {
        setTexts(changed);
        setHasError(false);
    };
    // The bounds are compared only when both are numbers, so a single bound is accepted. Both are
    // exclusive: 10 and 10 is refused as an empty range, while 10 and 20 is saved. On an error
    // nothing is written and the page stays open.
    const save = () => {
        if (isNumber(texts.GreaterThan) && isNumber(texts.LessThan) && Number(texts.GreaterThan) >= Number(texts.LessThan)) {
            setHasError(true);
            return;
        }
        // Turns "12.5" into "1250". Empty or unreadable text becomes null, and since all the
        // modifiers are written on each save, a bound the user has deleted is also removed from
        // the form.
        const toField = (text: string | undefined) => (isNumber(text) ? String(convertToBackendAmount(Number(text))) : null);
        onSave(Object.fromEntries(AMOUNT_MODIFIERS.map((modifier) => [getFieldName(filterKey, modifier), toField(texts[modifier])])));
    };
    // The message about the range appears under the upper bound alone, though it concerns both.
    return (
        <FilterView {...{title, onBack}} resetChanges={() => change({})} applyChanges={save}>
            <ScrollView>
                <View style={[styles.ph5, styles.pv1, styles.gap4]}>
                    {AMOUNT_MODIFIERS.map((modifier, place) => (
                        <AmountForm
                            key={modifier}
                            label={translate(`search.filters.amount.${modifier}`)}
                            value={texts[modifier] ?? ''}
                            errorText={hasError && modifier === 'LessThan' ? translate('search.filters.amount.emptyRange') : undefined}
                            autoFocus={place === 0}
                            displayAsTextInput
                            hideCurrencySymbol
                            isCurrencyPressable={false}
                            onInputChange={(text) => change({...texts, [modifier]: text})}
                        />
                    ))}
                </View>
            </ScrollView>
        </FilterView>
    );
}

/**
 * One editor for filters that take several currencies and for those that take one. With ['EUR']
 * chosen it saves ['EUR'] for the first kind and 'EUR' for the second; with nothing chosen it
 * saves an empty list or null.
 */
export function CurrencyFilterBase({filterKey, title, context, isMultiple, onBack, onSave}: FilterBaseProps & {isMultiple: boolean}) {
    // Always a list, even for a single currency, so that pressOption can treat both kinds alike.
    const [chosen, setChosen] = useState(() => getValues(context.form, filterKey));
    return (
        <FilterView
            {...{title, onBack}}
            resetChanges={() => setChosen([])}
            applyChanges={() => onSave({[filterKey]: isMultiple ? chosen : (chosen[0] ?? null)})}
        >
            <CurrencySelectionList
                searchInputLabel={context.translate('common.search')}
                canSelectMultiple={isMultiple}
                selectedCurrencies={chosen}
                onSelect={({currencyCode}) => setChosen(pressOption(isMultiple ? 'many' : 'oneOrNone', chosen, currencyCode))}
            />
        </FilterView>
    );
}
