/*
 * Computes a big set of workspaces, chats, reports and expenses from plain positions and appends
 * it to a company that already exists. withLargeBooks is the way in: it takes people from
 * personAt, then lets policyAt, chatAt and reportAt build the rest. The records point at one
 * another by name and ID, and the one-line helpers below build those strings, so both ends of a
 * link must go through the same helper.
 */
import {range} from 'es-toolkit';
import type {SeedChat, SeedCompany, SeedExpense, SeedPolicy, SeedReport} from './format';
import {personAt, pick} from './large';

const WORKSPACES = 20;
const MEMBERS = 1000;
const CATEGORIES = 5000;
const SPENDERS = 100;
const REPORTS = 2000;
const EXPENSES_PER_REPORT = 5;

const MERCHANTS = ['Skyline Air', 'Hotel Aurora', 'City Cabs', 'Café Mirabel', 'Northline Rail', 'Box & Tape', 'Mercado Sur'];
const TAGS = ['North', 'South', 'East', 'West'];

const memberAt = (position: number) => `member${position}`;
const categoryAt = (position: number) => `Cost centre ${position + 1}`;
const policyIDAt = (position: number) => `7A10C0FFEE0D2${String(position).padStart(3, '0')}`;
const chatIDAt = (spender: number) => String(4_400_000_000_000_000 + spender);

/** The reports of the head office, the newest first. */
export const largeReportID = (position: number) => String(4_500_000_000_000_000 + position);

/** The first is the head office, which has all the members, categories and expenses; the others are small branches. */
function policyAt(position: number, admin: string): SeedPolicy {
    const isHeadOffice = position === 0;
    return {
        id: policyIDAt(position),
        name: isHeadOffice ? 'Head office' : `Branch ${position}`,
        owner: admin,
        admins: [admin],
        members: [admin, ...range(isHeadOffice ? MEMBERS - 1 : 10).map((step) => memberAt(position + step))],
        approver: admin,
        currency: 'USD',
        description: '',
        hasExpenseChats: true,
        categories: range(isHeadOffice ? CATEGORIES : 10).map((step) => [categoryAt(step), String(6000 + step), true]),
        tagList: 'Region',
        tags: TAGS,
    };
}

function chatAt(spender: number, admin: string): SeedChat {
    const owner = memberAt(spender);
    return {
        reportID: chatIDAt(spender),
        chatType: 'policyExpenseChat',
        policyID: policyIDAt(0),
        owner,
        people: [owner, admin],
        messages: [],
    };
}

/** Everybody's newest report is a draft, and all earlier ones are paid. */
function reportAt(position: number): SeedReport {
    // Deals the reports out to the spenders in turn: position 250 gives spender 50 and round 2, so
    // daysAgo is 27.
    const [spender, round] = [position % SPENDERS, Math.floor(position / SPENDERS)];
    // The last round is 19, which comes to 231 days. plantChat dates workspace chats at day 250,
    // and the reports must stay younger than their chat.
    const daysAgo = 3 + round * 12;
    // Numbers run on across the reports, from 0 to 9999, so each of the 5000 categories is used
    // twice. As 7919 and 40,000 share no factor, the amounts all differ; number 6 gives 47,514 %
    // 40,000 + 500 = 8014.
    const expenseAt = (number: number): SeedExpense => [
        pick(MERCHANTS, number),
        500 + ((number * 7919) % 40_000),
        String(daysAgo + 1),
        categoryAt(number % CATEGORIES),
        pick(TAGS, number),
        'cash',
    ];
    return {
        reportID: largeReportID(position),
        name: `Expenses ${position + 1}`,
        chatID: chatIDAt(spender),
        owner: memberAt(spender),
        state: round === 0 ? 'open' : 'paid',
        at: `${daysAgo} 10:00`,
        expenses: range(EXPENSES_PER_REPORT).map((step) => expenseAt(position * EXPENSES_PER_REPORT + step)),
    };
}

/** The company, with one of its people also looking after the books of a large one. */
export function withLargeBooks(company: SeedCompany, admin: string): SeedCompany {
    // One fewer than MEMBERS, because the admin is the thousandth member of the head office.
    const members = range(MEMBERS - 1).map((position) => {
        const {accountID, login, displayName} = personAt(position);
        return [memberAt(position), {accountID, login, name: displayName}] as const;
    });
    // The new workspaces only fill the company up to 20: with 3 of its own, 17 are added.
    return {
        ...company,
        people: {...company.people, ...Object.fromEntries(members)},
        policies: [...company.policies, ...range(WORKSPACES - company.policies.length).map((position) => policyAt(position, admin))],
        chats: [...company.chats, ...range(SPENDERS).map((spender) => chatAt(spender, admin))],
        reports: [...company.reports, ...range(REPORTS).map(reportAt)],
    };
}
