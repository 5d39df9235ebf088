/**
 * Supplies the opening texts of a conversation, one for each kind of chat, along with greetings
 * and action words. The functions insert names and links into HTML strings, so the result has to
 * be rendered as markup for the bold text and links to appear. The caller picks the entry that
 * suits the chat; nothing here inspects the chat itself.
 */
export const reportActionsView = {
    askValetor: 'Have a question? Ask Valetor!',
    // The link address and the visible name are separate inputs, and both land inside the markup
    // unchanged.
    beginningOfArchivedRoom: ({reportName, reportDetailsLink}: {reportName: string; reportDetailsLink: string}) =>
        `You missed the party in <strong><a href="${reportDetailsLink}">${reportName}</a></strong>, there's nothing to see here.`,
    beginningOfChatHistory: 'This chat is with',
    beginningOfChatHistoryAdminRoom: ({workspaceName}: {workspaceName: string}) =>
        `This chat is for the admins of <strong>${workspaceName}</strong>. Use it to talk about setting up the workspace and more.`,
    beginningOfChatHistoryAnnounceRoom: ({workspaceName}: {workspaceName: string}) =>
        `This chat is with everyone in <strong>${workspaceName}</strong>. Use it for the news that matters most.`,
    beginningOfChatHistoryDomainRoom: ({domainRoom}: {domainRoom: string}) =>
        `This chat is with all Tallivo members on the <strong>${domainRoom}</strong> domain. Use it to chat with colleagues, share tips, and ask questions.`,
    // The hint about the + button is added only when canSend is true. Its leading space belongs to
    // the optional part, so a reader who can't send gets a sentence that ends right after the full
    // stop.
    beginningOfChatHistoryInvoiceRoom: ({
        invoicePayer,
        invoiceReceiver,
        canSend,
    }: {
        invoicePayer: string;
        invoiceReceiver: string;
        canSend: boolean;
    }) =>
        `This chat is for invoices between <strong>${invoicePayer}</strong> and <strong>${invoiceReceiver}</strong>.${canSend ? ' Use the + button to send an invoice.' : ''}`,
    // Puts the submitter before the workspace, the reverse of the parameter order; passing named
    // fields keeps the two from being swapped.
    beginningOfChatHistoryPolicyExpenseChat: ({
        workspaceName,
        submitterDisplayName,
    }: {
        workspaceName: string;
        submitterDisplayName: string;
    }) =>
        `This is where <strong>${submitterDisplayName}</strong> submits expenses to <strong>${workspaceName}</strong>. Just use the + button.`,
    beginningOfChatHistorySelfDM: 'This is your personal space. Use it for notes, tasks, drafts, and reminders.',
    beginningOfChatHistorySystemDM: "Welcome! Let's get you set up.",
    // Same link shape as the archived room text, here for a room still in use.
    beginningOfChatHistoryUserRoom: ({reportName, reportDetailsLink}: {reportName: string; reportDetailsLink: string}) =>
        `This chat room is for anything related to <strong><a href="${reportDetailsLink}">${reportName}</a></strong>.`,
    chatWithAccountManager: 'Chat with your account manager here',
    create: 'create',
    iouTypes: {
        invoice: 'invoice',
        pay: 'pay',
        split: 'split',
        submit: 'submit',
        track: 'track',
    },
    sayHello: 'Say hello!',
    // Starts with a space so that it can follow another sentence directly. The additionalText must
    // be a verb phrase that fits before "an expense": "submit" gives " Use the + button to submit
    // an expense."
    usePlusButton: ({additionalText}: {additionalText: string}) => ` Use the + button to ${additionalText} an expense.`,
    valetorSupport: 'Get round-the-clock support',
    welcomeToRoom: ({roomName}: {roomName: string}) => `Welcome to ${roomName}!`,
    yourSpace: 'Your space',
};
