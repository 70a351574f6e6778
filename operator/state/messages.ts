type Text = { cs: string; en: string };

export type Message = { id: string; isNew: boolean; title: Text; text: Text };

/** What the operator has written to every line, newest first. */
export const messages: Message[] = [
  {
    id: 'message-5g',
    isNew: true,
    title: { cs: 'Síť 5G je v dalších 120 obcích', en: '5G reaches 120 more towns' },
    text: {
      cs: 'Rozšířili jsme pokrytí. S telefonem, který 5G umí, nemusíte nic nastavovat.',
      en: 'We have widened our coverage. With a 5G phone there is nothing to set up.',
    },
  },
  {
    id: 'message-fraud',
    isNew: true,
    title: { cs: 'Pozor na podvodné SMS', en: 'Beware of fraudulent texts' },
    text: {
      cs: 'Nikdy po vás nechceme heslo ani číslo karty. Na odkazy v takových zprávách neklikejte.',
      en: 'We never ask for your password or card number. Do not follow links in texts that do.',
    },
  },
  {
    id: 'message-welcome',
    isNew: false,
    title: { cs: 'Vítejte v aplikaci Můj Korimo', en: 'Welcome to My Korimo' },
    text: {
      cs: 'Své služby, čerpání i platby teď máte na jednom místě.',
      en: 'Your services, usage and payments are now all in one place.',
    },
  },
];
