/*
 * Offers the other clients in two ways: a QR code for one common mobile address, and a menu with a
 * separate link for each client. The menu is derived from a small table, whose entries are mapped
 * to the shape that SettingsMenu expects, with openWebPage supplying the fields that open the
 * link.
 */
import {icons} from '@src/assets/icons';
import {QRShare} from '@src/components/media/QRShare';
import {ScrollView} from '@src/components/controls/ScrollView';
import {View} from '@src/components/controls/View';
import CONST from '@src/constants/CONST';
import {useLocalize} from '@src/hooks/useLocalize';
import {useThemeStyles} from '@src/hooks/theme/useThemeStyles';
import {openWebPage} from '../openWebPage';
import {SettingsMenu} from '../SettingsMenu';
import {SettingsPane} from '../SettingsPane';

/**
 * The name becomes part of a translation key, so 'ios' leads to
 * 'initialSettingsPage.appDownloadLinks.ios.label'. A new client therefore needs a text under its
 * name as well as a row here. The const assertion keeps the names as literal types, so the built
 * keys can be checked against literal key types.
 */
const CLIENTS = [
    {name: 'android', icon: icons.android, link: CONST.APP_DOWNLOAD_LINKS.ANDROID},
    {name: 'ios', icon: icons.apple, link: CONST.APP_DOWNLOAD_LINKS.IOS},
    {name: 'desktop', icon: icons.monitor, link: CONST.APP_DOWNLOAD_LINKS.DESKTOP},
] as const;

/** Where to get the client for other devices: by pointing a phone at the screen, or by a link. */
export default function AppDownloadLinksPage() {
    const styles = useThemeStyles();
    const {translate} = useLocalize();
    return (
        <SettingsPane testID="AppDownloadLinksPage" title={translate('initialSettingsPage.aboutPage.appDownloadLinks')}>
            <ScrollView style={styles.flex1}>
                <View style={[styles.ph5, styles.pb4]}>
                    <QRShare
                        url={CONST.TALLIVO_MOBILE_URL}
                        size={CONST.QR_CODE_SIZE.APP_DOWNLOAD_LINKS}
                        shouldShowTallivoLogo={false}
                        svgLogo={icons['tallivo-app-icon']}
                        logoRatio={CONST.QR.TALLIVO_LOGO_SIZE_RATIO}
                        logoMarginRatio={CONST.QR.TALLIVO_LOGO_MARGIN_RATIO}
                    />
                </View>
                <SettingsMenu
                    items={CLIENTS.map(({name, icon, link}) => ({
                        translationKey: `initialSettingsPage.appDownloadLinks.${name}.label`,
                        icon,
                        ...openWebPage(link),
                    }))}
                />
            </ScrollView>
        </SettingsPane>
    );
}
