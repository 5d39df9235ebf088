/*
 * Shows selectors for a category, a currency and a state, and below them a form flow of three
 * questions and a summary. Each question takes its default from the stored draft of one form and
 * moves on through a shared submit handler. The summary reads the same draft and can send the user
 * back to a question by its index. The category selector depends on data that Steps writes to
 * Lodex after mounting.
 */
import {NavigationRouteContext} from '@react-navigation/core';
import {useEffect, useState} from 'react';
import Lodex from '@lodex';
import {useLodex} from '@src/hooks/useLodex';
import {CategorySelector} from '@src/components/workspaces/CategorySelector';
import {CurrencySelector} from '@src/components/forms/CurrencySelector';
import {ConfirmationStep, DateOfBirthStep, PushRowFieldsStep, SingleFieldStep, StateSelector} from '@src/components/forms/StepForms';
import {View} from '@src/components/controls/View';
import LODEXKEYS from '@src/constants/LODEXKEYS';
import {useStepFormSubmit} from '@src/hooks/forms/useStepFormSubmit';
import {useSubStep} from '@src/hooks/forms/useSubStep';
import type {SubStepProps} from '@src/hooks/forms/useSubStep';
import {useTheme} from '@src/hooks/theme/useTheme';
import {useThemeStyles} from '@src/hooks/theme/useThemeStyles';
import Log from '@src/libs/diagnostics/Log';
import type {GallerySection} from '../types';

/**
 * Every question is stored in this one form, under field names that don't match what is asked:
 * expirationDate holds the date of birth and addressStreet the business type. A rename has to
 * cover the step, the summary and the Answer type together.
 */
const FORM_ID = LODEXKEYS.FORMS.ADD_PAYMENT_CARD_FORM;
const POLICY_ID = 'GALLERY';
/**
 * Kept outside the component so that the context value is the same object on each render and does
 * not make its consumers render again.
 */
const ROUTE = {key: 'gallery', name: 'gallery'};
/**
 * Names are written with the ampersand escaped. The category that Steps selects at first is
 * spelled the same way, since otherwise it would not equal its entry here.
 */
const CATEGORIES = ['Advertising', 'Airfare', 'Client meals', 'Food &amp; drink', 'Lodging', 'Mileage', 'Office supplies', 'Software'];
const BUSINESS_TYPES = {studio: 'Design studio', print: 'Print shop', travel: 'Travel agency'};

type Answer = 'nameOnCard' | 'expirationDate' | 'addressStreet';

/** What was answered, or else what an account might hold. */
function useAnswer(fieldID: Answer, fallback = '') {
    const [draft] = useLodex(`${FORM_ID}Draft`);
    const answer = draft?.[fieldID];
    // An answer that is absent, empty or not a string gives way to the fallback. The question
    // steps pass no fallback and start blank, while the summary passes sample values so that it
    // has something to show at once.
    return typeof answer === 'string' && answer ? answer : fallback;
}

/**
 * Builds the props that the question steps have in common. It calls other hooks, so a step must
 * call it unconditionally at its top level. Submitting covers just the one field given, and the
 * draft flag follows isEditing.
 */
function useStep({isEditing, onNext}: SubStepProps, fieldID: Answer) {
    return {
        formID: FORM_ID,
        isEditing,
        defaultValue: useAnswer(fieldID),
        onSubmit: useStepFormSubmit({formId: FORM_ID, fieldIds: [fieldID], onNext: () => onNext(), shouldSaveDraft: isEditing}),
    };
}

function NameStep(props: SubStepProps) {
    const step = useStep(props, 'nameOnCard');
    return (
        <SingleFieldStep {...step} formTitle="What's your legal name?" inputId="nameOnCard" inputLabel="Legal name" enabledWhenOffline />
    );
}

function BirthdayStep(props: SubStepProps) {
    // The default is taken out of the spread because this step expects it as dobDefaultValue.
    const {defaultValue, ...step} = useStep(props, 'expirationDate');
    return (
        <DateOfBirthStep
            {...step}
            formTitle="What's your date of birth?"
            stepFields={['expirationDate']}
            dobInputID="expirationDate"
            dobDefaultValue={defaultValue}
            shouldShowPatriotActLink
        />
    );
}

function BusinessStep(props: SubStepProps) {
    // Here the default belongs to the field description, not to the step, so it is taken out
    // before the rest is spread.
    const {defaultValue, ...step} = useStep(props, 'addressStreet');
    const field = {
        inputID: 'addressStreet',
        defaultValue,
        options: BUSINESS_TYPES,
        description: 'Business type',
        modalHeaderTitle: 'Business type',
        searchInputTitle: 'Find a type',
    } as const;
    return <PushRowFieldsStep {...step} formTitle="What type of business is it?" pushRowFields={[field]} />;
}

function Summary({onMove, onNext}: SubStepProps) {
    // The draft holds the key of a business type, not its label. With no answer the key is
    // 'studio', which the lookup below turns into "Design studio"; a key that is not in
    // BUSINESS_TYPES gives a blank title.
    const business = useAnswer('addressStreet', 'studio');
    // The order must match the first three entries of SCREENS, because a row's index doubles as
    // the index of the screen it opens.
    const answers = [
        ['Legal name', useAnswer('nameOnCard', 'Ilse Marie Brandt')],
        ['Date of birth', useAnswer('expirationDate', '1987-04-12')],
        ['Business type', Object.entries(BUSINESS_TYPES).find(([type]) => type === business)?.[1] ?? ''],
    ] as const;
    return (
        <ConfirmationStep
            pageTitle="Let's double check that everything looks right."
            summaryItems={answers.map(([description, title], index) => ({
                description,
                title,
                shouldShowRightIcon: true,
                // Pressing "Date of birth", the row at index 1, asks for screen 1, which is
                // BirthdayStep.
                onPress: () => onMove(index),
            }))}
            showOnfidoLinks
            onfidoLinksTitle="By adding this bank account, you confirm that you've read, understand, and accept"
            error="This account could not be added."
            onNext={() => onNext()}
        />
    );
}

/**
 * Summary has to stay last, at index 3, which is where Flow starts. A question added before it
 * needs a row in the summary and a higher startFrom.
 */
const SCREENS = [NameStep, BirthdayStep, BusinessStep, Summary];

function Flow() {
    // The callback refers to resetScreenIndex while that constant is still being assigned. This
    // works because it runs only once the flow finishes; calling it during the hook itself would
    // throw.
    const {
        componentToRender: Step,
        isEditing,
        nextScreen,
        moveTo,
        resetScreenIndex,
    } = useSubStep<SubStepProps>({bodyContent: SCREENS, startFrom: 3, onFinished: () => resetScreenIndex()});
    return <Step isEditing={isEditing} onNext={nextScreen} onMove={moveTo} />;
}

function Steps() {
    const theme = useTheme();
    const styles = useThemeStyles();
    const [category, setCategory] = useState('Food &amp; drink');
    const [isPickerVisible, setIsPickerVisible] = useState(false);
    // Stores the categories once after mounting, as an object keyed by name. Mileage is included
    // with enabled set to false, so the selector has a disabled category to deal with. Setting
    // replaces whatever was stored under this policy's key, and a failure is only logged.
    useEffect(() => {
        const categories = Object.fromEntries(CATEGORIES.map((name) => [name, {name, enabled: name !== 'Mileage'}]));
        Lodex.set(`${LODEXKEYS.DARUZUZION.POLICY_CATEGORIES}${POLICY_ID}`, categories).catch((error: unknown) => Log.warn(String(error)));
    }, []);
    // The fixed height of the frame around Flow gives its screens a bounded area. One currency
    // selector has a value and the other just an error, to show both states.
    return (
        <NavigationRouteContext value={ROUTE}>
            <View style={{maxWidth: 400}}>
                <CategorySelector
                    label="Category"
                    policyID={POLICY_ID}
                    defaultValue={category}
                    isPickerVisible={isPickerVisible}
                    showPickerModal={() => setIsPickerVisible(true)}
                    hidePickerModal={() => setIsPickerVisible(false)}
                    setNewCategory={setCategory}
                />
                <CurrencySelector value="EUR" shouldShowCurrencySymbol />
                <CurrencySelector errorText="common.error.fieldRequired" />
                <StateSelector value="CA" />
                <View
                    style={[
                        styles.mt4,
                        styles.pt5,
                        {height: 560, border: `1px solid ${theme.border}`, borderRadius: 12, overflow: 'hidden'},
                    ]}
                >
                    <Flow />
                </View>
            </View>
        </NavigationRouteContext>
    );
}

export const section: GallerySection = {title: 'Choices and steps of a form', place: 28, Content: Steps};
