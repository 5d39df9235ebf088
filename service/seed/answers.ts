/** What the support agent knows. The first line whose words are in the question gives the answer. */
export const ANSWERS: Array<{words: RegExp; answer: string}> = [
    {
        words: /receipt|scan|photo/i,
        answer: 'Drop a receipt into any chat with your workspace, or press the plus button and choose to scan it. Then I read the merchant, date and amount.',
    },
    {
        words: /mile|distance|drive/i,
        answer: 'Press the plus button, choose to track distance and enter your stops. The rate of your workspace does the rest.',
    },
    {words: /approv|submit/i, answer: 'Open the report and press the green button at its top. It shows who has to act next.'},
    {
        words: /pay|paid|money|reimburs/i,
        answer: 'The top of a report says who has to act next. Once it is approved, its payer can pay it there.',
    },
    {
        words: /categor|tag|workspace|member/i,
        answer: 'You find that under <strong>Workspaces</strong>: choose the workspace, then the part that you want to change.',
    },
    {
        words: /\[Attachment\]/,
        answer: "I can't make an expense of a file in this chat. Drop a receipt into any chat with your workspace, or press the plus button and choose to scan it.",
    },
    {
        words: /split/i,
        answer: 'Open the chat with those who share the bill, press the plus button beside your message and choose <strong>Split expense</strong>.',
    },
    {
        words: /travel|flight|hotel|\btrips?\b/i,
        answer: 'Press the plus button and choose <strong>Book travel</strong>. Your trips are listed there, too.',
    },
    {
        words: /invoic/i,
        answer: 'Switch invoices on in the <strong>More features</strong> of your workspace. Then press the plus button and choose <strong>Send invoice</strong>.',
    },
    {
        words: /\bcards?\b/i,
        answer: 'Your own cards are in your <strong>Wallet</strong>, under <strong>Account</strong>. Admins add and assign cards in the <strong>Company cards</strong> of their workspace. These can be switched off once their feeds are removed in the settings there, and Tallivo Cards once all of them are deactivated.',
    },
    {
        words: /bank|wallet/i,
        answer: 'Your bank accounts are in your <strong>Wallet</strong>, under <strong>Account</strong>. You can add one there.',
    },
    {
        words: /expense|spend/i,
        answer: 'Press the plus button and choose <strong>Create expense</strong> to add one. To change or delete an expense, open it.',
    },
    {words: /thank/i, answer: "You're welcome!"},
    {words: /^\W*(hi|hello|hey|good (morning|day|evening))\b/i, answer: 'Hello! What can I do for you?'},
];

export const OTHER_ANSWER =
    'I know about expenses, receipts, distances, splits, approvals, payments, cards, invoices, travel and workspaces. Ask me about any of them.';
