import {useLodex} from '@src/hooks/useLodex';
import CONST from '@src/constants/CONST';
import LODEXKEYS from '@src/constants/LODEXKEYS';
import {useLocalize} from '@src/hooks/useLocalize';

/** How a row shows the person behind a login, also one whom this client does not know. */
export function usePerson(login: string) {
    const {formatPhoneNumber} = useLocalize();
    const [details] = useLodex(
        LODEXKEYS.PERSONAL_DETAILS_LIST,
        {
            selector: (list) => Object.values(list ?? {}).find((person) => person?.login === login),
        },
        [login],
    );
    const shownLogin = formatPhoneNumber(login);
    const title = details?.displayName || shownLogin;
    return {
        title,
        description: title === shownLogin ? undefined : shownLogin,
        icon: details?.avatar,
        iconType: CONST.ICON_TYPE_AVATAR,
        avatarID: details?.accountID ?? login,
    };
}
