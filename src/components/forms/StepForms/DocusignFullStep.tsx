/*
 * Collects a signed document: the page explains the task, offers a button that leads to the
 * signing form, and takes the upload in a form input. FilesInput adapts UploadFile to the value
 * and onInputChange pair that form inputs use here, so the chosen file travels as a form value and
 * onSubmit belongs to the form. The currency selects the wording only, and opening the signing
 * form is left to the caller.
 */
import {useState} from 'react';
import {icons} from '@src/assets/icons';
import {Button} from '@src/components/controls/Button';
import {Text} from '@src/components/controls/Text';
import {View} from '@src/components/controls/View';
import CONST from '@src/constants/CONST';
import {useThemeStyles} from '@src/hooks/theme/useThemeStyles';
import {useLocalize} from '@src/hooks/useLocalize';
import {clearErrors} from '@src/libs/actions/interface/FormActions';
import type {FileObject} from '@src/libs/files/FileUtils';
import {getFieldRequiredErrors} from '@src/libs/validation/ValidationChecks';
import {FormProvider, InputWrapper} from '../Form';
import type {FormProviderProps, FormValuesOf, InputIDOf, InputWrapperProps, KnownFormID} from '../Form';
import {InteractiveStepWrapper} from '../InteractiveStepWrapper';
import {UploadFile} from '../UploadFile';
import {StepHeading} from './StepHeading';

interface FilesInputProps {
    /**
     * A list in type, although an upload through this input leaves one file in it.
     */
    value?: FileObject[];
    onInputChange?: (files: FileObject[]) => void;
    errorText?: string;
}

/** A document as an input of a form. */
export function FilesInput({value, onInputChange, errorText}: FilesInputProps) {
    const {translate} = useLocalize();
    // Holds what UploadFile reports about a pick. It lives beside the form's own error and is
    // shown in preference to it, so a form error becomes visible only when this one is empty.
    const [pickError, setPickError] = useState('');
    // An untouched input holds an empty text
    const files = Array.isArray(value) ? value : [];
    // An upload replaces the list instead of adding to it: with a.pdf held, uploading b.pdf leaves
    // only b.pdf. Removal goes by name and hands over a new array, so removing b.pdf then gives an
    // empty list, and files of the same name would go together. The held array itself is not
    // changed.
    return (
        <UploadFile
            buttonText={translate('signerInfoStep.chooseFile')}
            uploadedFiles={files}
            onUpload={(file) => onInputChange?.([file])}
            onRemove={(fileName) => onInputChange?.(files.filter(({name}) => name !== fileName))}
            errorText={pickError || errorText}
            setError={setPickError}
        />
    );
}

interface DocusignFullStepProps<ID extends KnownFormID> extends Pick<FormProviderProps<ID>, 'formID' | 'onSubmit' | 'isLoading'> {
    inputID: InputWrapperProps<ID, typeof FilesInput>['inputID'];
    defaultValue?: FileObject[];
    /** Of the bank account: it decides which form is signed. */
    currency: string;
    /** Leads to where the form is signed. */
    onOpenSigningForm: () => void;
    onBackButtonPress: () => void;
    stepNames?: readonly string[];
    startStepIndex?: number;
}

/**
 * Both sets have the same three keys, so the component can read title, task and upload without
 * knowing which set it has. The const assertion keeps the texts as literal translation keys.
 */
const TEXTS = {
    ach: {title: 'docusignStep.uploadAdditional', task: 'docusignStep.pleaseComplete', upload: 'docusignStep.pleaseUpload'},
    directDebit: {
        title: 'docusignStep.pleaseCompleteTheBusinessAccount',
        task: 'docusignStep.pleaseCompleteTheDirect',
        upload: 'docusignStep.pleaseUploadTheDirect',
    },
} as const;

/** The step of a bank account's set-up in which the signed permission to withdraw is handed in. */
export function DocusignFullStep<ID extends KnownFormID>({
    formID,
    inputID,
    defaultValue,
    currency,
    isLoading,
    onOpenSigningForm,
    onBackButtonPress,
    onSubmit,
    ...steps
}: DocusignFullStepProps<ID>) {
    const styles = useThemeStyles();
    const {translate} = useLocalize();
    // Direct debit is the single special case; every other currency falls to the ach texts,
    // including one that nobody has thought of here. A further scheme needs its own set and its
    // own test.
    const texts = currency === CONST.CURRENCY.AUD ? TEXTS.directDebit : TEXTS.ach;
    // The errors are cleared by form ID before the caller is told, since the caller may take this
    // step off the screen in response.
    const goBack = () => {
        clearErrors(formID);
        onBackButtonPress();
    };
    // The rest object carries stepNames and startStepIndex. It is spread first, so the wrapper's
    // ID, title and back handler set below it cannot be overridden by it.
    return (
        <InteractiveStepWrapper
            {...steps}
            wrapperID="DocusignFullStep"
            headerTitle={translate('docusignStep.subheader')}
            handleBackButtonPress={goBack}
        >
            <FormProvider
                formID={formID}
                isLoading={isLoading}
                submitButtonText={translate('common.submit')}
                validate={(values) => getFieldRequiredErrors<FormValuesOf<ID>, InputIDOf<ID>>(values, [inputID])}
                onSubmit={onSubmit}
                shouldHideFixErrorsAlert
                style={styles.ph5}
            >
                <StepHeading>{translate(texts.title)}</StepHeading>
                <View style={styles.gap4}>
                    <Text style={styles.textSupporting}>{translate(texts.task)}</Text>
                    <Button
                        text={translate('docusignStep.takeMeTo')}
                        icon={icons['new-window']}
                        style={styles.alignSelfStart}
                        onPress={onOpenSigningForm}
                    />
                    <Text style={[styles.textStrong, styles.mt4]}>{translate(texts.upload)}</Text>
                    <InputWrapper
                        formID={formID}
                        InputComponent={FilesInput}
                        inputID={inputID}
                        defaultValue={defaultValue}
                        shouldSaveDraft
                    />
                </View>
            </FormProvider>
        </InteractiveStepWrapper>
    );
}
