/*
 * Shows a QR code of the user's profile address in a modal, with one row to copy that address and
 * one to download the code. The address is built once per render and feeds both the code and the
 * clipboard, so the two can't differ. Downloading goes through a ref to the code component, which
 * does the work itself. Copying also starts a short rest, during which the row shows that it has
 * been done.
 */
import {Str} from '@commonkit/str';
import {useRef} from 'react';
import {icons} from '@src/assets/icons';
import {MenuItem} from '@src/components/lists/MenuItem';
import {ModalPane} from '@src/components/layers/ModalPane';
import {QRShareWithDownload} from '@src/components/media/QRShare';
import type {QRShareWithDownloadHandle} from '@src/components/media/QRShare';
import {ScrollView} from '@src/components/controls/ScrollView';
import {View} from '@src/components/controls/View';
import ROUTES from '@src/constants/ROUTES';
import {useCurrentUserPersonalDetails} from '@src/hooks/people/useCurrentUserPersonalDetails';
import {useLocalize} from '@src/hooks/useLocalize';
import {useThemeStyles} from '@src/hooks/theme/useThemeStyles';
import {useThrottledButtonState} from '@src/hooks/timing/useThrottledButtonState';
import {Clipboard} from '@src/libs/platform/Clipboard';
import {environmentURL} from '@src/libs/platform/Environment';
import Log from '@src/libs/diagnostics/Log';

interface ShareProfileProps {
    /**
     * The caller owns the visibility; the modal merely asks to be closed through onClose.
     */
    isVisible: boolean;
    onClose: () => void;
}

/** A code for somebody else's phone, which leads to the user's profile. */
export function ShareProfile({isVisible, onClose}: ShareProfileProps) {
    const styles = useThemeStyles();
    const {translate, formatPhoneNumber} = useLocalize();
    // The login comes first and the email stands in where there is none. The default keeps the
    // fallback a string for the calls below.
    const {accountID, displayName, login, email = ''} = useCurrentUserPersonalDetails();
    const card = useRef<QRShareWithDownloadHandle>(null);
    // While isReady is false the copy row shows a checkmark and the copied text; calling rest
    // starts that state.
    const [isReady, rest] = useThrottledButtonState();
    // Strangers learn of nobody's address by themselves, and need one to write to
    const url = new URL(ROUTES.PROFILE.getRoute(accountID, undefined, Str.removeSMSDomain(login ?? email)), environmentURL).href;
    const save = () => {
        // Without a mounted code the optional chain ends early, and the catch is skipped with it.
        // A failed download is logged and not shown to the user.
        card.current?.download().catch((error: unknown) => Log.warn('[Profile] The code was not saved', {error: String(error)}));
    };
    return (
        <ModalPane testID="ShareProfile" title={translate('common.share')} isVisible={isVisible} onClose={onClose}>
            <ScrollView style={styles.flex1} addBottomSafeAreaPadding>
                <View style={[styles.ph5, styles.pb4]}>
                    <QRShareWithDownload ref={card} url={url} title={displayName} subtitle={formatPhoneNumber(login ?? email)} />
                </View>
                <MenuItem
                    icon={isReady ? icons.copy : icons.checkmark}
                    title={translate(isReady ? 'qrCodes.copy' : 'qrCodes.copied')}
                    success={!isReady}
                    onPress={() => {
                        // Copies the same absolute address that the code contains, without the
                        // phone formatting used for the subtitle.
                        Clipboard.setString(url);
                        rest();
                    }}
                />
                <MenuItem icon={icons.download} title={translate('common.download')} onPress={save} />
            </ScrollView>
        </ModalPane>
    );
}
