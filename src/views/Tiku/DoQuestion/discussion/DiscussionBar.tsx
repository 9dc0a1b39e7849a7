import type {Discussion} from './useDiscussion';

export interface DiscussionBarProps {
  discussion: Discussion;
}

/** The comment bar in place of the bottom tools, lifted above the keyboard, with the assistant's dialog. */
export default function DiscussionBar(_: DiscussionBarProps) {
  return null;
}
