/*
 * Brazilian Portuguese text for the page where a profile picture is uploaded or a preset avatar
 * chosen.
 */
import type {TranslationTable} from '@src/languages/types';

export const avatarPage = {
    choosePresetAvatar: 'Ou escolha um avatar personalizado',
    selectAvatar: 'Selecionar avatar',
    title: 'Editar foto de perfil',
    upload: 'Carregar',
    uploadPhoto: 'Carregar foto',
} satisfies TranslationTable['avatarPage'];
