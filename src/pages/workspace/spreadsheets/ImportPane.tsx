/*
 * Frames the last step of an import around the children a page gives it. A press on the button
 * runs getError first and calls importFunction only when no text comes back. How the import went
 * is read from the stored sheet rather than from the returned value, and that opens the dialog.
 * Confirming it hides the dialog, and the pane goes back to the list once the dialog has gone.
 */
import {useState} from 'react';
import {Button} from '@src/components/controls/Button';
import {FormHelpMessage} from '@src/components/forms/FormHelpMessage';
import {FixedFooter} from '@src/components/screen/FixedFooter';
import {WorkspacePane} from '@src/components/workspaces/WorkspacePane';
import type {WorkspacePaneProps} from '@src/components/workspaces/WorkspacePane';
import {useNetwork} from '@src/hooks/basics/useNetwork';
import {useIsScreenFocused} from '@src/hooks/navigation/useIsScreenFocused';
import {useThemeStyles} from '@src/hooks/theme/useThemeStyles';
import {useLocalize} from '@src/hooks/useLocalize';
import {useLodex} from '@src/hooks/useLodex';
import Navigation from '@src/libs/Navigation/Navigation';
import {WINDOW_KEYS} from '@src/libs/store/windowKeys';
import {ImportSpreadsheetConfirmModal} from './ImportSpreadsheetConfirmModal';
import {useCloseImportPage} from './useCloseImportPage';

export interface ImportPaneProps extends WorkspacePaneProps {
    /** Where the user lands once the import has been answered. */
    listRoute: string;
    /**
     * A returned text stops the import and appears above the button; undefined lets it go on.
     */
    getError?: () => string | undefined;
    /** Tells whether it has sent the import. */
    importFunction: () => boolean | Promise<boolean>;
}

/** The last step of an import: the button that sends it, and the dialog that tells how it went. */
export function ImportPane({listRoute, getError, importFunction, shouldBeBlocked, children, ...pane}: ImportPaneProps) {
    const styles = useThemeStyles();
    const {translate} = useLocalize();
    const {isOffline} = useNetwork();
    const isFocused = useIsScreenFocused();
    const [sheet, {status}] = useLodex(WINDOW_KEYS.IMPORTED_SPREADSHEET);
    const {setIsClosing} = useCloseImportPage();
    // The button spins while importing and is disabled while closing. The closing stage also keeps
    // the dialog hidden although the stored answer is still there.
    const [stage, setStage] = useState<'mapping' | 'importing' | 'closing'>('mapping');
    // Remembers the sheet object the text was made for, so the message disappears by itself once
    // the store hands out another one.
    const [mistake, setMistake] = useState<{text: string; sheet: typeof sheet}>();
    // Before the store has loaded, a missing sheet proves nothing, yet it would block the pane
    // below.
    if (status === 'loading') {
        return null;
    }

    // The answer to an import before may come late
    const isAnswered = !!sheet?.shouldFinalModalBeOpened && sheet.importFinalModal?.fileURI === sheet.fileURI;
    const start = async () => {
        const text = getError?.();
        setMistake(text ? {text, sheet} : undefined);
        // False means that nothing was sent, as when a page goes on to ask for more, so the button
        // must not start to spin.
        if (!text && (await importFunction())) {
            setStage('importing');
        }
    };
    const footer = (
        <FixedFooter style={styles.pt3}>
            {/* Another role for a column may be what was missing */}
            {mistake?.sheet === sheet && <FormHelpMessage isAnswer message={mistake?.text} style={styles.mb3} />}
            <Button
                success
                large
                isDecisive
                pressOnEnter
                text={translate('common.import')}
                isLoading={stage === 'importing'}
                isDisabled={isOffline || stage === 'closing'}
                onPress={() => void start()}
            />
        </FixedFooter>
    );
    return (
        <WorkspacePane shouldUseScrollView {...pane} shouldBeBlocked={shouldBeBlocked || !sheet?.data} footer={footer}>
            {children}
            <ImportSpreadsheetConfirmModal
                isVisible={isFocused && stage !== 'closing' && isAnswered}
                closeImportPageAndModal={() => {
                    // The flag has to be set by the time the pane unmounts, since the cleanup of
                    // the hook reads it to forget the import.
                    setIsClosing(true);
                    setStage('closing');
                }}
                onModalHide={() => stage === 'closing' && Navigation.goBack(listRoute)}
            />
        </WorkspacePane>
    );
}
