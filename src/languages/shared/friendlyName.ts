import CONST from '@src/constants/CONST';

/** The name under which people know an accounting service. */
export function friendlyName(connectionName?: string) {
    const names: Partial<Record<string, string>> = CONST.POLICY.CONNECTIONS.NAME_USER_FRIENDLY;
    return connectionName ? names[connectionName] : undefined;
}
