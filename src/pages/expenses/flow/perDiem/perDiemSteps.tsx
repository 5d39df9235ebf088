/*
 * Takes a per diem expense through its destination, trip time and subrate, and lets each be
 * changed again later. Each body writes to the draft first, then goes back if it was opened under
 * its edit screen, or else moves on: destination to time, time to subrate, subrate to
 * confirmation. What they share is the draft's custom unit, which holds the rate, the dates and
 * the subrate lines. The lines depend on the destination, so changing that clears them.
 */
import type {Ref} from 'react';
import {icons} from '@src/assets/icons';
import {Text} from '@src/components/controls/Text';
import {TextInput} from '@src/components/controls/TextInput';
import {View} from '@src/components/controls/View';
import {DatePicker} from '@src/components/forms/DatePicker';
import {FormProvider, InputWrapper} from '@src/components/forms/Form';
import {RowWithPane} from '@src/components/forms/RowWithPane';
import {TimeModalPicker} from '@src/components/forms/TimeModalPicker';
import {useConfirmModal} from '@src/components/layers/ConfirmModal';
import {MenuItem} from '@src/components/lists/MenuItem';
import {ChoiceListItem, SelectionList} from '@src/components/lists/SelectionList';
import CONST from '@src/constants/CONST';
import LODEXKEYS from '@src/constants/LODEXKEYS';
import ROUTES from '@src/constants/ROUTES';
import SCREENS from '@src/constants/SCREENS';
import {useThemeStyles} from '@src/hooks/theme/useThemeStyles';
import {useLocalize} from '@src/hooks/useLocalize';
import {useRule} from '@src/hooks/useRule';
import {useLodex} from '@src/hooks/useLodex';
import {
    addSubrate,
    clearSubrates,
    removeSubrate,
    setDestination,
    setMoneyRequestDateAttribute,
    setMoneyRequestParticipantsFromReport,
    updateSubrate,
} from '@src/libs/actions/expenses/draft';
import {getTransactionKey} from '@src/libs/actions/expenses/TransactionDraftActions';
import {describeTripTime, getPerDiemDestination, getQuantityFault} from '@src/libs/expenses/flow';
import {getRateID} from '@src/libs/expenses/TransactionUtils';
import {convertToDisplayString} from '@src/libs/formats/CurrencyUtils';
import {DateUtils} from '@src/libs/formats/DateUtils';
import Navigation from '@src/libs/Navigation/Navigation';
import {getPerDiemCustomUnit} from '@src/libs/workspaces/PolicyUtils';
import type {FormInputs} from '@src/types/lodex/FormInputs';
import {defineStep} from '../defineStep';
import type {Step, StepBodyProps} from '../useStep';
import {DestinationPicker} from './DestinationPicker';

/**
 * The same component serves a step's plain screen and its edit screen, and only the screen name
 * tells it which one it is on. This differs from the EDIT action: these edit screens still write
 * to the draft.
 */
const {STEP_DESTINATION_EDIT, STEP_SUBRATE_EDIT, STEP_TIME_EDIT} = SCREENS.MONEY_REQUEST;
const {MONEY_REQUEST_SUBRATE_FORM, MONEY_REQUEST_TIME_FORM} = LODEXKEYS.FORMS;

/**
 * These four values open each route in this order. The const assertion keeps them a tuple, which
 * TypeScript needs in order to spread them into separate parameters.
 */
const getFlowValues = ({params}: Step) => [params.action, params.iouType, params.transactionID, params.reportID] as const;

function DestinationStep({step, report}: StepBodyProps) {
    const {name, expense, params, policy, goBack} = step;
    const {transactionID} = params;
    const choose = ({keyForList: rateID}: {keyForList: string}) => {
        const {customUnitID} = getPerDiemCustomUnit(policy) ?? {};
        // Both IDs are compared, because the same rate under another unit is still a change.
        // Picking the current destination again skips this block, which would otherwise throw away
        // the subrate lines already entered.
        if (rateID !== getRateID(expense) || customUnitID !== expense.comment?.customUnit?.customUnitID) {
            setDestination(transactionID, customUnitID, rateID);
            // The subrates on offer come from the chosen destination, so lines entered for the
            // former one would no longer match any choice.
            clearSubrates(transactionID);
        }
        // Participants are filled in from the report only when there are none, so people already
        // chosen are not replaced.
        if (!expense.participants?.length) {
            void setMoneyRequestParticipantsFromReport(transactionID, report);
        }
        // Changing the destination from its edit screen returns to where the user came from, even
        // though the subrate lines may just have been cleared.
        if (name === STEP_DESTINATION_EDIT) {
            goBack();
        } else {
            Navigation.navigate(ROUTES.MONEY_REQUEST_STEP_TIME.getRoute(...getFlowValues(step)));
        }
    };
    return <DestinationPicker policyID={policy?.id} selectedDestination={getRateID(expense)} onSubmit={choose} />;
}

function TimeStep({step}: StepBodyProps) {
    const {name, expense, params, goBack} = step;
    const styles = useThemeStyles();
    const {translate} = useLocalize();
    const today = DateUtils.getStartOfToday();
    // Each end falls back to the start of today on its own, so a draft with only one stored date
    // keeps that one.
    const {start = today, end = today} = expense.comment?.customUnit?.attributes?.dates ?? {};
    const isChange = name === STEP_TIME_EDIT;
    // Joins the day and the time of each end into one value. Checking and storing both go through
    // here, so the period stored is the one that was checked.
    const getPeriod = (values: FormInputs[typeof MONEY_REQUEST_TIME_FORM]) =>
        [
            DateUtils.combineDateAndTime(values.startTime, values.startDate),
            DateUtils.combineDateAndTime(values.endTime, values.endDate),
        ] as const;
    return (
        <FormProvider
            formID={MONEY_REQUEST_TIME_FORM}
            style={[styles.flexGrow1, styles.ph5]}
            submitButtonText={translate(isChange ? 'common.save' : 'common.next')}
            enabledWhenOffline
            shouldHideFixErrorsAlert
            validate={(values) => {
                // An end without a value is reported on its date input. The order is compared only
                // once the trip's end exists, and equal ends are refused too: a trip from 09:00 to
                // 09:00 on the same day gets the range error, shown on the end time.
                const [from, to] = getPeriod(values);
                const invalid = translate('common.error.dateInvalid');
                return {
                    startDate: from ? undefined : invalid,
                    endDate: to ? undefined : invalid,
                    endTime: to && to <= from ? translate('iou.error.invalidTimeRange') : undefined,
                };
            }}
            onSubmit={(values) => {
                // The period is written before leaving, since the subrate step reads the dates
                // from the expense to describe the trip.
                setMoneyRequestDateAttribute(params.transactionID, ...getPeriod(values));
                if (isChange) {
                    goBack();
                } else {
                    // The final 0 is the page index, so a new expense goes on to its first subrate
                    // line.
                    Navigation.navigate(ROUTES.MONEY_REQUEST_STEP_SUBRATE.getRoute(...getFlowValues(step), 0));
                }
            }}
        >
            {(['start', 'end'] as const).map((side) => {
                // The side also forms the input IDs: 'start' gives startDate and startTime, the
                // names that getPeriod reads. Renaming a side would break that link.
                const time = side === 'start' ? start : end;
                // The date input is given only the first ten characters, the length of a
                // yyyy-MM-dd day, while the time picker gets the whole value.
                return (
                    <View key={side} style={styles.mb4}>
                        <InputWrapper
                            formID={MONEY_REQUEST_TIME_FORM}
                            inputID={`${side}Date`}
                            InputComponent={DatePicker}
                            label={translate(`iou.${side}Date`)}
                            defaultValue={time.slice(0, 10)}
                        />
                        <View style={[styles.mhn5, styles.mt2]}>
                            <InputWrapper
                                formID={MONEY_REQUEST_TIME_FORM}
                                inputID={`${side}Time`}
                                InputComponent={TimeModalPicker}
                                label={translate(`iou.${side}Time`)}
                                defaultValue={time}
                            />
                        </View>
                    </View>
                );
            })}
        </FormProvider>
    );
}

/**
 * SubrateStep passes only the choices and the currency. The value, error, change handler and ref
 * are left to InputWrapper, which is why they are optional here.
 */
interface SubratePickerProps {
    choices: ReadonlyArray<{id: string; name: string; rate: number}>;
    currency: string;
    value?: string;
    errorText?: string;
    onInputChange?: (id: string) => void;
    ref?: Ref<HTMLDivElement>;
}

function SubratePicker({choices, currency, value, onInputChange, errorText, ref}: SubratePickerProps) {
    const {translate} = useLocalize();
    const consult = useRule();
    // The subrate's ID serves as the row key, and a pick hands that key to the form. Marking the
    // selected row here lets the list and the closed row's title agree on one source.
    const rows = consult(() =>
        choices.map(({id, name, rate}) => ({
            keyForList: id,
            text: name,
            alternateText: convertToDisplayString(rate, currency),
            isSelected: id === value,
        })),
    );
    // When no choice matches the value, as when nothing has been picked yet, the title is
    // undefined and the row shows just its description.
    return (
        <RowWithPane
            ref={ref}
            errorText={errorText}
            description={translate('common.subrate')}
            title={rows.find(({isSelected}) => isSelected)?.text}
        >
            {(close) => (
                <SelectionList
                    data={rows}
                    ListItem={ChoiceListItem}
                    initiallyFocusedItemKey={value}
                    onSelectRow={({keyForList}) => {
                        // The pick is reported before the pane closes, and choosing the row that
                        // is already selected closes it as well.
                        onInputChange?.(keyForList);
                        close();
                    }}
                />
            )}
        </RowWithPane>
    );
}

function SubrateStep({step}: StepBodyProps) {
    const {name, expense, params, policy, goBack} = step;
    const {action, iouType, transactionID, pageIndex = ''} = params;
    const styles = useThemeStyles();
    const {translate} = useLocalize();
    const {ask} = useConfirmModal();
    // Lines are written with the whole draft, so that must be the stored one, without what is only worked out.
    const [draft] = useLodex(getTransactionKey(transactionID, true));
    // Without a matching destination there are no choices, and validation then fails for any
    // subrate, so the form cannot be submitted.
    const choices = getPerDiemDestination(policy, expense)?.subRates ?? [];
    const {subRates: lines = [], attributes} = expense.comment?.customUnit ?? {};
    // The index comes from the route as text. A missing one is the empty string, which Number
    // turns into 0, the first line. An index past the end, such as 2 when there are two lines,
    // gives undefined, and submitting then adds a line.
    const line = lines[Number(pageIndex)];
    const isChange = name === STEP_SUBRATE_EDIT;
    // Validation and submit both look the subrate up here, so they judge an ID by the same list.
    const findChoice = (subrateID: string) => choices.find(({id}) => id === subrateID);

    // Reached only from the delete row, which is drawn on the edit screen when the line exists and
    // is not the only one. At least one line therefore remains after a removal.
    const remove = async () => {
        if (
            await ask({
                title: translate('iou.deleteSubrate'),
                prompt: translate('iou.deleteSubrateConfirmation'),
                confirmText: translate('common.delete'),
                danger: true,
            })
        ) {
            // The line is found by its index in the stored draft, and the step is left straight
            // afterwards because that index no longer points to the deleted line.
            removeSubrate(draft, pageIndex);
            goBack();
        }
    };
    return (
        <FormProvider
            formID={MONEY_REQUEST_SUBRATE_FORM}
            style={[styles.flexGrow1, styles.ph5]}
            submitButtonText={translate(isChange ? 'common.save' : 'common.next')}
            enabledWhenOffline
            shouldHideFixErrorsAlert
            validate={({subrate, quantity}) => {
                // A quantity fault is a translation key, turned into text only if there is one.
                const fault = getQuantityFault(quantity.trim());
                // A subrate that is not among the current choices counts as missing, so an ID left
                // over from another destination cannot be submitted.
                return {
                    subrate: findChoice(subrate) ? undefined : translate('common.error.fieldRequired'),
                    quantity: fault && translate(fault),
                };
            }}
            onSubmit={({subrate, quantity}) => {
                // Validation has already required a match, so the empty name and zero rate below
                // apply only if the choice has disappeared since.
                const choice = findChoice(subrate);
                // Both functions take the same arguments, so only the choice between them depends
                // on whether this index already has a line. The quantity is stored as a whole
                // number: the text "3" becomes 3.
                (line ? updateSubrate : addSubrate)(
                    draft,
                    pageIndex,
                    Number.parseInt(quantity, 10),
                    subrate,
                    choice?.name ?? '',
                    choice?.rate ?? 0,
                );
                // From the edit screen the user returns to the page below, and the confirmation
                // step is not opened a second time.
                if (isChange) {
                    goBack();
                    return;
                }
                // The first participant's report wins, then the expense's, then the route's. With
                // no participant report, an expense in report 5 and a route for report 7, the
                // result is 5.
                const reportID = expense.participants?.[0]?.reportID ?? expense.reportID ?? params.reportID;
                // Who began on the report's own page stays there, as with other expenses.
                const backToReport = params.reportID === Navigation.getTopmostReportId() ? params.reportID : undefined;
                Navigation.navigate(
                    ROUTES.MONEY_REQUEST_STEP_CONFIRMATION.getRoute(action, iouType, transactionID, reportID, backToReport),
                );
            }}
        >
            <Text style={styles.textSupporting}>{translate('iou.subrateSelection')}</Text>
            {!!attributes?.dates &&
                describeTripTime(attributes.dates, translate).map((text) => (
                    <Text key={text} style={[styles.textLabelSupporting, styles.mt1]}>
                        {text}
                    </Text>
                ))}
            <View style={[styles.mhn5, styles.mv3]}>
                <InputWrapper
                    formID={MONEY_REQUEST_SUBRATE_FORM}
                    inputID="subrate"
                    InputComponent={SubratePicker}
                    choices={choices}
                    currency={expense.currency}
                    defaultValue={line?.id ?? (choices.length === 1 ? choices[0]?.id : '')}
                />
            </View>
            <InputWrapper
                formID={MONEY_REQUEST_SUBRATE_FORM}
                inputID="quantity"
                InputComponent={TextInput}
                label={translate('iou.quantity')}
                inputMode={CONST.INPUT_MODE.NUMERIC}
                maxLength={CONST.IOU.QUANTITY_MAX_LENGTH}
                defaultValue={String(line?.quantity ?? '')}
            />
            {isChange && !!line && lines.length > 1 && (
                <View style={[styles.mhn5, styles.mt3]}>
                    <MenuItem icon={icons.trashcan} title={translate('iou.deleteSubrate')} onPress={() => void remove()} />
                </View>
            )}
        </FormProvider>
    );
}

export const IOURequestStepDestination = defineStep('iou.destination', DestinationStep);
export const IOURequestStepTime = defineStep('iou.time', TimeStep);
export const IOURequestStepSubrate = defineStep('common.subrate', SubrateStep);
