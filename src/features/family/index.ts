export { DashBoardModal, type DashBoardModalProps } from './DashBoardModal';
