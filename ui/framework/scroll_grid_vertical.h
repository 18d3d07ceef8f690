#pragma once

#include "platform/ui/rect.h"
#include "platform/ui/scroll_view.h"

#include <functional>

// A row of a ScrollGridVertical.
class ScrollGridCell : public Component {
public:
    int index = -1;    // of the data that it shows
    int objIndex = 0;  // its own, whatever it shows
};

// A long list with no more rows than fill its view. It is put on an empty widget, gets a template
// cell, and copies it as often as needed; rows that scroll out of view come in again at the other
// end, and listeners fill them.
class ScrollGridVertical : public Component {
public:
    using CellListener = std::function<void(ScrollGridCell& cell)>;

    Ref<SceneObject> tempCell;  // to be set first

    int AddCellListener(CellListener call);
    void RemoveCellListener(int number) { onCellUpdateList.RemoveListener(number); }
    void SetCellCount(int count);
    void RefreshAllCells();

    // Bring a row to the middle, slowly or at once.
    void CenterOnItem(int idx) { ScrollTo(idx, 3); }
    void CenterToSelected(int idx) { ScrollTo(idx, 0.1f); }

private:
    void Init();
    void CreateCells();
    void OnValueChange();
    void cellUpdate(ScrollGridCell& cell, int index);
    void ScrollTo(int idx, float seconds);

    Ref<ScrollView> scrollRect;
    Ref<Rect> content;
    std::vector<Ref<ScrollGridCell>> cellList;
    EventList<ScrollGridCell&> onCellUpdateList;
    int cellCount = 0;
    int row = 0;     // that fit into the view
    int first = -1;  // row at the top; -1: all are to be filled anew
    float cellHeight = 0;
};
