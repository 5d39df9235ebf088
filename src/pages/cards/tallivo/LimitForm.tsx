/*
 * Wraps a single amount field in a form and translates between what is typed and what the rest of
 * the code keeps. The stored limit is turned into text for the field, the typed text is validated,
 * and only then is it converted back and handed to the caller. Saving and leaving the page are up
 * to onSubmit.
 */
import {AmountForm} from '@src/components/forms/AmountForm';
import {FormProvider, InputWrapper} from '@src/components/forms/Form';
import LODEXKEYS from '@src/constants/LODEXKEYS';
import {useThemeStyles} from '@src/hooks/theme/useThemeStyles';
import {useLocalize} from '@src/hooks/useLocalize';
import {useRule} from '@src/hooks/useRule';
import {getCardLimitError} from '@src/libs/cards/tallivoCard';
import {convertToBackendAmount, convertToFrontendAmountAsString} from '@src/libs/formats/CurrencyUtils';

const FORM_ID = LODEXKEYS.FORMS.ISSUE_NEW_TALLIVO_CARD_FORM;

/**
 * Undefined stands for a card that has no limit yet or isn't loaded.
 */
interface LimitFormProps {
    /** In minor units, as is what comes back. */
    limit: number | undefined;
    currency: string;
    buttonText: string;
    onSubmit: (limit: number) => void;
}

/** A card's limit, typed in whole units. */
export function LimitForm({limit, currency, buttonText, onSubmit}: LimitFormProps) {
    const styles = useThemeStyles();
    const {translate} = useLocalize();
    const consult = useRule();
    // The check reads the raw text, while the submit handler turns it into a number first. In a
    // currency of hundredths, a typed 25 leaves as 2500, so callers mustn't convert again.
    return (
        <FormProvider
            formID={FORM_ID}
            style={[styles.flexGrow1, styles.ph5]}
            submitButtonText={buttonText}
            enabledWhenOffline
            shouldHideFixErrorsAlert
            shouldReturnRefused
            validate={(values) => ({limit: getCardLimitError(values.limit)})}
            onSubmit={(values) => onSubmit(convertToBackendAmount(Number(values.limit)))}
        >
            <InputWrapper
                formID={FORM_ID}
                inputID="limit"
                InputComponent={AmountForm}
                label={translate('workspace.tallivoCard.cardLimit')}
                currency={currency}
                defaultValue={consult(() => convertToFrontendAmountAsString(limit, currency, false))}
                isCurrencyPressable={false}
                displayAsTextInput
                autoFocus
            />
        </FormProvider>
    );
}
