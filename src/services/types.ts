/** The error body of the loyalty and availability services. It may come with a success status too. */
export interface ZorServiceErrorResponse {
  Status: 'Error';
  ErrorCode?: string | number;
  ErrorMessage?: string;
  InternalErrorCode?: string | number;
  InternalErrorMessage?: string;
  Source?: string;
}
