import {Str} from '@commonkit/str';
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
    // Who has given no name is called by the login
    const isNamed = !!details?.displayName && details.displayName !== Str.removeSMSDomain(login);
    return {
        title: isNamed ? details.displayName : shownLogin,
        description: isNamed ? shownLogin : undefined,
        icon: details?.avatar,
        iconType: CONST.ICON_TYPE_AVATAR,
        avatarID: details?.accountID ?? login,
    };
}
