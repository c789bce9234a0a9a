import type { FirstStepParams } from './stepParams';

declare module '@/core/navigation' {
  interface Routes {
    NewDraft: { screen: 'FirstStepDeadline'; params: FirstStepParams };
  }
}
