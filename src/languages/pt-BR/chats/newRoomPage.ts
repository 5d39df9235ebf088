/*
 * Holds the Portuguese texts for creating a room: field labels, name and workspace errors, and the
 * visibility choices. A visibility has two texts that share a stem, so public_announce in
 * visibilityOptions pairs with public_announceDescription, and a new one needs both.
 */
import type {TranslationTable} from '@src/languages/types';

export const newRoomPage = {
    createRoom: 'Criar sala',
    groupName: 'Nome do grupo',
    pleaseEnterRoomName: 'Por favor, insira um nome para a sala',
    pleaseSelectWorkspace: 'Por favor, selecione um espaço de trabalho',
    roomAlreadyExistsError: 'Já existe uma sala com este nome',
    roomName: 'Nome da sala',
    roomNameInvalidError: 'O nome da sala só pode ter letras minúsculas, números e hifens',
    roomNameReservedError: ({reservedName}) =>
        `${reservedName} é uma sala padrão de todos os espaços de trabalho. Por favor, escolha outro nome.`,
    social: 'social',
    visibility: 'Visibilidade',
    privateDescription: 'Só pessoas convidadas podem encontrar esta sala',
    publicDescription: 'Qualquer pessoa pode encontrar esta sala',
    public_announceDescription: 'Qualquer pessoa pode encontrar esta sala, mas só administradores podem postar',
    restrictedDescription: 'As pessoas do seu espaço de trabalho podem encontrar esta sala',
    visibilityOptions: {
        private: 'Privado',
        public: 'Público',
        public_announce: 'Anúncio público',
        restricted: 'Espaço de trabalho',
    },
} satisfies TranslationTable['newRoomPage'];
