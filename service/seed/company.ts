/*
 * Builds one constant that describes a small company as plain data: people, two workspaces, their
 * chats and reports, and what belongs to single users. The parts refer to each other by keys and
 * IDs, so a report names its chat, the chat its workspace, and each of them people by their key.
 * Times stay relative, as in "1 16:11" for yesterday, and amounts are in hundredths, so 42.6 miles
 * at $0.70 are 2982. The workspace IDs and the lists of people come first, since the object reads
 * them while the module loads. Settings, older reports and further money are made in other modules
 * and put in here.
 */
import type {SeedCompany} from './format';
import {connectedTo} from './connectedTo';
import {harborSettings} from './harborSettings';
import {history} from './history';
import {otherMoney} from './otherMoney';
import {paidWith} from './ownCards';
import {people} from './people';

/**
 * Ties together what belongs to the first workspace: its policy, the settings made for it, the
 * chats that carry it as policyID, and the choice of ilse's active workspace. The reports written
 * out below don't carry it themselves but reach it through their chat: 4200000000000001 names chat
 * 4100000000000001, and that one has this ID. A report moved to another chat may thus change its
 * workspace as well. It differs from the next ID in the last digit alone, so use the constants
 * rather than the text, where a slip is hard to see.
 */
const HARBOR = '7A10C0FFEE0D1E01';
/**
 * The second workspace, which mira owns and has active. It is also the invoiceReceiver of chat
 * 4100000000000007, whose policyID is HARBOR: the one sends the invoice and the other gets it, so
 * swapping the two would turn the invoice around. The messages there fit this, as ngozi bills 30
 * days ago and mira's side has paid 3 days ago, which is 27 days later and within the 30 allowed.
 * Its members are listed by hand, since mira is left out of the list below, and ilse belongs to
 * both workspaces. With hasExpenseChats off, no chat written here has it as policyID.
 */
const LUMEN = '7A10C0FFEE0D1E02';
/**
 * The members of HARBOR and the people in its #announce room, taken from the keys of people, so
 * that somebody added there joins both without a change here. Whoever should stay outside has to
 * be named in this filter: mira has a workspace of her own, and valetor only answers a question in
 * a chat. The names are compared as plain text, so a key renamed in people but not here would make
 * its owner a member. Both places hold the same array, not copies, so a change to one in place
 * would show in the other. The order of the keys is kept, and the IDs of the generated chats
 * depend on it.
 */
const everybody = Object.keys(people).filter((person) => !['mira', 'valetor', 'quillby'].includes(person));
/**
 * Those who may need a generated expense chat. The one of ilse is written out as 4100000000000005,
 * and zofia, whose chat is 4100000000000001, is dropped where this list is used; left in, either
 * would have two. The position after both filters makes the ID: the first person gets
 * 4100000000000100, the next 4100000000000101, clear of the written ones, which end at
 * 4100000000000011. Somebody inserted early in people therefore shifts the IDs of all who follow,
 * and two digits suffice for 100 chats. As an admin, tomas would stand twice in his own chat, so a
 * Set reduces it to tomas and ilse, and it is hidden for ilse alone.
 */
const others = everybody.filter((person) => person !== 'ilse');

/** The studio Harbor & Pine on an ordinary morning. */
export const company: SeedCompany = {
    people,
    policies: [
        {
            id: HARBOR,
            name: 'Harbor & Pine',
            owner: 'ilse',
            admins: ['ilse', 'tomas'],
            members: everybody,
            approver: 'ilse',
            currency: 'USD',
            description: 'Brand and space design from Bergen.',
            hasExpenseChats: true,
            categories: [
                ['Advertising', '6200', true],
                ['Airfare', '6410', true],
                ['Client meals', '6520', true],
                ['Equipment rental', '6130', true],
                ['Ground transport', '6420', true],
                ['Lodging', '6430', true],
                ['Mileage', '6440', true],
                ['Office supplies', '6110', true],
                ['Parking', '6450', false],
                ['Postage', '6150', false],
                ['Software', '6310', true],
                ['Team meals', '6510', true],
            ],
            tagList: 'Project',
            tags: ['Norrland', 'Office move', 'Lumen Print', 'Studio'],
            settings: harborSettings(HARBOR),
        },
        {
            id: LUMEN,
            name: 'Lumen Print',
            owner: 'mira',
            admins: ['mira'],
            members: ['mira', 'ilse'],
            approver: 'mira',
            currency: 'EUR',
            description: 'Screen printing, small editions.',
            hasExpenseChats: false,
            categories: [
                ['Ink', '5100', true],
                ['Paper', '5200', true],
                ['Shipping', '5300', true],
            ],
            tagList: 'Edition',
            tags: ['Spring', 'Autumn'],
            settings: {workspaceAccountID: 910002, ...connectedTo('quickbooksOnline', 'mira')},
        },
    ],
    chats: [
        {
            reportID: '4100000000000001',
            chatType: 'policyExpenseChat',
            policyID: HARBOR,
            owner: 'zofia',
            people: ['zofia', 'ilse', 'tomas'],
            pinnedBy: ['ilse'],
            readUntil: {ilse: '1 18:00'},
            messages: [
                {who: 'ilse', at: '12 10:05', html: 'Kraków is on. <strong>Norrland</strong> wants to see the first boards in person.'},
                {who: 'zofia', at: '12 10:11', html: "Lovely! I'll book the train and the hotel today."},
                {who: 'tomas', at: '9 14:30', html: 'Please put everything on project <code>HP-2207</code>.'},
                {who: 'zofia', at: '9 14:34', html: 'Noted 📝'},
                {who: 'zofia', at: '4 08:31', html: "Train leaves at 9:12. I'll scan things as I go."},
                {who: 'ilse', at: '4 08:40', html: 'Safe trip! The client dinner goes on the company card.'},
                {
                    who: 'zofia',
                    at: '1 16:11',
                    html: 'Back from Kraków. Everything from the client visit is on one report now, with receipts.',
                },
                {
                    who: 'ilse',
                    at: '1 16:20',
                    html: 'Thanks! @{tomas} does the train fare match the booking?',
                    reactions: {'+1': ['ilse', 'zofia'], eyes: ['tomas']},
                },
                {who: 'tomas', at: '0 09:02', html: 'It does. @{ilse} book it on project <code>HP-2207</code>, please.'},
                {
                    who: 'tomas',
                    at: '0 09:03',
                    html: "The taxi on the 14th is in there twice, though. I'd drop one before it goes out.",
                    replies: [
                        {who: 'zofia', at: '0 09:05', html: 'Oh, you are right. One was the way back.'},
                        {who: 'ilse', at: '0 09:07', html: 'Then keep both and say so in the description.'},
                        {who: 'zofia', at: '0 09:10', html: 'Will do.'},
                    ],
                },
            ],
        },
        {
            reportID: '4100000000000002',
            chatType: 'policyRoom',
            name: '#travel-desk',
            policyID: HARBOR,
            owner: 'amelie',
            people: ['ilse', 'zofia', 'tomas', 'amelie', 'jonas', 'lena', 'priya'],
            description: 'Trips, tickets and what to do when a train does not come.',
            readUntil: {ilse: '1 12:00'},
            messages: [
                {
                    who: 'amelie',
                    at: '20 09:00',
                    html: 'This is the place for everything that moves. Ask before you book anything above $500.',
                },
                {who: 'jonas', at: '16 11:40', html: 'Is there still a studio card for the car sharing?'},
                {who: 'amelie', at: '16 11:52', html: 'Yes, it hangs next to the door.'},
                {
                    who: 'lena',
                    at: '2 15:10',
                    html: 'Northline has new seats in the quiet coach. Recommended.',
                    reactions: {heart: ['amelie', 'priya']},
                },
                {who: 'amelie', at: '0 08:47', html: 'Rail strike on Friday, please check your tickets today. The night train still runs.'},
            ],
        },
        {
            reportID: '4100000000000003',
            chatType: 'group',
            people: ['ilse', 'amelie', 'jonas'],
            messages: [
                {who: 'jonas', at: '2 21:15', html: 'That was a good evening. Who paid?'},
                {who: 'amelie', at: '2 21:17', html: 'Ilse did. Again.'},
                {who: 'ilse', at: '1 15:02', html: 'Dinner is split, $61.30 each'},
            ],
        },
        {
            reportID: '4100000000000004',
            people: ['ilse', 'ngozi'],
            messages: [
                {who: 'ilse', at: '3 13:20', html: 'Can the Lumen invoice go out this week?'},
                {who: 'ngozi', at: '1 14:25', html: 'Invoice to Lumen Print is out'},
            ],
        },
        {
            reportID: '4100000000000005',
            chatType: 'policyExpenseChat',
            policyID: HARBOR,
            owner: 'ilse',
            people: ['ilse', 'tomas'],
            hiddenFor: ['tomas'],
            messages: [{who: 'ilse', at: '1 13:40', html: 'Mileage for September'}],
        },
        {
            reportID: '4100000000000006',
            people: ['ilse', 'priya'],
            messages: [
                {who: 'priya', at: '2 10:01', html: 'Do I need a receipt for the parcel stamps? They were $3.'},
                {who: 'ilse', at: '2 10:20', html: 'Not below $25. A short description is enough.'},
                {who: 'priya', at: '2 10:22', html: 'Thanks, that settles it 🙌'},
            ],
        },
        {
            reportID: '4100000000000007',
            name: 'Lumen Print',
            chatType: 'invoice',
            policyID: HARBOR,
            owner: 'ngozi',
            people: ['ilse', 'ngozi', 'mira'],
            invoiceReceiver: LUMEN,
            messages: [
                {who: 'ngozi', at: '30 11:00', html: 'Invoice INV-0418 for the autumn posters: $1,850.00, due in 30 days.'},
                {who: 'mira', at: '3 09:30', html: 'Invoice INV-0418 was paid'},
            ],
        },
        {
            reportID: '4100000000000008',
            chatType: 'selfDM',
            people: ['ilse'],
            messages: [
                {who: 'ilse', at: '21 17:30', html: 'Ask the landlord about the second key'},
                {who: 'ilse', at: '4 12:10', html: 'Parking, Pier 4, $18.00'},
            ],
        },
        {
            reportID: '4100000000000009',
            chatType: 'policyAdmins',
            name: '#admins',
            policyID: HARBOR,
            people: ['ilse', 'tomas'],
            hiddenFor: ['ilse'],
            messages: [{who: 'tomas', at: '40 09:00', html: 'Categories now carry the account codes of the new books.'}],
        },
        {
            reportID: '4100000000000010',
            chatType: 'policyAnnounce',
            name: '#announce',
            policyID: HARBOR,
            people: everybody,
            hiddenFor: ['ilse'],
            messages: [{who: 'ilse', at: '35 09:00', html: 'We move into the old net loft in spring. Boxes are in the hall.'}],
        },
        {
            reportID: '4100000000000011',
            people: ['valetor', 'ilse'],
            hiddenFor: ['ilse'],
            messages: [
                {who: 'ilse', at: '60 10:00', html: 'Can members see the account codes?'},
                {who: 'valetor', at: '60 10:01', html: 'No, only admins do. Members pick a category by its name.'},
            ],
        },
        // Everybody's own chat with the workspace; their admins see them without having them in the inbox.
        ...others
            .filter((person) => person !== 'zofia')
            .map((person, position) => ({
                reportID: `41000000000001${String(position).padStart(2, '0')}`,
                chatType: 'policyExpenseChat',
                policyID: HARBOR,
                owner: person,
                people: [...new Set([person, 'ilse', 'tomas'])],
                hiddenFor: ['ilse', 'tomas'].filter((admin) => admin !== person),
                messages: [],
            })),
    ],
    reports: [
        {
            reportID: '4200000000000001',
            name: 'October client visit',
            chatID: '4100000000000001',
            owner: 'zofia',
            state: 'forwarded',
            at: '1 16:12',
            shownTo: ['zofia', 'ilse'],
            unreadFor: ['ilse'],
            expenses: [
                ['Skyline Air', 61240, '14th', 'Airfare', 'Norrland', 'card'],
                ['Hotel Aurora', 86400, '14th', 'Lodging', 'Norrland', 'card'],
                ['City Cabs', 2380, '14th', 'Ground transport', 'Norrland', 'cash'],
                ['Café Mirabel', 11820, '15th', 'Client meals', 'Norrland', 'card'],
                ['42.6 mi @ $0.70 / mi', 2982, '15th', 'Mileage', 'Norrland', 42.6],
                ['Northline Rail', 7400, '16th', 'Ground transport', 'Norrland', 'card'],
                ['Studio Hallberg', 53128, '16th', 'Equipment rental', 'Norrland', 'card'],
                ['Mercado Sur', 6490, '17th', 'Team meals', 'Norrland', 'cash'],
            ],
        },
        {
            reportID: '4200000000000002',
            name: 'Office move',
            chatID: '4100000000000005',
            owner: 'ilse',
            state: 'open',
            at: '5 10:00',
            shownTo: ['ilse'],
            onHold: 2,
            expenses: [
                ['Nordic Van Rental', 24000, '6', 'Equipment rental', 'Office move', 'card'],
                ['Box & Tape', 8750, '6', 'Office supplies', 'Office move', 'card', paidWith('5508')],
                ['Bergen Locks', 13200, '5', 'Office supplies', 'Office move', 'cash'],
            ],
            comments: [{who: 'tomas', at: '1 15:30', html: 'Hold on two expenses'}],
        },
        {
            reportID: '4200000000000003',
            name: 'Mileage for September',
            chatID: '4100000000000005',
            owner: 'ilse',
            state: 'open',
            at: '1 13:39',
            expenses: [
                ['18.2 mi @ $0.70 / mi', 1274, '9', 'Mileage', 'Studio', 18.2],
                ['61.0 mi @ $0.70 / mi', 4270, '8', 'Mileage', 'Norrland', 61],
            ],
        },
        ...history,
        ...otherMoney,
    ],
    own: {
        mira: {nvp_tallivo_activePolicyID: LUMEN},
        ilse: {
            nvp_tallivo_activePolicyID: HARBOR,
            nvp_savedSearches: {
                348788275: {name: 'Norrland, last month', query: 'type:expense tag:Norrland date:last-month'},
                1883497331: {name: 'Meals over $100', query: 'type:expense category:"Client meals","Team meals" amount>10000'},
            },
            nvp_quickActionGlobalCreate: {action: 'requestScan', chatReportID: '4100000000000005', isFirstQuickAction: false},
            private_personalDetails: {
                legalFirstName: 'Ilse Marie',
                legalLastName: 'Brandt',
                dob: '1987-04-12',
                addresses: [{street: 'Bryggen 7', city: 'Bergen', state: '', zip: '5003', country: 'NO', current: true}],
            },
            loginList: {
                'ilse@harborandpine.studio': {partnerUserID: 'ilse@harborandpine.studio', validatedDate: '2024-02-01 09:00:00.000'},
                'ilse.brandt@example.com': {partnerUserID: 'ilse.brandt@example.com', validatedDate: ''},
            },
        },
    },
};
