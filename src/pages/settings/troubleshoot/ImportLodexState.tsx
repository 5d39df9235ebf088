/*
 * Lets the user pick a text file and passes its content to importLodexState. The parent is told
 * when the work starts and ends, while a failure is kept here and opens a dialog about an invalid
 * file. The dialog has one button, and closing it in any way resets the same flag.
 */
import {useState} from 'react';
import {icons} from '@src/assets/icons';
import {AttachmentPicker} from '@src/components/media/AttachmentPicker';
import {DecisionModal} from '@src/components/layers/DecisionModal';
import {MenuItem} from '@src/components/lists/MenuItem';
import {useLocalize} from '@src/hooks/useLocalize';
import {useResponsiveLayout} from '@src/hooks/layout/useResponsiveLayout';
import {importLodexState} from '@src/libs/actions/diagnostics/importLodexState';
import {releaseObjectURL} from '@src/libs/files/FileUtils';
import type {FileObject} from '@src/libs/files/FileUtils';

interface ImportLodexStateProps {
    /**
     * Called with true once a file is at hand and with false when the import has ended, whether it
     * worked or not.
     */
    setIsLoading: (isLoading: boolean) => void;
}

/** Shows the records from somebody's file in this client, until the user has seen enough. */
export function ImportLodexState({setIsLoading}: ImportLodexStateProps) {
    const {translate} = useLocalize();
    const {isSmallScreenWidth} = useResponsiveLayout();
    const [isRefused, setIsRefused] = useState(false);

    // Uses the first file and ignores further ones. Errors of reading and importing are dealt with
    // inside, which is why the picker's callback needn't wait for the result.
    const take = async ([file]: FileObject[]) => {
        // Has to come before the loading state is set, or an empty choice would leave the parent
        // loading for good.
        if (!file) {
            return;
        }
        setIsLoading(true);
        try {
            // Both awaits belong inside the try: an unreadable file and a refused import then end
            // in the same dialog. Without the outer one, a failed import would slip past the
            // catch.
            await importLodexState(await file.text());
        } catch (error) {
            console.error('Error importing state:', error);
            setIsRefused(true);
        }
        // Reached after success and failure alike, since the catch doesn't throw again. The
        // content has been read by now, so the object URL is no longer needed.
        releaseObjectURL(file);
        setIsLoading(false);
    };
    const close = () => setIsRefused(false);
    return (
        <>
            <AttachmentPicker
                acceptedFileTypes={['text']}
                accessibilityLabel={translate('initialSettingsPage.troubleshoot.importLodexState')}
            >
                {({openPicker}) => (
                    <MenuItem
                        icon={icons.upload}
                        title={translate('initialSettingsPage.troubleshoot.importLodexState')}
                        onPress={() => openPicker({onPicked: (files) => void take(files)})}
                    />
                )}
            </AttachmentPicker>
            <DecisionModal
                title={translate('initialSettingsPage.troubleshoot.invalidFile')}
                prompt={translate('initialSettingsPage.troubleshoot.invalidFileDescription')}
                isSmallScreenWidth={isSmallScreenWidth}
                secondOptionText={translate('common.ok')}
                isVisible={isRefused}
                onSecondOptionSubmit={close}
                onClose={close}
            />
        </>
    );
}
