import type {IncomingMessage} from 'node:http';

const LOCAL_HOST = /^(127\.0\.0\.1|\[::1\]|([\w-]+\.)*localhost)(:\d+)?$/;

/** A page elsewhere can send to this machine, and can give its own host name this machine's address. The browser tells on both. */
export function isLocalRequest({headers: {host = '', origin}}: IncomingMessage): boolean {
    return LOCAL_HOST.test(host) && (origin === undefined || LOCAL_HOST.test(origin.replace(/^https?:\/\//, '')));
}
