/*
 * Asks for the company's industry code with a search box above a list of matching industries. The
 * form holds the text and hands it to the selector as its value, while the selector keeps only the
 * loaded titles and whether the text came from a row. Each change goes back to the form and clears
 * an earlier refusal. The code is checked on submit, and only a valid one reaches onSubmit.
 */
import {useEffect, useState} from 'react';
import {View} from '@src/components/controls/View';
import {FormProvider, InputWrapper} from '@src/components/forms/Form';
import {textOf} from '@src/components/forms/Questions';
import type {Answers, QuestionProps} from '@src/components/forms/Questions';
import {StepHeading, useStepButtonText} from '@src/components/forms/StepForms';
import {SingleSelectListItem} from '@src/components/lists/SelectionList';
import {SelectionListWithSections} from '@src/components/lists/SelectionListWithSections';
import {REIMBURSEMENT_ACCOUNT_INPUT_IDS} from '@src/constants/bankInputIDs';
import {useThemeStyles} from '@src/hooks/theme/useThemeStyles';
import {useLocalize} from '@src/hooks/useLocalize';
import Log from '@src/libs/diagnostics/Log';
import {findIndustries, loadIndustryTitles} from '@src/libs/payments/findIndustries';
import type {IndustryTitles} from '@src/libs/payments/findIndustries';
import {isValidIndustryCode} from '@src/libs/validation/contactChecks';

const {INCORPORATION_CODE} = REIMBURSEMENT_ACCOUNT_INPUT_IDS.BUSINESS_INFO_STEP;

interface IndustryCodeSelectorProps {
    value?: string;
    errorText?: string;
    onInputChange?: (text: string) => void;
}

/** The field's value is what its search box shows; each row that is chosen narrows the list. */
function IndustryCodeSelector({value = '', errorText, onInputChange}: IndustryCodeSelectorProps) {
    const {translate} = useLocalize();
    // Titles are keyed by code and start out empty, so the first render has no titles to show
    // until the load resolves.
    const [titles, setTitles] = useState<IndustryTitles>({});
    const [isChosen, setIsChosen] = useState(false);
    useEffect(() => {
        // Without the list the code can still be typed
        loadIndustryTitles().then(setTitles, (error: unknown) => Log.warn('[IndustryCodeSelector] No list', {error: String(error)}));
    }, []);

    // Typed text and chosen rows share this path and differ only in the flag. Choosing the row
    // 541511 makes that code the value with isChosen true, and the next keystroke sets it back to
    // false, which findIndustries is told on the following render.
    const change = (text: string, isRow: boolean) => {
        setIsChosen(isRow);
        onInputChange?.(text);
    };
    const rows = findIndustries(titles, value, isChosen).map((code) => ({
        keyForList: code,
        text: titles[code],
        alternateText: code,
        isSelected: code === value,
    }));
    // With no rows left, the header shows the title of the value if the value is itself a known
    // code. For other text the lookup gives undefined and there is no header.
    return (
        <SelectionListWithSections
            sections={[{data: rows}]}
            ListItem={SingleSelectListItem}
            textInputLabel={translate('companyStep.industryClassificationCodePlaceholder')}
            textInputValue={value}
            errorText={errorText}
            headerMessage={rows.length === 0 ? titles[value] : undefined}
            onChangeText={(text) => change(text, false)}
            onSelectRow={({keyForList}) => change(keyForList, true)}
        />
    );
}

/**
 * Gives a translation key, or undefined for a good code. The empty case comes first so that a
 * blank field is told apart from a wrong code.
 */
function getError(code: string) {
    if (!code) {
        return 'common.error.fieldRequired';
    }
    return isValidIndustryCode(code) ? undefined : 'bankAccount.error.industryCode';
}

export function IncorporationCode({formID, values, isEditing, onSubmit}: QuestionProps) {
    const styles = useThemeStyles();
    const {translate} = useLocalize();
    const buttonText = useStepButtonText(isEditing);
    // A code on its way to six digits is no mistake yet, so it is checked only when it is sent
    const [refused, setRefused] = useState<string>();
    // A refusal is kept in state and the answers go no further. It stays on the field until the
    // next input, because onInputChange resets it.
    const submit = (typed: Answers) => {
        const error = getError(textOf(typed, INCORPORATION_CODE));
        return error ? setRefused(error) : onSubmit(typed);
    };
    return (
        <FormProvider
            formID={formID}
            submitButtonText={buttonText}
            submitButtonStyles={styles.ph5}
            onSubmit={submit}
            enabledWhenOffline
            shouldHideFixErrorsAlert
            shouldUseScrollView={false}
            style={styles.flex1}
        >
            <View style={styles.ph5}>
                <StepHeading>{translate('companyStep.industryClassification')}</StepHeading>
            </View>
            <InputWrapper
                formID={formID}
                InputComponent={IndustryCodeSelector}
                inputID={INCORPORATION_CODE}
                defaultValue={textOf(values, INCORPORATION_CODE)}
                onInputChange={() => setRefused(undefined)}
                errorText={refused}
                shouldSaveDraft={!isEditing}
            />
        </FormProvider>
    );
}
