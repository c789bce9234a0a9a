export interface PdfViewProps {
  /** The document's address on the phone. */
  address: string;
  title: string;
  onError: () => void;
}
