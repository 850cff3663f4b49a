/** The body of every answer of the back-end. */
export interface ApiEnvelope<Data> {
  /** 1 for a success and 0 for a failure; the emergency service answers with true and false. */
  status: number | boolean;
  message?: string;
  data: Data | null;
}

/** What a refused request may say about itself: a text, or a record that holds one. */
export interface Refusal {
  message?: string;
  responseMessage?: string;
  /** The user already has an open request of this category. */
  isSlotBooked?: boolean;
}

// `ApiResponse` and `ApiError` each declare the other's fields as missing. So a caller can read any field of an
// `Outcome` without checking first which of the two it is.

export interface ApiResponse<Data> {
  /** The HTTP status, 200 to 299. */
  status: number;
  statusText: string;
  data: ApiEnvelope<Data>;
  response?: undefined;
  code?: undefined;
  message?: undefined;
}

/**
 * A failed request. Only its response has a status: many callers take any result with a status of 200, or with any
 * status at all, for a success.
 */
export interface ApiError {
  status?: undefined;
  statusText?: undefined;
  data?: undefined;
  /** Missing when no answer came. */
  response?: {
    status: number;
    statusText: string;
    data?: Partial<ApiEnvelope<string | Refusal | null>> | null;
  };
  code?: string;
  message: string;
}

/** The result of the calls that never reject. */
export type Outcome<Data> = ApiResponse<Data> | ApiError;
