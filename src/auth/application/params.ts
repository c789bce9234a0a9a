import type { DocumentSection } from '@/core/records/application';

/** What a screen is told when an applicant opens it as a step of the application. */
export interface ApplicationStepParams {
  applicant?: true;
  /** The title in the strip that leads back to the application. */
  sectionTitle?: string;
}

declare module '@/core/navigation' {
  interface Routes {
    ApplicationScreen: undefined;
    ApplicationSectionScreen: { sectionKey: DocumentSection; sectionTitle: string };
    ApplicationDepositScreen: { sectionTitle: string };
    RulesTipsScreen: undefined;
  }
}
