/*
 * Gathers controls for sharing, banners, pinning and dragging in one gallery section. Sharing owns
 * the order of the draggable stops and a ref through which its button starts the download of the
 * QR code. DropArea keeps its own state, the name of the last dropped file, so a drop does not
 * render the rest of the section again.
 */
import {useRef, useState} from 'react';
import {icons} from '@src/assets/icons';
import {Banner} from '@src/components/feedback/Banner';
import {Button} from '@src/components/controls/Button';
import {CollapsibleSection} from '@src/components/controls/CollapsibleSection';
import {DragAndDropConsumer, DragAndDropProvider, DraggableList, DropZoneUI} from '@src/components/media/DragAndDrop';
import {MenuItem} from '@src/components/lists/MenuItem';
import {PinButton} from '@src/components/reports/PinButton';
import {QRShareWithDownload} from '@src/components/media/QRShare';
import type {QRShareWithDownloadHandle} from '@src/components/media/QRShare';
import {Text} from '@src/components/controls/Text';
import {TextBlock} from '@src/components/controls/TextBlock';
import {View} from '@src/components/controls/View';
import {useTheme} from '@src/hooks/theme/useTheme';
import {useThemeStyles} from '@src/hooks/theme/useThemeStyles';
import Log from '@src/libs/diagnostics/Log';
import type {GallerySection} from '../types';

/**
 * The two reports cover both states of the pin button. The second leaves isPinned out altogether,
 * so it also shows that an absent flag is accepted.
 */
const PINNED = {reportID: '1', isPinned: true};
const UNPINNED = {reportID: '2'};

function DropArea() {
    const theme = useTheme();
    const styles = useThemeStyles();
    // Holds a name only, never the file itself. While there is no name, the text falls back to the
    // hint.
    const [fileName, setFileName] = useState('');
    // The consumer stands inside the provider along with the content it covers. Only the first
    // file of a drop counts: with three files dropped, the name of the first is shown. A drop that
    // carries no file, such as selected text, clears the name and brings the hint back.
    return (
        <View style={{height: 220, border: `1px solid ${theme.border}`, borderRadius: 12, overflow: 'hidden'}}>
            <DragAndDropProvider>
                <View style={[styles.flex1, styles.alignItemsCenter, styles.justifyContentCenter]}>
                    <Text style={styles.textSupporting}>{fileName || 'Drag a file here'}</Text>
                </View>
                <DragAndDropConsumer onDrop={(event) => setFileName(event.dataTransfer?.files[0]?.name ?? '')}>
                    <DropZoneUI
                        icon={icons.paperclip}
                        dropTitle="Add attachments"
                        dropStyles={{backgroundColor: theme.attachmentDropBG}}
                        dashedBorderStyles={styles.activeDropzoneDashedBorder(theme.attachmentDropBorderColorActive, true)}
                    />
                </DragAndDropConsumer>
            </DragAndDropProvider>
        </View>
    );
}

function Sharing() {
    const styles = useThemeStyles();
    const code = useRef<QRShareWithDownloadHandle>(null);
    // The array order is the order of the stops. Each string is also the key of its row in the
    // list, so two equal stops would clash.
    const [stops, setStops] = useState(['Harbor Street 14', 'Pine Street 2200', 'Pier 7']);
    // Before the QR code is mounted the ref is null, and the optional chain then skips the whole
    // expression, including the catch. A failed download ends up in the log instead of as an
    // unhandled rejection.
    const download = () => {
        code.current?.download().catch((error: unknown) => Log.warn(String(error)));
    };
    // The list reports the complete reordered array when a drag ends, and storing it is what makes
    // the new order last. Descriptions count from one, so the row at index 0 reads "Stop 1". Only
    // the banner with shouldRenderHTML has markup in its text.
    return (
        <View style={[styles.gap4, {maxWidth: 400}]}>
            <QRShareWithDownload
                ref={code}
                url="http://app.localhost/a/1"
                title="Ilse Brandt"
                subtitle="ilse@harborandpine.studio"
                svgLogo={icons['tallivo-app-icon']}
            />
            <Button icon={icons.download} text="Download" onPress={download} />
            <Banner text="This chat is read only." shouldShowIcon shouldShowCloseButton onClose={() => {}} onPress={() => {}} />
            <Banner text="Questions about your <strong>trial</strong>?" shouldRenderHTML shouldShowButton />
            <CollapsibleSection title="What happens next?" shouldShowSectionBorder>
                <Text style={styles.pv3}>Your bank sends three small amounts within two days.</Text>
            </CollapsibleSection>
            <View style={styles.flexRow}>
                <PinButton report={PINNED} />
                <PinButton report={UNPINNED} />
            </View>
            <View style={[styles.flexRow, styles.flexWrap]}>
                <TextBlock text="Words that wrap, word by word, also where a word comes twice" textStyles={styles.textLabelSupporting} />
            </View>
            <View style={{height: 180}}>
                <DraggableList
                    data={stops}
                    keyExtractor={(stop) => stop}
                    renderItem={({item, getIndex}) => (
                        <MenuItem
                            title={item}
                            description={`Stop ${getIndex() + 1}`}
                            shouldShowDescriptionOnTop
                            iconRight={icons['drag-handles']}
                            shouldShowRightIcon
                        />
                    )}
                    onDragEnd={({data}) => setStops(data)}
                />
            </View>
            <DropArea />
        </View>
    );
}

export const section: GallerySection = {title: 'Sharing, notices and dragging', place: 60, Content: Sharing};
