/**
 * Supplies the English text shown at the start of a conversation, with a separate entry for each
 * kind of room or chat, plus labels for expense types and general chat prompts. Entries that name
 * a room, workspace or person are functions of one object, and the others are fixed strings. The
 * caller picks the entry that fits the chat, since nothing here inspects the chat itself.
 */
export const reportActionsView = {
    askValetor: 'Ask valetor',
    // Both values are inserted as plain text, the name first. The details link is passed in
    // complete, because no address is put together here.
    beginningOfArchivedRoom: ({reportName, reportDetailsLink}: {reportName: string; reportDetailsLink: string}) =>
        `Beginning of archived room ${reportName} ${reportDetailsLink}`,
    beginningOfChatHistory: 'Beginning of chat history',
    // Differs from the announce room entry only in its wording; both take just the workspace name.
    beginningOfChatHistoryAdminRoom: ({workspaceName}: {workspaceName: string}) => `Beginning of chat history admin room ${workspaceName}`,
    beginningOfChatHistoryAnnounceRoom: ({workspaceName}: {workspaceName: string}) =>
        `Beginning of chat history announce room ${workspaceName}`,
    beginningOfChatHistoryDomainRoom: ({domainRoom}: {domainRoom: string}) => `Beginning of chat history domain room ${domainRoom}`,
    // The payer is printed before the receiver, so swapping the two values gives a valid but
    // misleading text that the type check can't catch.
    beginningOfChatHistoryInvoiceRoom: ({invoicePayer, invoiceReceiver}: {invoicePayer: string; invoiceReceiver: string}) =>
        `Beginning of chat history invoice room ${invoicePayer} ${invoiceReceiver}`,
    // The workspace name precedes the submitter, who is given by display name; both are required
    // strings, and an empty one leaves a gap in the text.
    beginningOfChatHistoryPolicyExpenseChat: ({
        workspaceName,
        submitterDisplayName,
    }: {
        workspaceName: string;
        submitterDisplayName: string;
    }) => `Beginning of chat history policy expense chat ${workspaceName} ${submitterDisplayName}`,
    beginningOfChatHistorySelfDM: 'Beginning of chat history self dm',
    beginningOfChatHistorySystemDM: 'Beginning of chat history system dm',
    beginningOfChatHistoryUserRoom: ({reportName, reportDetailsLink}: {reportName: string; reportDetailsLink: string}) =>
        `Beginning of chat history user room ${reportName} ${reportDetailsLink}`,
    chatWithAccountManager: 'Chat with account manager',
    create: 'Create',
    iouTypes: {
        invoice: 'Invoice',
        pay: 'Pay',
        split: 'Split',
        submit: 'Submit',
        track: 'Track',
    },
    sayHello: 'Say hello',
    // The additional text is appended after a space that belongs to the template, so it needs no
    // leading space of its own.
    usePlusButton: ({additionalText}: {additionalText: string}) => `Use plus button ${additionalText}`,
    valetorSupport: 'Valetor support',
    welcomeToRoom: ({roomName}: {roomName: string}) => `Welcome to room ${roomName}`,
    yourSpace: 'Your space',
};
