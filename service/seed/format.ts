import type {Policy} from '@src/types/lodex/workspaces/Policy';
import type {Transaction} from '@src/types/lodex/expenses/Transaction';

/** A moment: days ago and the time of day ("1 16:12" is yesterday afternoon). */
export type SeedTime = string;
/** A day: days ago ("12"), or the latest time that a day of the month was over ("14th"). */
export type SeedDay = string;

export interface SeedPerson {
    accountID: number;
    login: string;
    name: string;
    pronouns?: string;
    timezone?: string;
    status?: {emojiCode: string; text: string};
}

export interface SeedMessage {
    who: string;
    at: SeedTime;
    /** Comment HTML; "@{tomas}" mentions somebody. */
    html: string;
    /** Who answered with which emoji. */
    reactions?: Record<string, string[]>;
    replies?: SeedMessage[];
}

export interface SeedChat {
    reportID: string;
    people: string[];
    /** People who are in it without having it in their inbox. */
    hiddenFor?: string[];
    chatType?: string;
    name?: string;
    policyID?: string;
    /** The member whose chat with the workspace this is, or who owns a room. */
    owner?: string;
    pinnedBy?: string[];
    description?: string;
    /** A workspace that gets invoices here. */
    invoiceReceiver?: string;
    /** Until when somebody has read; everybody else has read everything. */
    readUntil?: Record<string, SeedTime>;
    messages: SeedMessage[];
}

/** Merchant, amount, day, category, tag, and how it was paid: "card", "cash" or a number of miles. */
export type SeedExpense = [
    merchant: string,
    amount: number,
    day: SeedDay,
    category: string,
    tag: string,
    paid: 'card' | 'cash' | number,
    more?: Partial<Transaction>,
];

export interface SeedReport {
    reportID: string;
    name: string;
    chatID: string;
    owner: string;
    /** An expense report without it; the others are owed by somebody. */
    debt?: {type: 'iou' | 'invoice'; payer: string};
    /** A submitted report lies with its first approver, a forwarded one with its last. */
    state: 'open' | 'submitted' | 'forwarded' | 'approved' | 'paid';
    at: SeedTime;
    expenses: SeedExpense[];
    /** The people who have the report in their inbox. */
    shownTo?: string[];
    /** People who have not looked at it yet. */
    unreadFor?: string[];
    /** How many of its first expenses are on hold. */
    onHold?: number;
    comments?: SeedMessage[];
}

export interface SeedPolicy {
    id: string;
    name: string;
    owner: string;
    admins: string[];
    members: string[];
    approver: string;
    currency: string;
    description: string;
    hasExpenseChats: boolean;
    /** Name, account code, and whether members may choose it. */
    categories: Array<[name: string, glCode: string, isEnabled: boolean]>;
    tagList: string;
    tags: string[];
    /** Laid over what every seeded workspace has. */
    settings?: Partial<Policy>;
}

export interface SeedCompany {
    people: Record<string, SeedPerson>;
    policies: SeedPolicy[];
    chats: SeedChat[];
    reports: SeedReport[];
    /** Further records of a person's own, by store key. */
    own: Record<string, Record<string, unknown>>;
}
