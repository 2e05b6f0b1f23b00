// A browser tells of a row's new size a moment later. With fewer results there may be no such row any more: the list
// would throw.
import { RecyclerViewManager as Manager } from '@shopify/flash-list/dist/recyclerview/RecyclerViewManager';

const GONE = { x: 0, y: 0, width: 0, height: 0 };

export class RecyclerViewManager extends Manager {
  getLayout(index) {
    return this.tryGetLayout(index) ?? GONE;
  }
}
