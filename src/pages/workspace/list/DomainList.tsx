/*
 * Lists the stored domains under a heading, sorted by name, and draws nothing when there are none.
 * DomainList does the filtering and sorting; each row then asks useDomain whether the user is an
 * admin, and together with the domain's validated flag that decides what can be pressed and which
 * marks appear. Rows lead to the domain's pages and change no data themselves.
 */
import {icons} from '@src/assets/icons';
import {Badge} from '@src/components/controls/Badge';
import {Icon} from '@src/components/controls/Icon';
import {BasePressable} from '@src/components/controls/Pressable';
import {Text} from '@src/components/controls/Text';
import {View} from '@src/components/controls/View';
import {OfflineWithFeedback} from '@src/components/feedback/OfflineWithFeedback';
import {ThreeDotsMenu} from '@src/components/screen/HeaderWithBackButton/ThreeDotsMenu';
import LODEXKEYS from '@src/constants/LODEXKEYS';
import ROUTES from '@src/constants/ROUTES';
import {useResponsiveLayout} from '@src/hooks/layout/useResponsiveLayout';
import {useTheme} from '@src/hooks/theme/useTheme';
import {useThemeStyles} from '@src/hooks/theme/useThemeStyles';
import {useLocalize} from '@src/hooks/useLocalize';
import {useLodex} from '@src/hooks/useLodex';
import Navigation from '@src/libs/Navigation/Navigation';
import {variables} from '@src/styles';
import type {Domain} from '@src/types/lodex/workspaces/Domain';
import {getDomainName, useDomain} from '../domains/useDomain';

/**
 * Three cases: someone who is no admin gets a disabled row without marks; the admin of a validated
 * domain gets a chevron; the admin of one not yet validated gets a badge and a menu instead of the
 * chevron.
 */
function DomainMenuItem({domain}: {domain: Domain}) {
    const theme = useTheme();
    const styles = useThemeStyles();
    const {translate} = useLocalize();
    const {shouldUseNarrowLayout} = useResponsiveLayout();
    const {isAdmin} = useDomain(domain.accountID);
    const needsVerifying = isAdmin && !domain.validated;
    // A narrow layout starts at DOMAIN_INITIAL, while a wide one goes straight to the SAML page.
    const open = () => Navigation.navigate((shouldUseNarrowLayout ? ROUTES.DOMAIN_INITIAL : ROUTES.DOMAIN_SAML).getRoute(domain.accountID));
    // Shown only where needsVerifying holds. The first item repeats the press on the row, and the
    // second leads to the verification.
    const menuItems = [
        {text: translate('domain.goToDomain'), icon: icons.globe, onSelected: open},
        {
            text: translate('domain.verifyDomain.title'),
            icon: icons.shield,
            onSelected: () => Navigation.navigate(ROUTES.WORKSPACES_VERIFY_DOMAIN.getRoute(domain.accountID)),
        },
    ];

    // The menu is a sibling of the pressable, not a child, so one button does not lie inside
    // another and a press on the menu does not open the domain as well.
    return (
        <OfflineWithFeedback pendingAction={domain.pendingAction}>
            <View role="listitem" style={[styles.flexRow, styles.alignItemsCenter, styles.mh2, styles.pr3]}>
                <BasePressable
                    className="focus-inside"
                    role="button"
                    disabled={!isAdmin}
                    style={[styles.optionRow, styles.flex1, styles.mnw0, styles.userSelectNone]}
                    hoverStyle={styles.hoveredComponentBG}
                    pressStyle={{backgroundColor: theme.border}}
                    onPress={open}
                >
                    <View style={[styles.alignItemsCenter, {width: variables.avatarSizeNormal}]}>
                        <Icon src={icons.globe} fill={theme.icon} />
                    </View>
                    <Text numberOfLines={1} style={[styles.textStrong, styles.flex1]}>
                        {getDomainName(domain)}
                    </Text>
                    {needsVerifying && <Badge text={translate('domain.notVerified')} />}
                    {isAdmin && !needsVerifying && <Icon src={icons['chevron-right']} fill={theme.icon} />}
                </BasePressable>
                {needsVerifying && (
                    <View style={styles.pl5}>
                        <ThreeDotsMenu menuItems={menuItems} />
                    </View>
                )}
            </View>
        </OfflineWithFeedback>
    );
}

/** The e-mail domains that the user's organisations manage. */
export function DomainList() {
    const styles = useThemeStyles();
    const {translate, localeCompare} = useLocalize();
    const [stored] = useLodex(LODEXKEYS.DARUZUZION.DOMAIN);
    // An entry can be empty or lack an email, and both are dropped; flatMap with [domain] or []
    // also narrows the type, which leaves only defined domains for getDomainName. toSorted returns
    // a new array.
    const domains = Object.values(stored ?? {})
        .flatMap((domain) => (domain?.email ? [domain] : []))
        .toSorted((one, other) => localeCompare(getDomainName(one), getDomainName(other)));
    // Without this a user who has no domains would see a heading over an empty list.
    if (domains.length === 0) {
        return null;
    }

    return (
        <>
            <Text role="heading" aria-level={2} style={[styles.textHeadlineH2, styles.ph5, styles.mt8, styles.mb2]}>
                {translate('common.domains')}
            </Text>
            <View role="list" accessibilityLabel={translate('common.domains')}>
                {domains.map((domain) => (
                    <DomainMenuItem key={domain.accountID} domain={domain} />
                ))}
            </View>
        </>
    );
}
