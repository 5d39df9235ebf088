/*
 * Shows the collected answers with a consent box and two links, and lets the user go on only once
 * the box is ticked. The answers, the loading state and the error come from the caller; only the
 * consent and the first failed press are kept here.
 */
import {useState} from 'react';
import {TextLink} from '@src/components/controls/TextLink';
import {View} from '@src/components/controls/View';
import {CheckboxWithLabel} from '@src/components/forms/CheckboxWithLabel';
import {ConfirmationStep} from '@src/components/forms/StepForms';
import type {SummaryItem} from '@src/components/forms/StepForms';
import CONST from '@src/constants/CONST';
import {useThemeStyles} from '@src/hooks/theme/useThemeStyles';
import {useLocalize} from '@src/hooks/useLocalize';

interface InternationalConfirmationProps {
    items: readonly SummaryItem[];
    isLoading?: boolean;
    error: string;
    onConfirm: () => void;
}

/** All answers, and the terms under which the account is opened. */
export function InternationalConfirmation({items, isLoading, error, onConfirm}: InternationalConfirmationProps) {
    const styles = useThemeStyles();
    const {translate} = useLocalize();
    // Consent starts unticked on each mount, so going back to change an answer means that it has
    // to be given again.
    const [hasAccepted, setHasAccepted] = useState(false);
    // Set by a press without consent and not reset afterwards. The error hides once the box is
    // ticked and returns at once if it is unticked.
    const [wasPressed, setWasPressed] = useState(false);
    // The message depends on both flags, so nobody is told off for an empty box before having
    // pressed the button.
    const consent = (
        <View style={styles.gap3}>
            <CheckboxWithLabel
                value={hasAccepted}
                label={translate('addPersonalBankAccount.acceptTerms')}
                errorText={wasPressed && !hasAccepted ? 'common.error.acceptTerms' : ''}
                onInputChange={setHasAccepted}
            />
            <TextLink href={CONST.OLD_DECK_PUBLIC_URLS.TERMS_URL}>{translate('common.termsOfService')}</TextLink>
            <TextLink href={CONST.PERSONAL_DATA_PROTECTION_INFO_URL}>{translate('addPersonalBankAccount.howDoWeProtectYourData')}</TextLink>
        </View>
    );
    // The button works even without consent: that press calls setWasPressed instead of onConfirm,
    // which is what brings up the message.
    return (
        <ConfirmationStep
            pageTitle={translate('addPersonalBankAccount.confirmationStepHeader')}
            intro={translate('addPersonalBankAccount.confirmationStepSubHeader')}
            summaryItems={items}
            consent={consent}
            isLoading={isLoading}
            error={error}
            onNext={() => (hasAccepted ? onConfirm() : setWasPressed(true))}
        />
    );
}
