/*
 * Reads a spreadsheet that was picked or dropped and hands it to the next page through the store.
 * Both ways in end in the same function, which reads the file, stores its rows and amounts under
 * an object URL and then navigates to goTo. A failed reading stays on this pane as a message below
 * the button. For multi-level tags the file itself is kept as well, and the hint shown to the user
 * differs.
 */
import {useState} from 'react';
import {icons} from '@src/assets/icons';
import {Button} from '@src/components/controls/Button';
import {Icon} from '@src/components/controls/Icon';
import {Text} from '@src/components/controls/Text';
import {View} from '@src/components/controls/View';
import {FormHelpMessage} from '@src/components/forms/FormHelpMessage';
import {AttachmentPicker} from '@src/components/media/AttachmentPicker';
import {DragAndDropConsumer, DragAndDropProvider, DropZoneUI} from '@src/components/media/DragAndDrop';
import {RenderHTML} from '@src/components/reports/RenderHTML';
import type {PageAccess} from '@src/components/workspaces/PageAccessGuard';
import {WorkspacePane} from '@src/components/workspaces/WorkspacePane';
import CONST from '@src/constants/CONST';
import {useMemoizedLazyIllustrations} from '@src/hooks/theme/useMemoizedLazyIllustrations';
import {useTheme} from '@src/hooks/theme/useTheme';
import {useThemeStyles} from '@src/hooks/theme/useThemeStyles';
import {useLocalize} from '@src/hooks/useLocalize';
import {setSpreadsheetAmounts, setSpreadsheetData} from '@src/libs/actions/workspaces';
import {withObjectURL} from '@src/libs/files/FileUtils';
import {keepFile} from '@src/libs/files/FileUtils/keptFiles';
import {readSpreadsheet, SPREADSHEET_EXTENSIONS} from '@src/libs/files/readSpreadsheet';
import Navigation from '@src/libs/Navigation/Navigation';
import {canUseTouchScreen} from '@src/libs/platform/device/DeviceCapabilities';
import {variables} from '@src/styles';

/**
 * The access props are passed on untouched to the pane, which gets them before its own title and
 * back route.
 */
interface ImportSpreadsheetProps extends PageAccess {
    backTo?: string;
    /** Where the user goes on once the file is read. */
    goTo: string;
    /**
     * Keeps the file beside its rows, passes the flag on to the store and picks the hint for such
     * tags.
     */
    isImportingMultiLevelTags?: boolean;
}

const {ICON_WIDTH, ICON_HEIGHT} = CONST.IMPORT_SPREADSHEET;

/** The pane in which a spreadsheet is chosen, or onto which it is dropped. */
export function ImportSpreadsheet({backTo, goTo, isImportingMultiLevelTags = false, ...access}: ImportSpreadsheetProps) {
    const theme = useTheme();
    const styles = useThemeStyles();
    const {translate, translateHTML} = useLocalize();
    const illustrations = useMemoizedLazyIllustrations(['FolderOpen']);
    const [isReading, setIsReading] = useState(false);
    const [error, setError] = useState<string>();

    // Gets undefined when a picker or a drop yields no file. Of several files only the first
    // arrives here, as both callers take just that one.
    const take = async (picked: File | undefined) => {
        // A drop is still possible while the button spins, so a second file is ignored until the
        // first has been read.
        if (!picked || isReading) {
            return;
        }
        // The message of an earlier file must not stand beside the reading of a new one.
        setError(undefined);
        setIsReading(true);
        // Remembered before the wait, to tell afterwards whether the user is still here.
        const pane = Navigation.getActiveRoute();
        const reading = await readSpreadsheet(picked);
        setIsReading(false);
        // Someone who left during the reading must not be pulled on to the next page, nor have the
        // stored sheet replaced by a file they walked away from.
        if (Navigation.getActiveRoute() !== pane) {
            return;
        }
        // A failed reading carries a translation key in place of rows. Nothing has been stored by
        // then, so the user can simply choose another file.
        if ('error' in reading) {
            setError(translate(reading.error));
            return;
        }
        // The file comes from the result of the reading and not from the argument, so its type and
        // name below are those the reader gave back.
        const {rows, amounts, file} = reading;
        // The URI identifies this import from here on: the kept file is filed under it, and the
        // last step compares it with the URI in the answer.
        const {uri} = withObjectURL(file);
        if (isImportingMultiLevelTags) {
            // The file itself will be sent, perhaps by the next window
            keepFile(uri, file);
        }
        // Awaited so that the sheet is in place before the next page opens; that page is blocked
        // when it finds no data.
        await setSpreadsheetData(rows, uri, file.type, file.name, isImportingMultiLevelTags);
        // Gets the same rows object that was just stored, and so comes after it.
        setSpreadsheetAmounts(rows, amounts);
        Navigation.navigate(goTo);
    };
    // Completes a translation key: on a touch screen with multi-level tags it becomes
    // spreadsheet.chooseSpreadsheetMultiLevelTag, where dragging is not offered.
    const hint = canUseTouchScreen() ? 'chooseSpreadsheet' : 'dragAndDrop';
    const zone = {border: `1px dashed ${theme.borderStrong}`, borderRadius: variables.componentBorderRadiusCard};
    return (
        <WorkspacePane {...access} testID="ImportSpreadsheet" title={translate('spreadsheet.importSpreadsheet')} backButtonRoute={backTo}>
            <DragAndDropProvider>
                <View
                    style={[
                        styles.flex1,
                        styles.mh5,
                        styles.mt2,
                        styles.mb5,
                        styles.p6,
                        styles.gap3,
                        styles.alignItemsCenter,
                        styles.justifyContentCenter,
                        zone,
                    ]}
                >
                    <Icon src={illustrations.FolderOpen} width={ICON_WIDTH} height={ICON_HEIGHT} />
                    <Text role="heading" aria-level={2} textAlign="center" style={styles.textHeadlineH2}>
                        {translate('spreadsheet.upload')}
                    </Text>
                    <RenderHTML
                        html={translateHTML(isImportingMultiLevelTags ? `spreadsheet.${hint}MultiLevelTag` : `spreadsheet.${hint}`)}
                        style={styles.textAlignCenter}
                    />
                    <AttachmentPicker acceptedFileTypes={SPREADSHEET_EXTENSIONS} accessibilityLabel={translate('spreadsheet.upload')}>
                        {({openPicker}) => (
                            <Button
                                success
                                text={translate('receipt.chooseFile')}
                                isLoading={isReading}
                                onPress={() => openPicker({onPicked: ([file]) => void take(file)})}
                            />
                        )}
                    </AttachmentPicker>
                    {!!error && <FormHelpMessage isAnswer message={error} />}
                </View>
                <DragAndDropConsumer onDrop={({dataTransfer}) => void take(dataTransfer?.files[0])}>
                    <DropZoneUI
                        icon={icons.table}
                        dropTitle={translate('spreadsheet.upload')}
                        dropStyles={{backgroundColor: theme.attachmentDropBG}}
                        dashedBorderStyles={styles.activeDropzoneDashedBorder(theme.attachmentDropBorderColorActive, true)}
                    />
                </DragAndDropConsumer>
            </DragAndDropProvider>
        </WorkspacePane>
    );
}
