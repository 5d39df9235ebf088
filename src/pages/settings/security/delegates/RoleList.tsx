/*
 * Shows the roles a delegate can have as a list with a single choice, under a header that links to
 * the help page. It keeps no choice of its own: the caller passes in the selected role and decides
 * in onSelectRole what a press leads to.
 */
import {SelectionList, SingleSelectListItem} from '@src/components/lists/SelectionList';
import {Text} from '@src/components/controls/Text';
import {TextLink} from '@src/components/controls/TextLink';
import CONST from '@src/constants/CONST';
import {useLocalize} from '@src/hooks/useLocalize';
import {useThemeStyles} from '@src/hooks/theme/useThemeStyles';
import type {DelegateRole} from '@src/types/lodex/people/Account';

interface RoleListProps {
    /**
     * A plain string, as it may come straight from a route. A text that equals none of the roles,
     * or undefined, leaves all rows unselected.
     */
    selectedRole: string | undefined;
    onSelectRole: (role: DelegateRole) => void;
}

/** How much somebody may do in the account. */
export function RoleList({selectedRole, onSelectRole}: RoleListProps) {
    const styles = useThemeStyles();
    const {translate, wordSpace, fullStop} = useLocalize();
    // Built from the constant, so a role added there appears here too, in the order of the
    // constant, and needs texts for both translation keys. The role is also the key of its row,
    // which is why selectedRole can serve as the key of the row focused at first.
    const roles = Object.values(CONST.DELEGATE_ROLE).map((role) => ({
        value: role,
        text: translate('delegate.role', {role}),
        alternateText: translate('delegate.roleDescription', {role}),
        isSelected: role === selectedRole,
        keyForList: role,
    }));
    return (
        <SelectionList
            data={roles}
            ListItem={SingleSelectListItem}
            alternateNumberOfSupportedLines={4}
            isAlternateTextMultilineSupported
            initiallyFocusedItemKey={selectedRole}
            shouldUpdateFocusedIndex
            customListHeader={
                <Text style={[styles.ph5, styles.pb4]}>
                    {translate('delegate.accessLevelDescription')}
                    {wordSpace}
                    <TextLink href={CONST.SIDEKAR_HELP_URL}>{translate('common.learnMore')}</TextLink>
                    {fullStop}
                </Text>
            }
            onSelectRow={({value}) => onSelectRole(value)}
        />
    );
}
