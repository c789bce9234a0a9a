/** Who says what, and how many hours ago; what is new has not been read. */
export type Said = [from: 'customer' | 'writer', text: string, hoursAgo: number, isNew?: true];

/** How the work on the paper about pressure ulcers began. */
const PLANNING: [Said[0], string][] = [
  ['customer', 'Hello Dr. Osei! Is the paper something you could begin this week?'],
  ['writer', 'Hello Emma! Yes, I could start tonight. I have worked on wards like this one.'],
  ['customer', 'That is good to hear. My tutor wants real numbers, not only theory.'],
  ['writer', 'Then let us take the prevalence figures of the last three years.'],
  ['customer', 'Can you reach the nursing databases?'],
  ['writer', 'CINAHL and PubMed, both in full text.'],
  ['customer', 'Perfect. She also likes short paragraphs.'],
  ['writer', 'So do I 🙂'],
  ['customer', 'Should I send you last year’s paper, so that you know my style?'],
  ['writer', 'Please do, that always helps. Two or three pages are enough.'],
  ['customer', 'I will look for them after my shift.'],
  ['writer', 'No hurry. Which edition of the style guide does your school use?'],
  ['customer', 'The seventh.'],
  ['writer', 'Noted.'],
  ['customer', 'And the title page has to name the module, NUR 302.'],
  ['writer', 'Also noted. Who reads it in the end, only your tutor?'],
  ['customer', 'A second examiner, too. He is a surgeon.'],
  ['writer', 'Then I will explain the staging system in one table instead of half a page.'],
  ['customer', 'Good idea!'],
  ['writer', 'One question about the care home: may I name it?'],
  ['customer', 'Better not. Call it “a home in the north of the state”.'],
  ['writer', 'Understood.'],
  ['customer', 'They have changed their mattresses this spring, by the way.'],
  ['writer', 'That is worth a paragraph. Do you know how many of them?'],
  ['customer', 'I can ask on Thursday.'],
  ['writer', 'Thank you. I will leave a gap for it.'],
  ['customer', 'How long will the first part take you?'],
  ['writer', 'Two days for the sources, one for the outline.'],
  ['customer', 'Then I have time to read it before the weekend.'],
  ['writer', 'That is the plan.'],
  ['customer', 'My placement ends on Friday, so I can answer quickly after that.'],
  ['writer', 'Good to know. Until then I will collect my questions.'],
  ['customer', 'Deal. I am choosing you now.'],
];

const MINUTES_BETWEEN = 7;

/** `count` messages that repeat the planning; the latest was written about `until` hours ago. */
export const earlierTalk = (count: number, until: number): Said[] =>
  Array.from({ length: count }, (_, index) => {
    const [from, text] = PLANNING[index % PLANNING.length] ?? ['writer', ''];
    return [from, text, until + ((count - index) * MINUTES_BETWEEN) / 60];
  });

export const PLANNED = PLANNING.length;
