export { QueryView, type Query } from './QueryView';
export { EmptyView, FailureView, LoadingView } from './stateViews';
