/*
 * Shows the agreements as checkboxes in a form and lets the user go on only when each of them is
 * ticked. AGREEMENTS drives it all: its entries give the order of the rows, the label of each and
 * the message for one left unticked. The caller supplies inputIDs, which tie the fixed agreement
 * names to the inputs of its own form, so rows and validation both look an input up by agreement
 * name. Submitting passes no form values on; it merely calls onNext.
 */
import {useLocalize} from '@src/hooks/useLocalize';
import type {SubStepProps} from '@src/hooks/forms/useSubStep';
import {useThemeStyles} from '@src/hooks/theme/useThemeStyles';
import {requiresDocusignStep} from '@src/libs/payments/foreignAccount';
import {CheckboxWithLabel} from '../CheckboxWithLabel';
import {FormProvider, InputWrapper} from '../Form';
import type {FormErrorsOf, FormProviderProps, InputWrapperProps, KnownFormID} from '../Form';
import {RenderHTML} from '@src/components/reports/RenderHTML';
import {View} from '@src/components/controls/View';
import {StepHeading} from './StepHeading';

type LinkedText = 'agreementsStep.iAcceptTheTermsAndConditions' | 'agreementsStep.iConsentToThePrivacyNotice';

/** A label with links in it. */
function createLabel(text: LinkedText) {
    // createLabel runs while AGREEMENTS is built, once per linked text, so the component keeps its
    // identity between renders. Called during a render, it would give React a new component type
    // each time, and the label would be mounted afresh. The hook sits in here because translating
    // needs a render.
    return function LinkedLabel() {
        const {translate} = useLocalize();
        return <RenderHTML html={translate(text)} />;
    };
}

/** The agreements in the order in which they are shown, and what to say about one that is missing. */
const AGREEMENTS = [
    {
        name: 'authorizedToBindClientToAgreement',
        label: 'agreementsStep.iAmAuthorized',
        error: 'agreementsStep.error.authorized',
    },
    {
        name: 'provideTruthfulInformation',
        label: 'agreementsStep.iCertify',
        error: 'agreementsStep.error.certify',
    },
    {
        name: 'agreeToTermsAndConditions',
        LinkedLabel: createLabel('agreementsStep.iAcceptTheTermsAndConditions'),
        label: 'agreementsStep.iAcceptTheTermsAndConditionsAccessibility',
        error: 'common.error.acceptTerms',
    },
    {
        name: 'consentToPrivacyNotice',
        LinkedLabel: createLabel('agreementsStep.iConsentToThePrivacyNotice'),
        label: 'agreementsStep.iConsentToThePrivacyNoticeAccessibility',
        error: 'agreementsStep.error.consent',
    },
] as const;

/**
 * Derived from the list, so a new entry in AGREEMENTS makes the compiler ask callers for its key
 * in both defaultValues and inputIDs.
 */
type Agreement = (typeof AGREEMENTS)[number]['name'];

export interface ConfirmationProps<ID extends KnownFormID> extends SubStepProps, Pick<FormProviderProps<ID>, 'formID' | 'isLoading'> {
    /** The saved answers. */
    defaultValues: Record<Agreement, boolean>;
    inputIDs: Record<Agreement, InputWrapperProps<ID, typeof CheckboxWithLabel>['inputID']>;
    /** Of the bank account: some countries want a signature afterwards. */
    currency: string;
}

/** The agreements, all of which are needed. */
export function Confirmation<ID extends KnownFormID>({
    defaultValues,
    formID,
    inputIDs,
    isLoading,
    currency,
    onNext,
}: ConfirmationProps<ID>) {
    const styles = useThemeStyles();
    const {translate} = useLocalize();
    // Changes only the text of the button. Where onNext leads is up to the caller, which has to
    // judge the currency in the same way for the text to hold true.
    const hasFurtherStep = requiresDocusignStep(currency);
    return (
        <FormProvider
            formID={formID}
            isLoading={isLoading}
            submitButtonText={translate(hasFurtherStep ? 'common.next' : 'agreementsStep.accept')}
            enabledWhenOffline={false}
            validate={(values) => {
                const errors: FormErrorsOf<ID> = {};
                for (const {name, error} of AGREEMENTS) {
                    // An input without a value counts as unticked, just like false. If only the
                    // first and third agreements are ticked, the result holds two entries, with
                    // agreementsStep.error.certify and agreementsStep.error.consent; if all are
                    // ticked it stays an empty object.
                    if (!values[inputIDs[name]]) {
                        errors[inputIDs[name]] = error;
                    }
                }
                return errors;
            }}
            onSubmit={() => onNext()}
            style={styles.ph5}
        >
            <StepHeading>{translate('agreementsStep.pleaseConfirm')}</StepHeading>
            <View style={styles.gap4}>
                {AGREEMENTS.map(({name, label, ...agreement}) => (
                    <InputWrapper
                        key={name}
                        formID={formID}
                        InputComponent={CheckboxWithLabel}
                        inputID={inputIDs[name]}
                        defaultValue={defaultValues[name]}
                        accessibilityLabel={translate(label)}
                        {...('LinkedLabel' in agreement ? {LabelComponent: agreement.LinkedLabel} : {label: translate(label)})}
                        shouldSaveDraft
                    />
                ))}
            </View>
        </FormProvider>
    );
}
