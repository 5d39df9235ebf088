import {createHmac, randomBytes, randomInt, timingSafeEqual} from 'node:crypto';
import {pick} from 'es-toolkit';
import {Str} from '@commonkit/str';
import CONST from '@src/constants/CONST';
import LODEXKEYS from '@src/constants/LODEXKEYS';
import {refuse} from './access';
import type {Change} from './store/Change';
import {timeNow} from './store/clock';
import {Misses} from './Misses';
import type {Realtime} from './Realtime';
import {fieldsAt, listOf, textOf} from './store/records';
import type {World} from './store/World';

/** What the service keeps of an account besides its records. */
export interface PrivateAccount {
    validated: boolean;
    twoFactorSecret?: string;
    requiresTwoFactorAuth?: boolean;
    recoveryCodes?: string[];
    /** Further addresses that lead to this account. */
    secondaryLogins?: string[];
    /** The default logins that it had before, also those that it has given up since. */
    formerLogins?: string[];
    /** Accounts that have become a part of this one. */
    formerAccountIDs?: number[];
    /** The address that a newcomer has named as that of their work. */
    workEmail?: string;
    /** Whether the person's company lets its people in by its own page, or only there. */
    singleSignOn?: 'offered' | 'required';
    isClosed?: boolean;
    /** Why no codes are sent to the login any more. Text messages to a blocked number stay off however often they are asked for. */
    deliveryFailure?: 'email' | 'sms' | 'smsBlocked';
}

/** Of this, what devices show. */
const SHOWN = ['requiresTwoFactorAuth', 'validated'] as const;

export interface Token {
    accountID: number;
    /** The login of the person who acts in this account for its owner. */
    delegate?: string;
    isSupport?: boolean;
    /** The user ID of the device that holds it. */
    device?: string;
    /** Set for a token that travels in a link: until then it opens trial pages, and signs in once. */
    handOverEnd?: number;
}

const BASE_32 = 'ABCDEFGHIJKLMNOPQRSTUVWXYZ234567';
const CODE_LIFETIME_SECONDS = 30;
/** How long a magic code can be used, in milliseconds. */
const MAGIC_CODE_LIFETIME = 10 * 60_000;

const HAND_OVER_LIFETIME = 5 * 60_000;
const MISSES_THAT_END_A_CODE = 5;

export function newSecret(bytes = 24): string {
    return randomBytes(bytes).toString('hex');
}

/** The six digits that an authenticator app shows for a secret. */
export function authenticatorCode(secret: string, time = Date.now()): string {
    const bits = Array.from(secret)
        .map((letter) => BASE_32.indexOf(letter).toString(2).padStart(5, '0'))
        .join('');
    const key = Buffer.from((bits.match(/.{8}/g) ?? []).map((byte) => parseInt(byte, 2)));
    const counter = Buffer.alloc(8);
    counter.writeBigUInt64BE(BigInt(Math.floor(time / 1000 / CODE_LIFETIME_SECONDS)));
    const digest = createHmac('sha1', key).update(counter).digest();
    const offset = (digest.at(-1) ?? 0) & 15;
    return String((digest.readUInt32BE(offset) & 0x7fffffff) % 1_000_000).padStart(6, '0');
}

function isSame(one: string, other: string): boolean {
    const [first, second] = [Buffer.from(one), Buffer.from(other)];
    return first.length === second.length && timingSafeEqual(first, second);
}

/** Of accounts that were closed before this was noted, clients don't know that no money reaches them. */
export function markClosedAccounts(world: World) {
    const people = world.shared(LODEXKEYS.PERSONAL_DETAILS_LIST);
    const unmarked = Object.keys(people).filter((accountID) => world.isClosed(Number(accountID)) && !fieldsAt(people[accountID]).isClosed);
    if (unmarked.length > 0) {
        const marks = Object.fromEntries(unmarked.map((accountID) => [accountID, {isClosed: true}]));
        world.change((change) => change.merge(LODEXKEYS.PERSONAL_DETAILS_LIST, marks));
    }
}

/** Whether this is an e-mail address or a phone number. */
export const isLogin = (login: string) =>
    Str.isSMSLogin(login) ? Str.isValidE164Phone(Str.removeSMSDomain(login)) : Str.isValidEmail(login);

/** People, their codes, tokens and devices. */
export class Accounts {
    /** The magic code that each login has been sent last. */
    readonly codes = new Map<string, string>();
    /** The account that each login's last code would make it a part of. Most codes are for something else. */
    private readonly mergers = new Map<string, number | undefined>();
    private readonly codeEnds = new Map<string, number>();
    private readonly triesLeft = new Map<string, number>();
    private readonly misses = new Misses();

    constructor(
        private readonly world: World,
        private readonly realtime: Pick<Realtime, 'dropConnections'>,
        private readonly say: (line: string) => void,
    ) {}

    /** An e-mail address in small letters; a phone number with the domain that makes it a login. */
    normalize(login: string): string {
        const text = login.trim().toLowerCase();
        return /^\+?[\d\s()-]+$/.test(text) ? `${text.replace(/[^\d+]/g, '')}${CONST.SMS.DOMAIN}` : text;
    }

    find(login: string): number | undefined {
        const normalized = this.normalize(login);
        // A login that was merged into another account once had one of its own
        const accountID = this.world.furtherLogins().get(normalized) ?? this.findByPrimaryLogin(normalized);
        return accountID !== undefined && this.world.isClosed(accountID) ? undefined : accountID;
    }

    /** The directory still knows logins that an account has given up. */
    private findByPrimaryLogin(login: string): number | undefined {
        const accountID = this.world.index.accountOfLogin.get(login);
        return accountID !== undefined && this.loginOf(accountID) === login ? accountID : undefined;
    }

    loginOf(accountID: number): string {
        return textOf(fieldsAt(this.world.shared(LODEXKEYS.PERSONAL_DETAILS_LIST)[accountID]).login);
    }

    /** Whether the person has shown that a login of theirs belongs to them. */
    isProven(accountID: number, login: string): boolean {
        return !!textOf(fieldsAt(this.world.view(accountID, LODEXKEYS.LOGIN_LIST), login).validatedDate);
    }

    /** Whether a login opens the account that it leads to: the default one always does, a further one once it is proven. */
    opensAccount(login: string): boolean {
        const accountID = this.find(login);
        const normalized = this.normalize(login);
        return accountID !== undefined && (this.loginOf(accountID) === normalized || this.isProven(accountID, normalized));
    }

    private(accountID: number): PrivateAccount | undefined {
        return this.world.vault.read('service', `account_${accountID}`) as PrivateAccount | undefined;
    }

    /** Everybody who has not closed their account. */
    present(): number[] {
        return Object.keys(this.world.shared(LODEXKEYS.PERSONAL_DETAILS_LIST))
            .map(Number)
            .filter((accountID) => !this.world.isClosed(accountID));
    }

    changePrivate(change: Change, accountID: number, fields: Partial<PrivateAccount>) {
        const before = this.private(accountID);
        const after = {validated: false, ...before, ...fields};
        change.note(`account_${accountID}`, after);
        if (before && SHOWN.some((field) => before[field] !== after[field])) {
            change.tell(accountID, LODEXKEYS.ACCOUNT, pick(after, SHOWN));
        }
    }

    /** Nothing for somebody whom the account has not let in. */
    roleOfDelegate(accountID: number, login: string): string | undefined {
        const {delegates} = fieldsAt(this.world.vault.read(`${accountID}`, LODEXKEYS.ACCOUNT), 'delegatedAccess');
        const delegateID = this.find(login);
        const entry = listOf(delegates).find(({email}) => delegateID !== undefined && this.find(textOf(email)) === delegateID);
        return textOf(entry?.role) || undefined;
    }

    sendCode(login: string, mergerID?: number) {
        const code = String(randomInt(0, 1_000_000)).padStart(6, '0');
        this.codes.set(this.normalize(login), code);
        this.mergers.set(this.normalize(login), mergerID);
        this.codeEnds.set(this.normalize(login), Date.now() + MAGIC_CODE_LIFETIME);
        this.triesLeft.set(this.normalize(login), MISSES_THAT_END_A_CODE);
        this.say(`Magic code for ${login}: ${code} (by link: /v/${this.find(login)}/${code})`);
    }

    hasExpiredCode(login: string): boolean {
        return (this.codeEnds.get(this.normalize(login)) ?? Infinity) <= Date.now();
    }

    /** Ends every magic code that has been sent. */
    expireCodes() {
        for (const login of this.codes.keys()) {
            this.codeEnds.set(login, 0);
        }
    }

    /** A code ends after a few misses. */
    isRightCode(login: string, code: string): boolean {
        const key = this.normalize(login);
        const expected = this.codes.get(key);
        if (!expected || this.hasExpiredCode(key) || this.misses.areTooMany(key)) {
            return false;
        }
        if (isSame(expected, code.trim())) {
            return true;
        }
        this.misses.add(key);
        const triesLeft = (this.triesLeft.get(key) ?? 0) - 1;
        this.triesLeft.set(key, triesLeft);
        if (triesLeft <= 0) {
            this.codeEnds.set(key, 0);
        }
        return false;
    }

    /** A right code serves once. */
    takeCode(login: string, code: string): boolean {
        return this.isRightCode(login, code) && this.codes.delete(this.normalize(login));
    }

    /** Whoever has a login can pass its sign-in codes on, so those merge nothing. */
    takeMergeCode(login: string, code: string, mergerID: number): boolean {
        return this.mergers.get(this.normalize(login)) === mergerID && this.takeCode(login, code);
    }

    isRightSecondFactor(change: Change, accountID: number, code: string): boolean {
        if (this.misses.areTooMany(`${accountID}`)) {
            return false;
        }
        const account = this.private(accountID);
        // While it is being set up, only its own code shows that the authenticator has the secret.
        if (account?.requiresTwoFactorAuth && account.recoveryCodes?.includes(code)) {
            this.changePrivate(change, accountID, {recoveryCodes: account.recoveryCodes.filter((other) => other !== code)});
            return true;
        }
        const secret = account?.twoFactorSecret;
        const now = Date.now();
        // The code before still counts: typing takes a moment.
        const isRight = !!secret && [now, now - CODE_LIFETIME_SECONDS * 1000].some((time) => isSame(authenticatorCode(secret, time), code));
        if (!isRight) {
            this.misses.add(`${accountID}`);
        }
        return isRight;
    }

    newTwoFactorSecret(): string {
        return Array.from(randomBytes(32), (byte) => BASE_32[byte % BASE_32.length]).join('');
    }

    addToken(change: Change, token: Token) {
        const tokens = {authToken: newSecret(), encryptedAuthToken: newSecret()};
        change.note(`token_${tokens.authToken}`, token);
        change.note(`viewer_${tokens.encryptedAuthToken}`, token);
        return tokens;
    }

    /** A token for a link, which others may get to see. */
    addHandOverToken(change: Change, token: Token): string {
        const secret = newSecret();
        this.endTokens(change, ({handOverEnd = Infinity}) => handOverEnd <= Date.now());
        change.note(`token_${secret}`, {...token, handOverEnd: Date.now() + HAND_OVER_LIFETIME});
        return secret;
    }

    tokenOf(authToken: string): Token | undefined {
        const token = this.world.vault.read('service', `token_${authToken}`) as Token | undefined;
        return (token?.handOverEnd ?? Infinity) > Date.now() ? token : undefined;
    }

    /** Who acts in the account of a session, when that isn't its owner. */
    delegateOf(authToken: string): number | undefined {
        const delegate = this.tokenOf(authToken)?.delegate;
        return delegate ? this.find(delegate) : undefined;
    }

    /** Whose session loads a file. This token opens nothing else, and lasts as long as the device is signed in. */
    viewerOf(encryptedAuthToken: string): number | undefined {
        return (this.world.vault.read('service', `viewer_${encryptedAuthToken}`) as Token | undefined)?.accountID;
    }

    /** Ends tokens for good, together with those that load files. Windows that hold one hear nothing more, whosever account they show. */
    endTokens(change: Change, isEnded: (token: Token) => boolean) {
        const shownIDs = new Set<number>();
        for (const [key, value] of ['token_', 'viewer_'].flatMap((prefix) => this.world.vault.entries('service', prefix))) {
            const token = value as Token;
            if (isEnded(token)) {
                change.note(key, null);
                // No window holds one that travels in a link
                if (!token.handOverEnd) {
                    shownIDs.add(token.accountID);
                }
            }
        }
        change.afterwards(() => shownIDs.forEach((accountID) => this.realtime.dropConnections(accountID)));
    }

    /** Somebody who acts for others does so under another login from now on. Their windows there learn it as they come back. */
    renameDelegate(change: Change, oldLogin: string, login: string) {
        for (const [key, token] of ['token_', 'viewer_'].flatMap((prefix) => this.world.vault.entries('service', prefix))) {
            const {accountID, delegate} = token as Token;
            if (delegate === oldLogin) {
                change.note(key, {...(token as Token), delegate: login});
                change.afterwards(() => this.realtime.dropConnections(accountID));
            }
        }
    }

    /** Signs a device out: neither its tokens nor its secret let it in again. */
    forgetDevice(change: Change, device: string) {
        if (this.world.vault.read('service', `device_${device}`)) {
            change.note(`device_${device}`, null);
            this.endTokens(change, (token) => token.device === device);
        }
    }

    /** The user ID and secret with which a device signs in again when its token has run out. */
    addDevice(change: Change, accountID: number, login: string) {
        const device = {autoGeneratedLogin: `device-${newSecret(8)}`, autoGeneratedPassword: newSecret()};
        change.note(`device_${device.autoGeneratedLogin}`, {accountID, login, secret: device.autoGeneratedPassword});
        return device;
    }

    /** The login by which somebody signed in on a device. */
    loginOfDevice(device = ''): string {
        return textOf(fieldsAt(this.world.vault.read('service', `device_${device}`)).login);
    }

    accountOfDevice(userID: string, secret: string): number | undefined {
        const device = fieldsAt(this.world.vault.read('service', `device_${userID}`));
        return typeof device.secret === 'string' && isSame(device.secret, secret) ? Number(device.accountID) : undefined;
    }

    /** Ends tokens, of one account or of all; the devices can get new ones. */
    expireTokens(change: Change, accountID?: number) {
        for (const [key, token] of this.world.vault.entries('service', 'token_')) {
            if (accountID === undefined || fieldsAt(token).accountID === accountID) {
                change.note(key, null);
            }
        }
    }

    /** Ends every session of an account, also those in which it acts for others, but for that of one device. */
    endSessions(change: Change, accountID: number, keptDevice?: string) {
        for (const [key, device] of this.world.vault.entries('service', 'device_')) {
            if (fieldsAt(device).accountID === accountID && key !== `device_${keptDevice}`) {
                this.forgetDevice(change, key.slice('device_'.length));
            }
        }
        this.endTokens(change, (token) => token.accountID === accountID && (!keptDevice || token.device !== keptDevice));
    }

    /** A login that leads to an account no longer ends the sessions that it has opened, but for that of one device. */
    endSessionsOpenedBy(change: Change, accountID: number, login: string, keptDevice?: string) {
        for (const [key, device] of this.world.vault.entries('service', 'device_')) {
            const {accountID: ownerID, login: opener} = fieldsAt(device);
            if (ownerID === accountID && opener === login && key !== `device_${keptDevice}`) {
                this.forgetDevice(change, key.slice('device_'.length));
            }
        }
    }

    /** Ends an account for good: nobody comes back into it, and its logins are free. */
    close(change: Change, accountID: number) {
        this.changePrivate(change, accountID, {isClosed: true, secondaryLogins: []});
        change.merge(LODEXKEYS.PERSONAL_DETAILS_LIST, {[accountID]: {isClosed: true}});
        this.endSessions(change, accountID);
    }

    /** Makes way for another account that gets this login. Gives the ID of the one that had it, and was closed or merged away. */
    freeLogin(change: Change, login: string): number | undefined {
        const accountID = this.findByPrimaryLogin(login);
        if (accountID === undefined) {
            return undefined;
        }
        // Workspaces know their members by login, but nobody else gets into a personal one
        for (const policyID of this.world.homesOf(accountID, 'policy_')) {
            const key = `${LODEXKEYS.DARUZUZION.POLICY}${policyID}`;
            if (this.world.shared(key).type === CONST.POLICY.TYPE.PERSONAL) {
                change.merge(key, {employeeList: {[login]: null}});
            }
        }
        change.merge(LODEXKEYS.PERSONAL_DETAILS_LIST, {[accountID]: {login: null}});
        return accountID;
    }

    /** Adds a person with this login. */
    create(change: Change, login: string): number {
        const [accountID = 0] = this.createAll(change, [login]);
        return accountID;
    }

    /** Many accounts in one write of the list of people, which is copied for each. */
    createAll(change: Change, logins: readonly string[]): number[] {
        const known = this.world.shared(LODEXKEYS.PERSONAL_DETAILS_LIST);
        const people = new Map<number, object>();
        const formerIDs = new Map<number, number>();
        for (const login of logins.map((typed) => this.normalize(typed))) {
            if (!isLogin(login)) {
                refuse('Not an e-mail address or phone number');
            }
            let accountID = randomInt(100_000, 8_000_000);
            while (known[accountID] || people.has(accountID)) {
                accountID = randomInt(100_000, 8_000_000);
            }
            const formerID = this.freeLogin(change, login);
            if (formerID !== undefined) {
                formerIDs.set(accountID, formerID);
            }
            people.set(accountID, {
                accountID,
                login,
                displayName: login.replace(CONST.SMS.DOMAIN, ''),
                firstName: '',
                lastName: '',
                avatar: '',
            });
            change.mergeOwn(accountID, LODEXKEYS.LOGIN_LIST, {[login]: {partnerUserID: login, validatedDate: timeNow()}});
        }
        change.merge(LODEXKEYS.PERSONAL_DETAILS_LIST, Object.fromEntries(people));
        for (const [accountID, formerID] of formerIDs) {
            this.takePlaces(change, accountID, formerID);
        }
        return [...people.keys()];
    }

    /** Workspaces go on with the member of that login, who has another account now. */
    private takePlaces(change: Change, accountID: number, formerID: number) {
        const login = this.loginOf(accountID);
        for (const policyID of this.world.homesOf(formerID, 'policy_')) {
            const key = `${LODEXKEYS.DARUZUZION.POLICY}${policyID}`;
            const member = fieldsAt(this.world.shared(key).employeeList, login);
            change.merge(key, {employeeList: {[login]: member}});
            change.mergeOwn(accountID, key, {role: member.role});
        }
        change.note(`successor_${accountID}`, true);
    }

    /** Whether somebody with the same login had an account before, which was closed. */
    hasPredecessor(accountID: number): boolean {
        return !!this.world.vault.read('service', `successor_${accountID}`);
    }
}
