/*
 * Shows the chosen person and role for a last look before access is given. Nothing is sent from
 * here: the button only carries login and role on to the magic code page, where the request is
 * made. Both the back button and the role row return to the choice of role.
 */
import {Button} from '@src/components/controls/Button';
import {FixedFooter} from '@src/components/screen/FixedFooter';
import {MenuItem} from '@src/components/lists/MenuItem';
import {MenuItemWithTopDescription} from '@src/components/lists/MenuItemWithTopDescription';
import {ScrollView} from '@src/components/controls/ScrollView';
import {Text} from '@src/components/controls/Text';
import CONST from '@src/constants/CONST';
import {withQuery} from '@src/constants/navigation/route';
import ROUTES from '@src/constants/ROUTES';
import {useLocalize} from '@src/hooks/useLocalize';
import {useThemeStyles} from '@src/hooks/theme/useThemeStyles';
import Navigation from '@src/libs/Navigation/Navigation';
import type {PageProps} from '@src/libs/Navigation/types';
import {DelegatePage} from './DelegatePage';
import {usePerson} from './usePerson';

/** Shows once more who gets in and how far, before a magic code makes it so. */
export default function ConfirmDelegatePage({route}: PageProps) {
    const styles = useThemeStyles();
    const {translate} = useLocalize();
    // Without a role in the route, ALL is shown, and the same value goes into the next route, so
    // the code page receives the role the user saw here.
    const {login = '', role = CONST.DELEGATE_ROLE.ALL} = route.params ?? {};
    const person = usePerson(login);
    // The current role goes along in the query, so the role page can tell what was chosen.
    // AddDelegatePage opens that page without a role, so the two addresses differ in their
    // parameters, which compareParams: false leaves out of the comparison.
    const changeRole = () => Navigation.goBack(withQuery(ROUTES.SETTINGS_DELEGATE_ROLE.getRoute(login), {role}), {compareParams: false});
    return (
        <DelegatePage testID="ConfirmDelegatePage" title={translate('delegate.addSidekar')} onBackButtonPress={changeRole}>
            <ScrollView style={styles.flex1}>
                <Text style={[styles.ph5, styles.pb3]}>{translate('delegate.confirmSidekar')}</Text>
                <MenuItem {...person} interactive={false} />
                <MenuItemWithTopDescription
                    description={translate('delegate.accessLevel')}
                    title={translate('delegate.role', {role})}
                    shouldShowRightIcon
                    onPress={changeRole}
                />
                <Text style={[styles.textLabelSupporting, styles.ph5]}>{translate('delegate.roleDescription', {role})}</Text>
            </ScrollView>
            <FixedFooter addBottomSafeAreaPadding>
                <Button
                    large
                    success
                    pressOnEnter
                    text={translate('delegate.addSidekar')}
                    onPress={() => Navigation.goOn(ROUTES.SETTINGS_DELEGATE_CONFIRM_MAGIC_CODE.getRoute(login, role))}
                />
            </FixedFooter>
        </DelegatePage>
    );
}
