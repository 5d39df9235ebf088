/*
 * Shows the domain's name as a header and a single menu entry that opens the SAML page.
 * DomainFrame handles loading and access, and the header's back button returns to the list of
 * workspaces.
 */
import {icons} from '@src/assets/icons';
import {MenuItem} from '@src/components/lists/MenuItem';
import ROUTES from '@src/constants/ROUTES';
import {useResponsiveLayout} from '@src/hooks/layout/useResponsiveLayout';
import {useThemeStyles} from '@src/hooks/theme/useThemeStyles';
import {useLocalize} from '@src/hooks/useLocalize';
import Navigation from '@src/libs/Navigation/Navigation';
import {DomainFrame} from './DomainFrame';
import {useDomain} from './useDomain';

/** The sidebar of a domain. */
export default function DomainInitialPage() {
    const styles = useThemeStyles();
    const {translate} = useLocalize();
    // On a wider screen the entry is drawn as focused, as that of the page open beside the
    // sidebar. On a small screen the sidebar stands alone, so nothing is marked as open. The
    // spacing of the header and the entry's minimum height follow the same distinction.
    const {isSmallScreenWidth} = useResponsiveLayout();
    const {accountID, domainName} = useDomain();
    return (
        <DomainFrame
            testID="DomainInitialPage"
            style={styles.bgTransparent}
            title={domainName}
            shouldShowBorderBottom={false}
            headerStyle={!isSmallScreenWidth && [styles.gap3, styles.pt2]}
            onBackButtonPress={() => Navigation.goBack(ROUTES.WORKSPACES_LIST)}
        >
            <MenuItem
                isInSidebar
                icon={icons['user-lock']}
                title={translate('domain.saml')}
                focused={!isSmallScreenWidth}
                wrapperStyle={!isSmallScreenWidth && styles.mnh40}
                onPress={() => Navigation.navigate(ROUTES.DOMAIN_SAML.getRoute(accountID))}
            />
        </DomainFrame>
    );
}
