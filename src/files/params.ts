declare module '@/core/navigation' {
  interface Routes {
    FilesInstruction: undefined;
  }
}
export {};
