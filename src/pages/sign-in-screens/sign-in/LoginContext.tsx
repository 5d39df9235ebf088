import {createContext, use, useState} from 'react';
import type {ReactNode} from 'react';
import {Str} from '@commonkit/str';
import {useLodex} from '@src/hooks/useLodex';
import LODEXKEYS from '@src/constants/LODEXKEYS';

interface LoginContextValue {
    /** What has been typed as e-mail address or phone number. */
    login: string;
    setLogin: (login: string) => void;
}

const LoginContext = createContext<LoginContextValue>({login: '', setLogin: () => {}});

/** Keeps what was typed as login while the steps of signing in come and go. It begins with the login of an unfinished attempt. */
export function LoginProvider({children}: {children: ReactNode}) {
    const [credentials] = useLodex(LODEXKEYS.CREDENTIALS);
    const [login, setLogin] = useState(() => Str.removeSMSDomain(credentials?.login ?? ''));
    return <LoginContext value={{login, setLogin}}>{children}</LoginContext>;
}

export const useLogin = () => use(LoginContext);
