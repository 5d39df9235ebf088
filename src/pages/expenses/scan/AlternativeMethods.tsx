/*
 * Lists other ways to hand in receipts: the app, an email address and text messages. Each way is
 * an icon with translated HTML, and the last one depends on whether the user has a phone number
 * among their logins. The component takes no props and keeps no state; it reads the login list
 * from the store.
 */
import {Str} from '@commonkit/str';
import {icons} from '@src/assets/icons';
import {Icon} from '@src/components/controls/Icon';
import {Text} from '@src/components/controls/Text';
import {View} from '@src/components/controls/View';
import {RenderHTML} from '@src/components/reports/RenderHTML';
import CONST from '@src/constants/CONST';
import LODEXKEYS from '@src/constants/LODEXKEYS';
import ROUTES from '@src/constants/ROUTES';
import {useEnvironment} from '@src/hooks/basics/useEnvironment';
import {useTheme} from '@src/hooks/theme/useTheme';
import {useThemeStyles} from '@src/hooks/theme/useThemeStyles';
import {useLocalize} from '@src/hooks/useLocalize';
import {useLodex} from '@src/hooks/useLodex';

/** How receipts come in without this window. */
export function AlternativeMethods() {
    const theme = useTheme();
    const styles = useThemeStyles();
    const {translate, translateHTML} = useLocalize();
    const {environmentURL} = useEnvironment();
    const [logins] = useLodex(LODEXKEYS.LOGIN_LIST);
    const phoneNumber = CONST.SMS.RECEIPTS_PHONE_NUMBER;
    // One SMS login among several is enough. While the list is not there yet, the empty object
    // makes this false, so the hint to add a phone number shows first and gives way once a phone
    // login arrives.
    const hasPhone = Object.keys(logins ?? {}).some((login) => Str.isSMSLogin(login));
    // The HTML of a way is also its React key below, so no two ways may have the same text. Links
    // are built on environmentURL, which makes them point to the environment the app is running
    // in.
    const ways = [
        {
            icon: icons.download,
            html: translateHTML('receipt.alternativeMethodsDownloadApp', {
                downloadUrl: `${environmentURL}/${ROUTES.SETTINGS_APP_DOWNLOAD_LINKS}`,
            }),
        },
        {icon: icons.mail, html: translateHTML('receipt.alternativeMethodsForwardReceipts', {email: CONST.EMAIL.RECEIPTS})},
        {
            icon: icons['chat-bubble'],
            html: hasPhone
                ? translateHTML('receipt.alternativeMethodsTextReceipts', {phoneNumber})
                : translateHTML('receipt.alternativeMethodsAddPhoneNumber', {
                      phoneNumber,
                      contactMethodsUrl: `${environmentURL}/${ROUTES.SETTINGS_CONTACT_METHODS}`,
                  }),
        },
    ];
    return (
        <View style={styles.gap1}>
            <Text style={[styles.textLabel, styles.textStrong]}>{translate('receipt.alternativeMethodsTitle')}</Text>
            {ways.map(({icon, html}) => (
                <View key={html} style={[styles.flexRow, styles.alignItemsCenter, styles.gap2, styles.mt1]}>
                    <Icon src={icon} small fill={theme.icon} />
                    <RenderHTML html={html} style={styles.textLabelSupporting} />
                </View>
            ))}
        </View>
    );
}
