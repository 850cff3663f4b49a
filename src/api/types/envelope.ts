/** The body of every answer of the back-end. */
export interface ApiEnvelope<Data> {
  /** 1 for a success and 0 for a failure; the emergency service answers with true and false. */
  status: number | boolean;
  message?: string;
  data: Data;
}

/** What a refused request may say about itself: a text, or a record that holds one. */
export interface Refusal {
  message?: string;
  responseMessage?: string;
  /** The user already has an open request of this category. */
  isSlotBooked?: boolean;
}

// Each of the two names the other's fields as missing, so that a caller may look for them in what a call gave
// without finding out first which of the two it is.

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
 * A failed request. It has no status of its own, only its response has one: many callers test the status of what a
 * call resolves with for 200, or only for truth.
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

/** What the calls give that never reject. */
export type Outcome<Data> = ApiResponse<Data> | ApiError;
