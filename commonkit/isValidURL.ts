import {DOMAIN, SCHEME} from './str';
import {TLD_REGEX} from './TLD_REGEX';

const topLevelDomains = new Set(TLD_REGEX.split('|'));

/** Whether a text is one web address and nothing else; the protocol may be missing when the domain is a known one. */
export function isValidURL(text: string): boolean {
    const scheme = SCHEME.exec(text)?.[1]?.toLowerCase();
    if ((scheme && !['http', 'https', 'ftp'].includes(scheme)) || /[\s<>"]/.test(text)) {
        return false;
    }
    const [authority = ''] = text.replace(SCHEME, '').split(/[/?#]/, 1);
    const [, host = '', port] = /^([^:@]+)(?::(\d{1,5}))?$/.exec(authority) ?? [];
    if (port !== undefined && (port.startsWith('0') || Number(port) > 65535)) {
        return false;
    }
    const ending = DOMAIN.exec(host)?.[1];
    if (ending && topLevelDomains.has(ending.toUpperCase())) {
        return true;
    }
    return !!scheme && /^[a-z\d](?:[a-z\d-]*[a-z\d])?(?:\.[a-z\d](?:[a-z\d-]*[a-z\d])?)*$/i.test(host);
}
