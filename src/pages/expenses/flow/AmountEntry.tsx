/*
 * Lets the user type one amount, flip its sign and change its currency, and hands it on in
 * hundredths. The digits and the sign are separate state, seeded once from an unstored draft or
 * from the given amount, and joined again when the entry is kept or submitted. The caller draws
 * the submit button through children and receives the submit function for it. That function
 * converts the text, asks getError for a verdict, and either shows the error or forgets the draft
 * and calls onSubmit.
 */
import {useEffect, useState} from 'react';
import type {ReactNode} from 'react';
import {icons} from '@src/assets/icons';
import {Button} from '@src/components/controls/Button';
import type {TextInputElement} from '@src/components/controls/TextInput';
import {View} from '@src/components/controls/View';
import {AmountForm} from '@src/components/forms/AmountForm';
import {useAutoFocusInput} from '@src/hooks/focus/useAutoFocusInput';
import {useUnstoredEntry} from '@src/hooks/expenses/useUnstoredEntry';
import {useThemeStyles} from '@src/hooks/theme/useThemeStyles';
import {useLocalize} from '@src/hooks/useLocalize';
import {useRule} from '@src/hooks/useRule';
import {validateAmount} from '@src/libs/formats/AmountInputUtils';
import {convertToBackendAmount, convertToFrontendAmountAsString, getCurrencyDecimals} from '@src/libs/formats/CurrencyUtils';
import {forgetUnstoredDraft, readUnstoredDraft} from '@src/libs/store/unstoredDrafts';
import type {PaymentMethodType} from '@src/types/lodex/reports/OriginalMessage';
import {CurrencyButton} from './CurrencyButton';

interface AmountEntryProps {
    /** In hundredths; the field begins empty without it. */
    amount: number | undefined;
    /** What is typed is kept under this name, should the window close or reload before it is submitted. */
    draftID?: string;
    currency: string;
    label: string;
    onCurrencyPress?: () => void;
    canBeNegative?: boolean;
    /**
     * Receives the signed amount in hundredths; a returned text blocks the submission and is shown
     * at the field.
     */
    getError: (amount: number) => string | undefined;
    onSubmit: (amount: number, paymentMethod?: PaymentMethodType) => void;
    /** Draws the button at the foot, which calls what it is given. */
    children: (submit: (paymentMethod?: PaymentMethodType) => void) => ReactNode;
}

/** The one amount that a step asks for, with its currency and sign. */
export function AmountEntry({
    amount,
    draftID,
    currency,
    label,
    onCurrencyPress,
    canBeNegative = false,
    getError,
    onSubmit,
    children,
}: AmountEntryProps) {
    const styles = useThemeStyles();
    const {translate} = useLocalize();
    const consult = useRule();
    const {inputCallbackRef, inputRef} = useAutoFocusInput<TextInputElement>();
    const stored = consult(() => convertToFrontendAmountAsString(amount, currency));
    // The initializer runs on the first render only, so a later change of amount or currency does
    // not overwrite what is being typed. A kept draft goes before the given amount.
    const [first] = useState(() => (draftID && readUnstoredDraft(draftID)) ?? stored);
    // The sign is taken off the digits and held below: "-12.50" becomes "12.50" with isNegative
    // set.
    const [typed, setTyped] = useState(first.replace('-', ''));
    const [isNegative, setIsNegative] = useState(first.startsWith('-'));
    // An object and not a bare string, so that the same fault twice in a row is still a new value
    // and the effect below moves the focus again.
    const [error, setError] = useState<{text: string}>();

    // Whoever pressed the button corrects the amount next
    useEffect(() => {
        if (error) {
            inputRef.current?.focus();
        }
    }, [error, inputRef]);

    // The digits are passed as typed, not as adjusted to the currency, with the sign back in
    // front. The amount the field would otherwise start from goes along with them.
    useUnstoredEntry(draftID, `${isNegative ? '-' : ''}${typed}`, stored);

    // Another currency may have fewer decimals than were typed.
    const decimals = consult(() => getCurrencyDecimals(currency));
    // Only the displayed and submitted text is adapted; the typed state stays. With "12.34" typed,
    // a currency without decimals shows "12", and going back to one with two decimals shows
    // "12.34" again.
    const text = validateAmount(typed, decimals) ? typed : Number(typed).toFixed(decimals);
    const flip = () => setIsNegative(!isNegative);
    const submit = (paymentMethod?: PaymentMethodType) => {
        // "12.50" with the sign set gives 1250 * -1 = -1250. The final "|| 0" turns the -0 of a
        // negative zero, and a NaN from unreadable text, into a plain 0.
        const entered = convertToBackendAmount(Number(text)) * (isNegative ? -1 : 1) || 0;
        // An empty field would convert to 0, so it is caught here, before getError could accept it
        // as a zero amount.
        const fault = text ? getError(entered) : translate('iou.error.invalidAmount');
        setError(fault ? {text: fault} : undefined);
        if (!fault) {
            // The kept entry is dropped once the amount has passed, and not on a fault, so a
            // rejected amount can still be recovered after a reload.
            if (draftID) {
                forgetUnstoredDraft(draftID);
            }
            onSubmit(entered, paymentMethod);
        }
    };
    return (
        <View style={[styles.flex1, styles.ph5, styles.pb5]}>
            <View style={[styles.flex1, styles.justifyContentCenter]}>
                <View>
                    <AmountForm
                        ref={inputCallbackRef}
                        value={text}
                        currency={currency}
                        accessibilityLabel={label}
                        errorText={error?.text}
                        isCurrencyPressable={false}
                        isNegative={isNegative}
                        allowFlippingAmount={canBeNegative}
                        toggleNegative={flip}
                        clearNegative={() => setIsNegative(false)}
                        shouldShowBigNumberPad
                        onInputChange={(next) => {
                            // The old error is removed with the first change, as it speaks of an
                            // amount that is no longer there.
                            setTyped(next);
                            setError(undefined);
                        }}
                    />
                </View>
                <View style={[styles.flexRow, styles.justifyContentCenter, styles.gap2, styles.mt3]}>
                    {!!onCurrencyPress && <CurrencyButton currency={currency} onPress={onCurrencyPress} />}
                    {canBeNegative && (
                        <Button
                            small
                            icon={icons.plus_minus}
                            text={translate('iou.flip')}
                            isOn={isNegative}
                            // The number may follow, so the keys go to its field
                            onMouseDown={(event) => {
                                // Preventing the default keeps the press from moving the focus to
                                // the button. The explicit focus is for a field that did not have
                                // it before.
                                event.preventDefault();
                                inputRef.current?.focus();
                            }}
                            onPress={flip}
                        />
                    )}
                </View>
            </View>
            {children(submit)}
        </View>
    );
}
