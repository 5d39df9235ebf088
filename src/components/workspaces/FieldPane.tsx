import type {ReactNode} from 'react';
import {DiscardTypedConfirmation} from '@src/components/forms/DiscardTypedConfirmation';
import {FormProvider} from '@src/components/forms/Form';
import LODEXKEYS from '@src/constants/LODEXKEYS';
import {useThemeStyles} from '@src/hooks/theme/useThemeStyles';
import {useLocalize} from '@src/hooks/useLocalize';
import Navigation from '@src/libs/Navigation/Navigation';
import {announceDone} from '@src/libs/platform/announce';
import {WorkspacePane} from './WorkspacePane';
import type {WorkspacePaneProps} from './WorkspacePane';

export interface FieldPaneProps extends Omit<WorkspacePaneProps, 'shouldUseScrollView'> {
    /** What is wrong with the text: a sentence or the key of one. */
    getError?: (text: string) => string | undefined;
    /** Gets the text without the blanks around it. The pane closes by itself. */
    onSave: (text: string) => void;
    /** Where the pane goes back to, when that depends on what was saved. */
    getBackRoute?: (savedText?: string) => string;
    /** The pane behind this one has the text in its address, and takes the new one. */
    isRenaming?: boolean;
    /** The text may hold tags. */
    allowHTML?: boolean;
    /** What is made here stays in its list when the service refuses it, so the text is not offered again. */
    isCreating?: boolean;
    /** What is typed stays when the pane is left, until it is saved. */
    shouldKeepTyped?: boolean;
}

/** The input of such a pane. */
export const FIELD = {formID: LODEXKEYS.FORMS.WORKSPACE_FIELD_FORM, inputID: 'text'} as const;

/** A pane with one field and the button that saves it. Leaving it with something typed asks first. */
export function FieldPane({
    getError,
    onSave,
    getBackRoute,
    isRenaming = false,
    allowHTML,
    isCreating = false,
    shouldKeepTyped,
    children,
    ...pane
}: FieldPaneProps & {children: ReactNode}) {
    const styles = useThemeStyles();
    const {translate} = useLocalize();
    const goBack = (savedText?: string) =>
        Navigation.goBack(getBackRoute?.(savedText) ?? pane.backButtonRoute, {compareParams: !isRenaming});
    return (
        <WorkspacePane onBackButtonPress={() => goBack()} {...pane}>
            <FormProvider
                formID={FIELD.formID}
                style={[styles.flexGrow1, styles.ph5]}
                submitButtonText={translate('common.save')}
                allowHTML={allowHTML}
                enabledWhenOffline
                shouldHideFixErrorsAlert
                shouldReturnRefused={!isCreating}
                shouldKeepTyped={shouldKeepTyped}
                validate={({text}) => ({text: getError?.(text.trim())})}
                onSubmit={({text}) => {
                    onSave(text.trim());
                    goBack(text.trim());
                    if (isCreating) {
                        announceDone();
                    }
                }}
            >
                {children}
                <DiscardTypedConfirmation />
            </FormProvider>
        </WorkspacePane>
    );
}
