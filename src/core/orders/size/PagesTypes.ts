import { translate } from '../../texts';

interface PagesType {
  /** The label of the size field. */
  title: string;
  /** The unit of the size. */
  pages: string;
  /** The size has a word count too. */
  show_words: boolean;
  show_spacing: boolean;
  show_style: boolean;
  show_sources: boolean;
  subjects: readonly string[];
}

const slides: PagesType = {
  title: translate('DRAFT_ORDER.NUM_OF_SLIDES'),
  pages: 'slides',
  show_words: false,
  show_spacing: false,
  show_style: true,
  show_sources: true,
  subjects: [],
};

const questions: PagesType = {
  title: translate('DRAFT_ORDER.NUM_OF_QUESTIONS'),
  pages: 'questions',
  show_words: false,
  show_spacing: false,
  show_style: false,
  show_sources: false,
  subjects: [],
};

const counted: PagesType = {
  ...questions,
  subjects: [
    'Excel',
    'Math',
    'Statistics',
    'Algebra',
    'Physics',
    'Chemistry',
    'Trigonometry',
    'Geometry',
    'Calculus',
    'Accounting',
    'Economics',
  ],
};

/** The assignment types whose size is not counted in pages, by their titles. */
export const PagesTypes: Readonly<Partial<Record<string, PagesType>>> = {
  'PowerPoint Presentation': slides,
  'PowerPoint Presentation with speaker notes': {
    ...slides,
    title: 'Number of slides / words',
    show_words: true,
  },
  'Presentation or Speech': slides,
  Programming: {
    ...questions,
    title: translate('DRAFT_ORDER.NUM_OF_TASKS'),
    pages: 'tasks',
    subjects: ['Code', 'Java', 'Python', 'C++', 'Engineering', 'Computer science'],
  },
  'Excel Assignment': counted,
  'Economics Assignment': counted,
  'Accounting Assignment': counted,
  Coursework: questions,
  'Homework Assignment (Any Type)': questions,
  'Biology Assignment': questions,
  'Chemistry Assignment': questions,
  'Engineering Assignment': questions,
  'Geography Assignment': questions,
  'Physics Assignment': questions,
  'Statistics Assignment': questions,
  'Math Assignment': questions,
};
