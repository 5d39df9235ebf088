import {createContext, use, useEffect, useState} from 'react';
import type {ReactNode} from 'react';
import {Str} from '@commonkit/str';
import {useLodex} from '@src/hooks/useLodex';
import CONST from '@src/constants/CONST';
import LODEXKEYS from '@src/constants/LODEXKEYS';

interface LoginContextValue {
    /** What has been typed as e-mail address or phone number. */
    login: string;
    setLogin: (login: string) => void;
}

const {TYPED_LOGIN} = CONST.SESSION_STORAGE_KEYS;

const LoginContext = createContext<LoginContextValue>({login: '', setLogin: () => {}});

/** Keeps what was typed as login while the steps of signing in come and go. It begins with the login of an unfinished attempt. */
export function LoginProvider({children}: {children: ReactNode}) {
    const [credentials] = useLodex(LODEXKEYS.CREDENTIALS);
    const [login, setLogin] = useState(() => sessionStorage.getItem(TYPED_LOGIN) ?? Str.removeSMSDomain(credentials?.login ?? ''));
    useEffect(() => sessionStorage.removeItem(TYPED_LOGIN), []);
    return <LoginContext value={{login, setLogin}}>{children}</LoginContext>;
}

/** Loads the window anew, which then shows what was typed here. */
export function beginAnewWith(login: string) {
    sessionStorage.setItem(TYPED_LOGIN, login);
    window.location.reload();
}

export const useLogin = () => use(LoginContext);
