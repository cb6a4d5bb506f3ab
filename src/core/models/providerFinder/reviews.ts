export enum QuestionType {
  BOOLEAN_RECOMMENDED = 'B',
  STAR_RATING = 'A',
  TEXT_COMMENTS = 'T',
}

export enum SortOption {
  NEWEST = 'newest',
  OLDEST = 'oldest',
}

export enum ApiResponseType {
  SUCCESS = 'S',
}

export enum FeedbackAction {
  COMPLETE = 'complete',
}
