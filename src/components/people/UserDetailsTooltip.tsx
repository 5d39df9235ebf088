import type {ReactNode} from 'react';
import {useLodex} from '@src/hooks/useLodex';
import LODEXKEYS from '@src/constants/LODEXKEYS';
import {useLocalize} from '@src/hooks/useLocalize';
import {useRule} from '@src/hooks/useRule';
import {useThemeStyles} from '@src/hooks/theme/useThemeStyles';
import {readDisplayName} from '@src/libs/people/PersonalDetailsUtils';
import type {Icon} from '@src/libs/reports/ReportUtils';
import {Avatar} from '@src/components/media/Avatar';
import {Text} from '@src/components/controls/Text';
import {Tooltip} from '@src/components/layers/Tooltip';
import {View} from '@src/components/controls/View';

interface UserDetailsTooltipProps {
    accountID: number | undefined;
    /** For whom they acted: "on behalf of Ilse". */
    capacity?: string;
    /** Shown for accounts that the client does not know. */
    fallbackDisplayName?: string;
    /** The avatar beside which the tooltip stands; for workspaces it is all there is to show. */
    icon?: Icon;
    shouldRender?: boolean;
    /** One element that takes a ref and mouse handlers. */
    children: ReactNode;
}

/** Only drawn while it shows, so that a long list reads nobody's details in advance. */
function UserDetails({accountID, capacity, fallbackDisplayName = '', icon}: Omit<UserDetailsTooltipProps, 'children'>) {
    const styles = useThemeStyles();
    const {formatPhoneNumber} = useLocalize();
    const consult = useRule();
    const [people] = useLodex(LODEXKEYS.PERSONAL_DETAILS_LIST);
    const details = accountID ? people?.[accountID] : undefined;
    const isWorkspace = icon?.type === 'workspace';
    const handle = isWorkspace ? '' : formatPhoneNumber(details?.login);
    const name = (isWorkspace ? icon.name : consult(() => readDisplayName(details?.displayName))) || fallbackDisplayName;
    return (
        <View style={[styles.alignItemsCenter, styles.pv2, styles.ph1]}>
            <Avatar
                source={isWorkspace ? icon.source : (details?.avatarThumbnail ?? details?.avatar)}
                avatarID={isWorkspace ? icon.id : accountID}
                type={icon?.type}
                name={name}
            />
            <Text style={[styles.mt2, styles.textStrong, styles.textReversed, styles.textAlignCenter]}>{name}</Text>
            {!!handle && handle !== name && <Text style={[styles.textMicro, styles.textReversed, styles.textAlignCenter]}>{handle}</Text>}
            {!!capacity && <Text style={[styles.textMicro, styles.textReversed, styles.textAlignCenter]}>{capacity}</Text>}
        </View>
    );
}

/** Tells who somebody is while the mouse rests on their name or picture. */
export function UserDetailsTooltip({children, shouldRender = true, ...details}: UserDetailsTooltipProps) {
    const isKnown = !!details.accountID || !!details.icon || !!details.fallbackDisplayName;
    return (
        <Tooltip shouldRender={shouldRender && isKnown} renderTooltipContent={() => <UserDetails {...details} />}>
            {children}
        </Tooltip>
    );
}
