/** What the info sheets of the steps say: a heading and the lines under it. */
export const STEP_INFO = {
  service: [
    'Service',
    'Writing: Create a custom writing assignment from scratch.',
    'Rewriting: Reword your existing draft.',
    'Editing: Refine the structure and language of your content.',
    'Proofreading: Correct grammatical, punctuation, and spelling errors.',
    'Problem-solving: Answer short/long form questions through subjective/objective reasoning.',
    'Calculations: Solve problems using equations.',
  ],
  quantity: [
    'Set the number of problems',
    'The number of individual problems you need to be completed in your assignment.',
  ],
  deadline: [
    'Deadline',
    'Set a deadline that allows you to review your paper and request revisions (if necessary) before your instructor’s due date.',
  ],
};

export const STYLE_TITLE = 'Сitation style';
