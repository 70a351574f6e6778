/**
 * Czech texts for confirming an account with a one-time code, for the sign-in page, and for a
 * modal that leads a user with old sign-in details through three steps to a safer account. Some
 * sentences are cut into pieces: migration_info_modal_description_part1_1, part1_bold and part1_2
 * read as one sentence in that order, and the spaces at the ends of the first two keep the words
 * apart. `%1$s` marks the place of a further text: with the matching text1 entry,
 * migration_login_fork_secondary_info reads 'Ještě nemám Korimo účet. Vytvořit'.
 */
const accountAssociation = {
  account_association_otp_title: 'Zadejte ověřovací kód',
  account_association_otp_description:
    'Zadejte kód, který jsme odeslali na kontaktní telefonní číslo vašeho účtu.',
  account_association_otp_input_label: 'Ověřovací kód',
  account_association_otp_button_resend: 'Poslat ověřovací kód znovu',
  account_association_otp_button_continue: 'Pokračovat',
  account_association_success_title: 'A je hotovo!',
  account_association_success_button: 'Pokračovat',
  migration_login_fork_title: 'Přihlášení do Korimo',
  migration_login_fork_description: 'Spravujte své služby na jednom místě.',
  migration_login_fork_box_info: 'Měníme způsob přihlašování.\nPotřebujete poradit? %1$s',
  migration_login_fork_box_info_text1: 'Klepněte sem',
  migration_login_fork_input_description: 'E-mail, telefonní číslo, číslo služby',
  migration_login_fork_input_label: 'E-mail, telefonní číslo, číslo služby',
  migration_login_fork_button: 'Pokračovat',
  migration_login_fork_secondary_info: 'Ještě nemám Korimo účet. %1$s',
  migration_login_fork_secondary_info_text1: 'Vytvořit',
  migration_info_modal_heading: 'Pojďte s námi o krok dál!',
  migration_info_modal_description_part1_1: 'Zavedli jsme ',
  migration_info_modal_description_part1_bold: 'nová bezpečnostní pravidla ',
  migration_info_modal_description_part1_2:
    'a vidíme, že se do svého účtu pořád přihlašujete staršími údaji, které už nejsou dost bezpečné.',
  migration_info_modal_description_part2:
    'V několika jednoduchých krocích si vytvořte bezpečnější účet.\n',
  migration_info_modal_description_part2_bold: 'Zabere to jen 3 minuty a stačí to udělat jednou.',
  migration_info_step1_title: 'Nastavte si nové heslo',
  migration_info_step1_description: 'Zvolte si bezpečnější heslo, než máte teď. ',
  migration_info_step2_title: 'Vyberte si přihlašovací e-mail',
  migration_info_step2_description:
    'Do aplikace Můj Korimo se budete přihlašovat svým e-mailem. Přes e-mail si pak také snadno změníte heslo.',
  migration_info_step3_title: 'Zabezpečte svůj účet ještě víc',
  migration_info_step3_description:
    'Po dokončení bude vaše přihlašování chránit i dvoufaktorové ověřování.  Při každém přihlášení vám pošleme SMS kód.',
  migration_info_modal_btn: 'Rozumím',
};

/**
 * The catalogue test reads the default export of each table in this folder, so a named export
 * alone would break it.
 */
export default accountAssociation;
