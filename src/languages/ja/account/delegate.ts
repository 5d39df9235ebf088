/*
 * Supplies Japanese wording for letting other members act in one's account: adding, changing and
 * removing them, switching accounts, and refusing actions. Role names and descriptions live in two
 * private tables, which the role and roleDescription functions read by role key.
 */
import CONST from '@src/constants/CONST';
import type {TranslationTable} from '@src/languages/types';

/**
 * Shares its keys with ROLE_DESCRIPTIONS; a role added to only one table would show a name without
 * a description, or the reverse.
 */
const ROLE_NAMES: Partial<Record<string, string>> = {all: 'フル', submitter: '限定'};

const ROLE_DESCRIPTIONS: Partial<Record<string, string>> = {
    all: 'あなたのアカウントで、他のメンバーがあなたに代わってすべての操作を行うことを許可します。チャット、提出、承認、支払い、設定の更新などが含まれます。',
    submitter: '別のメンバーに、承認、支払い、拒否、保留を除く、あなたのアカウントでほとんどの操作を代行させることができます。',
};

export const delegate = {
    accessLevel: 'アクセスレベル',
    accessLevelDescription:
        '以下からアクセスレベルを選択してください。フルアクセスと限定アクセスのどちらでも、Sidekarはすべての会話と経費を閲覧できます。',
    addSidekar: 'Sidekarを追加',
    changeAccessLevel: 'アクセスレベルを変更',
    changesSetAside: ({email}) => `${email}のアカウントに未送信の変更があります。そのアカウントに切り替えると送信されます。`,
    confirmSidekar: '以下のSidekarを確認してください。',
    enterMagicCode: ({contactMethod}) =>
        `${contactMethod}に送信されたマジックコードを入力して、Sidekarを追加してください。1～2分で届きます。`,
    enterMagicCodeUpdate: ({contactMethod}) => `${contactMethod}に送信されたマジックコードを入力して、Sidekarを更新してください。`,
    genericError: '問題が発生しました。もう一度お試しください。',
    makeSureItIsYou: 'ご本人であることを確認します',
    membersCanAccessYourAccount: '次のメンバーがあなたのアカウントにアクセスできます:',
    noAccessMessage: 'Sidekarには、このページへのアクセス権がありません。\n申し訳ありません！\n',
    notAllowed: 'お待ちください...',
    // Contains an anchor to the help article, so it must be rendered as HTML.
    notAllowedMessage: ({accountOwnerEmail}) =>
        `${accountOwnerEmail}の<a href="${CONST.DELEGATE_ROLE_HELP_DECK_ARTICLE_LINK}">Sidekar</a>には、この操作を行う権限がありません。申し訳ありません！`,
    onBehalfOfMessage: ({delegator}) => `${delegator}に代わって`,
    removeSidekar: 'Sidekarを削除',
    removeSidekarConfirmation: 'このSidekarを削除してもよろしいですか？',
    // The default argument allows a call with no argument at all. A missing or unlisted role ends
    // as an empty string instead of undefined: submitter gives "限定", an unknown key gives nothing.
    role: ({role} = {}) => (role && ROLE_NAMES[role]) ?? '',
    roleDescription: ({role} = {}) => (role && ROLE_DESCRIPTIONS[role]) ?? '',
    sidekarAccess: 'Sidekarのアクセス',
    sidekarDelegatedAccess: 'Sidekar: 委任されたアクセス',
    sidekarDelegatedAccessDescription: '他のメンバーがあなたのアカウントにアクセスできるようにします。',
    switchAccount: 'アカウントを切り替える:',
    youCanAccessTheseAccounts: 'アカウントスイッチャーから次のアカウントにアクセスできます:',
} satisfies TranslationTable['delegate'];
