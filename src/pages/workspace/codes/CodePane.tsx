/*
 * Lays out the settings of a single category or tag and guards the two changes that could leave a
 * workspace without one. Turning the code off or deleting it first looks at mustStay: if it is
 * set, a dialog explains why, and no callback runs. Otherwise the switch calls the page's callback
 * at once, while deletion waits for a confirmation. The pages own the routes and the writes; the
 * only state here is which dialog is open.
 */
import {useState} from 'react';
import type {ReactNode} from 'react';
import {icons} from '@src/assets/icons';
import {ConfirmModal} from '@src/components/layers/ConfirmModal';
import {MenuItem} from '@src/components/lists/MenuItem';
import {MenuItemWithTopDescription} from '@src/components/lists/MenuItemWithTopDescription';
import {ScrollView} from '@src/components/controls/ScrollView';
import {SwitchRow} from '@src/components/lists/SwitchRow';
import {useLocalize} from '@src/hooks/useLocalize';
import {useThemeStyles} from '@src/hooks/theme/useThemeStyles';
import Navigation from '@src/libs/Navigation/Navigation';
import type {PolicyCategory} from '@src/types/lodex/PolicyCategory';
import type {PolicyFeatureName} from '@src/types/lodex/Policy';
import type {PolicyTag} from '@src/types/lodex/PolicyTag';
import {WorkspacePane} from '@src/components/workspaces/WorkspacePane';
import {KeepOneModal} from './KeepOneModal';
import type {CodeTexts} from './texts';

interface CodePaneProps {
    testID: string;
    texts: CodeTexts;
    featureName: PolicyFeatureName;
    /**
     * Undefined where the page found no such category or tag, which blocks the pane.
     */
    code: PolicyCategory | PolicyTag | undefined;
    /**
     * The readable name, used as the title of the pane and of the name row; the stored name stays
     * with the page, inside its routes and callbacks.
     */
    shownName: string;
    /** Expenses need one, and there is no other left. */
    mustStay: boolean;
    /**
     * Locks the name and hides the delete row, but leaves the switch and the GL code usable. The
     * tag page also sets it when the workspace does not have exactly one list.
     */
    isConnected: boolean;
    nameRoute: string;
    glCodeRoute: string;
    backRoute: string;
    onSetEnabled: (isEnabled: boolean) => void;
    onDelete: () => void;
    onDismissError: () => void;
    /**
     * Further rows, placed between the GL code and the delete row.
     */
    children?: ReactNode;
}

/** One category or tag, with all that can be changed about it. */
export function CodePane({
    testID,
    texts,
    featureName,
    code,
    shownName,
    mustStay,
    isConnected,
    nameRoute,
    glCodeRoute,
    backRoute,
    onSetEnabled,
    onDelete,
    onDismissError,
    children,
}: CodePaneProps) {
    const styles = useThemeStyles();
    const {translate} = useLocalize();
    // One value for both dialogs, so they can't be open together; undefined means that neither is.
    const [question, setQuestion] = useState<'delete' | 'keepOne'>();
    const goBack = () => Navigation.goBack(backRoute);
    // Without a code the switch reads as off and nothing is pending, so the rows can still be
    // built behind the blocked pane.
    const {enabled = false, pendingFields, errors} = code ?? {};
    // With mustStay set, switching off opens the explanation and leaves the code as it was, so the
    // switch still shows the stored value. Switching on never leaves fewer enabled codes and so
    // goes straight to onSetEnabled.
    return (
        <WorkspacePane testID={testID} title={shownName} featureName={featureName} shouldBeBlocked={!code} onBackButtonPress={goBack}>
            <ScrollView style={styles.flex1} addBottomSafeAreaPadding>
                <SwitchRow
                    label={translate('workspace.common.enabled')}
                    isOn={enabled}
                    pendingAction={pendingFields?.enabled}
                    errors={errors}
                    onClose={onDismissError}
                    onToggle={(isOn) => (!isOn && mustStay ? setQuestion('keepOne') : onSetEnabled(isOn))}
                />
                <MenuItemWithTopDescription
                    description={translate('common.name')}
                    title={shownName}
                    pendingAction={pendingFields?.name}
                    interactive={!isConnected}
                    shouldShowRightIcon={!isConnected}
                    onPress={() => Navigation.navigate(nameRoute)}
                />
                <MenuItemWithTopDescription
                    description={translate('workspace.categories.glCode')}
                    title={code?.['GL Code']}
                    pendingAction={pendingFields?.['GL Code']}
                    shouldShowRightIcon
                    onPress={() => Navigation.navigate(glCodeRoute)}
                />
                {children}
                {!isConnected && (
                    <MenuItem
                        icon={icons.trashcan}
                        title={translate(texts.delete[0])}
                        onPress={() => setQuestion(mustStay ? 'keepOne' : 'delete')}
                    />
                )}
            </ScrollView>
            <ConfirmModal
                danger
                isVisible={question === 'delete'}
                title={translate(texts.delete[0])}
                prompt={translate(texts.deletePrompt[0])}
                confirmText={translate('common.delete')}
                cancelText={translate('common.cancel')}
                onCancel={() => setQuestion(undefined)}
                onConfirm={() => {
                    // Closes the dialog before the code is deleted, then leaves the pane, whose
                    // subject is being removed.
                    setQuestion(undefined);
                    onDelete();
                    goBack();
                }}
            />
            <KeepOneModal texts={texts} isVisible={question === 'keepOne'} onClose={() => setQuestion(undefined)} />
        </WorkspacePane>
    );
}
