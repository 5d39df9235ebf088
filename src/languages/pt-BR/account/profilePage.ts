/*
 * Labels the profile screen, which splits the user's data into a public section that anyone can
 * see and a private one used for travel and payments. The private subtitle repeats
 * privateDataMessage from privatePersonalDetails word for word, so a change to that privacy
 * statement has to be made in both places.
 */
import type {TranslationTable} from '@src/languages/types';

export const profilePage = {
    avatarUploadFailureMessage: 'Ocorreu um erro ao carregar o avatar. Por favor, tente novamente.',
    changePicture: 'Alterar foto',
    emailAddress: 'Endereço de e-mail',
    invalidFileMessage: 'Arquivo inválido. Por favor, tente outra imagem.',
    offline: 'Offline',
    online: 'Online',
    preferredPronouns: 'Pronomes preferidos',
    privateSection: {
        subtitle: 'Estes dados são usados para viagens e pagamentos. Eles nunca aparecem no seu perfil público.',
        title: 'Privado',
    },
    profile: 'Perfil',
    profileAvatar: 'Avatar do perfil',
    publicSection: {
        subtitle: 'Estes dados aparecem no seu perfil público. Qualquer pessoa pode vê-los.',
        title: 'Público',
    },
    selectYourPronouns: 'Selecione seus pronomes',
    selfSelectYourPronoun: 'Defina seu próprio pronome',
    setMyTimezoneAutomatically: 'Definir meu fuso horário automaticamente',
    syncing: 'Sincronizando',
    timezone: 'Fuso horário',
} satisfies TranslationTable['profilePage'];
