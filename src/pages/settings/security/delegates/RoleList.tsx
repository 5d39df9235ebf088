import {SelectionList, SingleSelectListItem} from '@src/components/lists/SelectionList';
import {Text} from '@src/components/controls/Text';
import {TextLink} from '@src/components/controls/TextLink';
import CONST from '@src/constants/CONST';
import {useLocalize} from '@src/hooks/useLocalize';
import {useRule} from '@src/hooks/useRule';
import {useThemeStyles} from '@src/hooks/theme/useThemeStyles';
import {getFullStop, getWordSpace} from '@src/libs/formats/Localize';
import type {DelegateRole} from '@src/types/lodex/people/Account';

interface RoleListProps {
    selectedRole: string | undefined;
    onSelectRole: (role: DelegateRole) => void;
}

/** How much somebody may do in the account. */
export function RoleList({selectedRole, onSelectRole}: RoleListProps) {
    const styles = useThemeStyles();
    const {translate} = useLocalize();
    const consult = useRule();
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
                    {consult(getWordSpace)}
                    <TextLink href={CONST.SIDEKAR_HELP_URL}>{translate('common.learnMore')}</TextLink>
                    {consult(getFullStop)}
                </Text>
            }
            onSelectRow={({value}) => onSelectRole(value)}
        />
    );
}
