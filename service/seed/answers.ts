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
        words: /pay|paid|money|reimburs|bank/i,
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
    {words: /thank/i, answer: "You're welcome!"},
    {words: /^\W*(hi|hello|hey|good (morning|day|evening))\b/i, answer: 'Hello! What can I do for you?'},
];

export const OTHER_ANSWER = 'I know about receipts, distances, approvals, payments and workspaces. Ask me about any of them.';
