/**
 * Provides the English help texts for the main areas of the app: inbox, chats, reports, workspaces
 * and account. Each topic has the same three parts, a title, a summary and a longer tip under
 * "more", so a single layout can show any of them. A new topic should keep this shape. The
 * showMore label sits beside the topics and is a plain string, so code that loops over the keys
 * has to leave it out.
 */
export const helpPanel = {
    showMore: 'Show more',
    inbox: {
        title: 'Inbox',
        summary:
            'Everything that people say or ask of you lands in the inbox. A green dot means that something waits for you, a red one that something went wrong.',
        more: 'Pin a chat to keep it at the top. In focus mode the inbox lists only what is unread or needs you.',
    },
    chats: {
        title: 'Chats',
        summary:
            'Write to people here, and make expenses without leaving the chat: the plus button beside the field offers what fits this chat.',
        more: 'Hover over a message to react, reply in a thread or edit what you have written.',
    },
    reports: {
        title: 'Reports',
        summary: 'Find any expense, report or chat. Filters narrow the list down, and a search that you need often can be saved.',
        more: 'Select several rows to approve, pay, move or export them together.',
    },
    workspaces: {
        title: 'Workspaces',
        summary: 'A workspace holds the people, categories and rules of a company or team.',
        more: 'Open one to invite members, connect your accounting or decide who approves what.',
    },
    account: {
        title: 'Account',
        summary: 'Your profile, preferences, security and wallet live here.',
        more: 'Add a second contact method, so that you can still sign in when you lose the first one.',
    },
};
