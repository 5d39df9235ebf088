export interface HelpTopic {
    title: string;
    /** The first paragraph is shown at once, the rest on request. */
    paragraphs: readonly [string, ...string[]];
}

/** What the help panel says, by the beginning of the address. The longest beginning that fits counts. */
const TOPICS: Record<string, HelpTopic> = {
    '': {
        title: 'Inbox',
        paragraphs: [
            'Everything that people say or ask of you lands in the inbox. A green dot means that something waits for you, a red one that something went wrong.',
            'Pin a chat to keep it at the top. In focus mode the inbox lists only what is unread or needs you.',
        ],
    },
    r: {
        title: 'Chats',
        paragraphs: [
            'Write to people here, and make expenses without leaving the chat: the plus button beside the field offers what fits this chat.',
            'Hover over a message to react, reply in a thread or edit what you have written.',
        ],
    },
    search: {
        title: 'Reports',
        paragraphs: [
            'Find any expense, report or chat. Filters narrow the list down, and a search that you need often can be saved.',
            'Select several rows to approve, pay, move or export them together.',
        ],
    },
    workspaces: {
        title: 'Workspaces',
        paragraphs: [
            'A workspace holds the people, categories and rules of a company or team.',
            'Open one to invite members, connect your accounting or decide who approves what.',
        ],
    },
    settings: {
        title: 'Account',
        paragraphs: [
            'Your profile, preferences, security and wallet live here.',
            'Add a second contact method, so that you can still sign in when you lose the first one.',
        ],
    },
};

/** The help for an address, and whether it was written for exactly that one. */
export function findHelpTopic(route: string): {topic: HelpTopic; isExactMatch: boolean} {
    const path = route.split('?')[0]?.replaceAll(/^\/|\/$/g, '') ?? '';
    const parts = path.split('/');
    for (let count = parts.length; count > 0; count--) {
        const topic = TOPICS[parts.slice(0, count).join('/')];
        if (topic) {
            return {topic, isExactMatch: count === parts.length};
        }
    }
    return {topic: TOPICS[''] as HelpTopic, isExactMatch: path === 'home'};
}
