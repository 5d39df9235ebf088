/*
 * Asks for a set of documents in one step, each of them either uploaded or, if it has an address,
 * opened from there. The caller passes candidates with a flag, and the needed ones form a list
 * that drives the fields, the skipping, the validation, the summary rows and the inputs. The test
 * isThere decides both what the form reports as missing and whether the question counts as
 * answered.
 */
import {icons} from '@src/assets/icons';
import {Button} from '@src/components/controls/Button';
import {Text} from '@src/components/controls/Text';
import {View} from '@src/components/controls/View';
import {FormProvider, InputWrapper} from '@src/components/forms/Form';
import {FormHelpMessage} from '@src/components/forms/FormHelpMessage';
import type {Answers, Question, QuestionProps} from '@src/components/forms/Questions';
import {FilesInput, StepHeading, useStepButtonText} from '@src/components/forms/StepForms';
import {useThemeStyles} from '@src/hooks/theme/useThemeStyles';
import {useLocalize} from '@src/hooks/useLocalize';
import {openExternalLink} from '@src/libs/actions/platform/Link';
import {readFiles} from '@src/libs/payments/foreignAccount';

interface Document {
    id: string;
    title: string;
    description?: string;
    /** It is to be fetched from this address and read, not handed in. */
    address?: string;
}

/**
 * The kind of answer depends on the document: one with an address needs exactly true, which
 * DownloadInput reports on a press, and an uploaded one needs at least one file.
 */
const isThere = ({id, address}: Document, values: Answers) => (address ? values[id] === true : readFiles(values, id).length > 0);

interface DownloadInputProps {
    address: string;
    value?: boolean;
    onInputChange?: (hasDownloaded: boolean) => void;
    errorText?: string;
}

/**
 * The step itself gives only the address and a default; value, onInputChange and errorText are
 * left to InputWrapper, which is why they are optional.
 */
function DownloadInput({address, value, onInputChange, errorText}: DownloadInputProps) {
    const styles = useThemeStyles();
    const {translate} = useLocalize();
    // The press is what counts: the answer turns true right after the link is opened, without
    // waiting for a page to load or a download to end.
    const download = () => {
        openExternalLink(address);
        onInputChange?.(true);
    };
    return (
        <>
            <Button
                medium
                icon={value ? icons.checkmark : icons.download}
                text={translate('common.download')}
                style={styles.alignSelfStart}
                onPress={download}
            />
            {!!errorText && <FormHelpMessage message={errorText} />}
        </>
    );
}

interface DocumentsStepProps extends QuestionProps {
    intro: string;
    documents: readonly Document[];
}

/**
 * The validation returns one error for each missing document, under the document's id. With three
 * documents of which one has no file, the result has one key; with none missing it is an empty
 * object.
 */
function DocumentsStep({formID, intro, documents, values, isEditing, onSubmit}: DocumentsStepProps) {
    const styles = useThemeStyles();
    const {translate} = useLocalize();
    const buttonText = useStepButtonText(isEditing);
    return (
        <FormProvider
            formID={formID}
            submitButtonText={buttonText}
            validate={(given) =>
                Object.fromEntries(documents.filter((one) => !isThere(one, given)).map(({id}) => [id, 'common.error.fieldRequired']))
            }
            onSubmit={onSubmit}
            enabledWhenOffline
            style={styles.ph5}
        >
            <StepHeading>{translate('ownershipInfoStep.uploadDocuments')}</StepHeading>
            <Text style={styles.textSupporting}>{intro}</Text>
            <Text style={[styles.textLabelSupporting, styles.mt2]}>{translate('ownershipInfoStep.acceptedFiles')}</Text>
            {documents.map(({id, title, description, address}) => {
                // What both kinds of input share. While editing, shouldSaveDraft is off, so
                // changes go out through onSubmit and not as they are made.
                const input = {formID, inputID: id, shouldSaveDraft: !isEditing};
                return (
                    <View key={id} role="group" aria-label={title} style={[styles.mt6, styles.gap2]}>
                        <Text style={styles.textStrong}>{title}</Text>
                        {!!description && <Text style={styles.textLabelSupporting}>{description.trim()}</Text>}
                        {address ? (
                            <InputWrapper {...input} InputComponent={DownloadInput} address={address} defaultValue={values[id] === true} />
                        ) : (
                            <InputWrapper {...input} InputComponent={FilesInput} defaultValue={readFiles(values, id)} />
                        )}
                    </View>
                );
            })}
        </FormProvider>
    );
}

/** Asks for those documents that are needed, and is skipped when none is. */
export function askDocuments(intro: string, candidates: ReadonlyArray<Document & {isNeeded: boolean}>): Question {
    // Everything below reads this list and not the candidates, so a document that isn't needed is
    // neither shown nor demanded. Of five candidates with two flags set, two remain.
    const documents = candidates.filter(({isNeeded}) => isNeeded);
    // Two files a.pdf and b.pdf give "a.pdf, b.pdf"; no files give an empty text.
    const namesOf = (values: Answers, id: string) =>
        readFiles(values, id)
            .map(({name}) => name)
            .join(', ');
    return {
        fields: documents.map(({id}) => id),
        isSkipped: documents.length === 0,
        // An empty list passes this test, so a question without documents is answered as well as
        // skipped.
        isAnswered: (values) => documents.every((document) => isThere(document, values)),
        // A document with an address has no file names to show, so it gets no row.
        getRows: (values) =>
            documents.filter(({address}) => !address).map(({id, title}) => ({description: title, title: namesOf(values, id)})),
        render: (props) => <DocumentsStep {...props} intro={intro} documents={documents} />,
    };
}
