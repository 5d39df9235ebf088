/*
 * Wraps a form with one text input in a `WorkspacePane`. Validation and saving both read the value
 * through `readText`, so what is checked is what is saved. A submit saves first and then navigates
 * back, while the header's back button navigates without saving.
 */
import type {ReactNode} from 'react';
import {FormProvider} from '@src/components/forms/Form';
import type {FormErrorsOf, InputIDOf, KnownFormID} from '@src/components/forms/Form';
import {useLocalize} from '@src/hooks/useLocalize';
import {useThemeStyles} from '@src/hooks/theme/useThemeStyles';
import Navigation from '@src/libs/Navigation/Navigation';
import type {PolicyFeatureName} from '@src/types/lodex/Policy';
import {WorkspacePane} from './WorkspacePane';

interface TextPaneProps<ID extends KnownFormID> {
    formID: ID;
    /**
     * Must equal the ID of the input given as `children`, since the form's values are read and its
     * errors are set under this key.
     */
    inputID: InputIDOf<ID>;
    testID: string;
    title: string;
    featureName?: PolicyFeatureName;
    shouldBeBlocked?: boolean;
    /**
     * Gets the trimmed text; undefined means that it is valid. Left out, any text passes here,
     * even an empty one.
     */
    getError?: (text: string) => string | undefined;
    /** Gets the text without the blanks around it. The pane closes by itself. */
    onSave: (text: string) => void;
    /** Where the pane goes back to, when that is not simply the screen before. */
    getBackRoute?: (savedText?: string) => string;
    /** The input. */
    children: ReactNode;
}

/** A pane for one short text of a workspace. */
export function TextPane<ID extends KnownFormID>({
    formID,
    inputID,
    testID,
    title,
    featureName,
    shouldBeBlocked,
    getError,
    onSave,
    getBackRoute,
    children,
}: TextPaneProps<ID>) {
    const styles = useThemeStyles();
    const {translate} = useLocalize();
    // '  Travel ' becomes 'Travel', and a missing or non-string value becomes ''.
    const readText = (values: Partial<Record<string, unknown>>) => {
        const text = values[inputID];
        return typeof text === 'string' ? text.trim() : '';
    };
    return (
        <WorkspacePane
            testID={testID}
            title={title}
            featureName={featureName}
            shouldBeBlocked={shouldBeBlocked}
            onBackButtonPress={() => Navigation.goBack(getBackRoute?.())}
        >
            <FormProvider<ID>
                formID={formID}
                style={[styles.flexGrow1, styles.ph5]}
                submitButtonText={translate('common.save')}
                enabledWhenOffline
                shouldHideFixErrorsAlert
                validate={(values) => {
                    const errors: FormErrorsOf<ID> = {};
                    errors[inputID] = getError?.(readText(values));
                    return errors;
                }}
                onSubmit={(values) => {
                    const text = readText(values);
                    onSave(text);
                    // The route gets the new text because a rename can make the old address point
                    // at nothing. The back button calls it with no text, as nothing was saved.
                    Navigation.goBack(getBackRoute?.(text));
                }}
            >
                {children}
            </FormProvider>
        </WorkspacePane>
    );
}
