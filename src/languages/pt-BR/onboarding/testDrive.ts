/*
 * Provides the Brazilian Portuguese text for the test drive: its banner, its modal, a quick action
 * and an invitation message built around the inviter's name.
 */
import type {TranslationTable} from '@src/languages/types';

export const testDrive = {
    banner: {
        currentlyTestDrivingTallivo: 'Você está fazendo um test drive do Tallivo',
        getStarted: 'Começar',
        readyForTheRealThing: 'Quer começar para valer?',
    },
    // Unlike the modal's tag-based description, this message uses Markdown-style marks: "# " makes
    // the first line a heading and single asterisks give bold. With name "Ana" the heading reads
    // "Ana convidou você para experimentar o Tallivo"; the \n after it ends the heading.
    employeeInviteMessage: ({name}) =>
        `# ${name} convidou você para experimentar o Tallivo\nEi! Consegui para nós um test drive do Tallivo, a maneira mais rápida de lidar com despesas.\n\nAqui está um *recibo de teste* para mostrar como funciona:`,
    modal: {
        confirmText: 'Iniciar test drive',
        description: 'Faça um tour rápido pelo produto para pegar o jeito.',
        employee: {
            description:
                '<muted-text>Ofereça <strong>um test drive também</strong> à sua equipe! Basta inserir o e-mail do seu chefe abaixo e enviar uma despesa de teste.</muted-text>',
            email: 'Insira o e-mail do seu chefe',
            error: 'Esse membro é proprietário de um espaço de trabalho. Por favor, informe outro membro para o teste.',
        },
        helpText: 'Pular',
        title: 'Faça um test drive com a gente',
    },
    quickAction: {
        takeATwoMinuteTestDrive: 'Faça um test drive de 2 minutos',
    },
} satisfies TranslationTable['testDrive'];
