/*
 * Renders the steps that take an expense's merchant, description or date through a single input.
 * Each body seeds an input named "text" with the current value and gives FieldForm a check and a
 * save handler. Submitting the value unchanged only goes back, while a changed one goes to the
 * step's save. That function picks the right writer among those offered and then leaves the step
 * itself, so a body must not call goBack after it.
 */
import {isMatch} from 'date-fns';
import {TextInput} from '@src/components/controls/TextInput';
import {DatePicker} from '@src/components/forms/DatePicker';
import {InputWrapper} from '@src/components/forms/Form';
import CONST from '@src/constants/CONST';
import LODEXKEYS from '@src/constants/LODEXKEYS';
import {useLocalize} from '@src/hooks/useLocalize';
import {useRule} from '@src/hooks/useRule';
import {setMoneyRequestCreated, setMoneyRequestDescription, setMoneyRequestMerchant} from '@src/libs/actions/expenses/draft';
import {updateMoneyRequestDate, updateMoneyRequestDescription, updateMoneyRequestMerchant} from '@src/libs/actions/expenses/edit';
import {isMerchantRequired} from '@src/libs/expenses/flow';
import {
    getCategory,
    getDescription,
    getFormattedCreated,
    getStoredMerchant,
    isMerchantMissing,
    isPartialMerchant,
} from '@src/libs/expenses/TransactionUtils';
import {getParsedComment} from '@src/libs/reports/ReportUtils';
import {Parser} from '@src/libs/text/Parser';
import {getLengthError} from '@src/libs/validation/getLengthError';
import {defineStep} from '../defineStep';
import type {StepBodyProps} from '../useStep';
import {FieldForm} from './FieldForm';

const {
    MONEY_REQUEST_DATE_FORM: DATE_FORM,
    MONEY_REQUEST_DESCRIPTION_FORM: DESCRIPTION_FORM,
    MONEY_REQUEST_MERCHANT_FORM: MERCHANT_FORM,
} = LODEXKEYS.FORMS;

function MerchantStep({step: {expense, params, isEditing, isOnExpenseReport, goBack, save}}: StepBodyProps) {
    const {translate} = useLocalize();
    // A missing merchant is shown as an empty input instead of its stored value, and an untouched
    // submit is compared with that same empty text.
    const current = isMerchantMissing(expense) ? '' : getStoredMerchant(expense);
    // On an edit the report decides, and isOnExpenseReport is false for a split being edited, so
    // its merchant may be left empty. A new expense is judged by its own data and the kind of
    // flow.
    const isRequired = isEditing ? isOnExpenseReport : isMerchantRequired(expense, params.iouType);
    const getError = (text: string) => {
        // The limit is in UTF-8 bytes, not characters: "Café" has 4 characters but counts as 5, so
        // accented text and emoji reach it sooner.
        const [length, limit] = [new TextEncoder().encode(text).length, CONST.MERCHANT_NAME_MAX_BYTES];
        if (length > limit) {
            return translate('common.error.characterLimitExceedCounter', {length, limit});
        }
        // A required merchant is refused both when empty and when it is a partial one, so the
        // filler stored for an empty merchant cannot pass as a real name.
        return isRequired && (!text || isPartialMerchant(text)) ? translate('iou.error.invalidMerchant') : undefined;
    };
    const saveMerchant = (text: string) => {
        // Clearing an optional merchant stores the partial-merchant constant, not an empty string.
        const merchant = text || CONST.TRANSACTION.PARTIAL_TRANSACTION_MERCHANT;
        save(
            {merchant},
            {toDraft: (id) => setMoneyRequestMerchant(id, merchant), toExpense: (...ids) => updateMoneyRequestMerchant(...ids, merchant)},
        );
    };
    return (
        <FieldForm formID={MERCHANT_FORM} getError={getError} onSave={(text) => (text === current ? goBack() : saveMerchant(text))}>
            <InputWrapper
                formID={MERCHANT_FORM}
                inputID="text"
                InputComponent={TextInput}
                label={translate('common.merchant')}
                defaultValue={current}
                autoFocus
            />
        </FieldForm>
    );
}

function DescriptionStep({step: {expense, isEditing, policy, categories, goBack, save}}: StepBodyProps) {
    const {translate} = useLocalize();
    const consult = useRule();
    // When editing, the description is turned from HTML into Markdown for the input. A new draft
    // is shown as it stands, because its writer below is handed the typed text itself.
    const current = isEditing ? consult(() => Parser.htmlToMarkdown(getDescription(expense))) : getDescription(expense);
    const limit = CONST.DESCRIPTION_LIMIT;
    // The parsed comment is what a split's copy receives; the draft and saved-expense writers are
    // given the typed text instead.
    const saveDescription = (text: string) =>
        save(
            {comment: getParsedComment(text)},
            {toDraft: (id) => setMoneyRequestDescription(id, text), toExpense: (...ids) => updateMoneyRequestDescription(...ids, text)},
        );
    return (
        <FieldForm
            formID={DESCRIPTION_FORM}
            getError={({length}) => getLengthError(length, limit)}
            onSave={(text) => (text === current.trim() ? goBack() : saveDescription(text))}
        >
            <InputWrapper
                formID={DESCRIPTION_FORM}
                inputID="text"
                InputComponent={TextInput}
                label={translate('common.description')}
                hint={policy?.areRulesEnabled ? categories?.[getCategory(expense)]?.commentHint : undefined}
                defaultValue={current}
                autoGrowHeight
                shouldSubmitForm
                autoFocus
            />
        </FieldForm>
    );
}

function DateStep({step: {expense, policy, goBack, save}}: StepBodyProps) {
    const {translate} = useLocalize();
    const consult = useRule();
    const current = consult(() => getFormattedCreated(expense));
    const saveDate = (created: string) =>
        save(
            {created},
            {
                toDraft: (id) => setMoneyRequestCreated(id, created),
                // The arguments go by position: both undefined values hold the places between the
                // two IDs and the day, so dropping them would shift the day into another
                // parameter.
                toExpense: (...ids) => updateMoneyRequestDate(...ids, undefined, undefined, created, policy),
            },
        );
    // isMatch refuses a day that does not exist, such as 30 February, as well as text of the wrong
    // shape. An empty text fails too, so the date cannot be cleared here.
    return (
        <FieldForm
            formID={DATE_FORM}
            getError={(day) => (isMatch(day, CONST.DATE.FNS_FORMAT_STRING) ? undefined : translate('common.error.dateInvalid'))}
            onSave={(day) => (day === current ? goBack() : saveDate(day))}
        >
            <InputWrapper
                formID={DATE_FORM}
                inputID="text"
                InputComponent={DatePicker}
                label={translate('common.date')}
                defaultValue={current}
                autoFocus
            />
        </FieldForm>
    );
}

/**
 * The page map in screens.ts picks these exports by name, so renaming one means changing it there
 * too.
 */
export const IOURequestStepMerchant = defineStep('common.merchant', MerchantStep);
export const IOURequestStepDescription = defineStep('common.description', DescriptionStep);
export const IOURequestStepDate = defineStep('common.date', DateStep);
