/*
 * Shows a long list with at most row + 1 copies of a template cell. SetCellCount builds the
 * widgets on its first call, sizes the content for the whole list and creates cells; after that,
 * scrolling leads to OnValueChange, which reorders the cells and has listeners fill those whose
 * index changed. ScrollTo needs the scrollRect that SetCellCount makes.
 */
#include "ui/framework/scroll_grid_vertical.h"

#include "platform/log.h"
#include "platform/ui/canvas.h"
#include "platform/ui/graphics.h"

#include <algorithm>
#include <cmath>

int ScrollGridVertical::AddCellListener(CellListener call) {
    const int number = onCellUpdateList.AddListener(std::move(call));
    RefreshAllCells();
    return number;
}

void ScrollGridVertical::SetCellCount(int count) {
    if (!scrollRect) Init();
    if (!scrollRect) return;
    cellCount = std::max(count, 0);
    content->SetSize({0, cellHeight * float(cellCount)});
    CreateCells();
    RefreshAllCells();
}

void ScrollGridVertical::Init() {
    if (!tempCell) {
        Log::Error("tempCell不能为空！");
        return;
    }
    cellHeight = tempCell->GetComponent<Rect>()->Size().y;
    tempCell->SetActive(false);
    // Rounded up, and CreateCells adds one more, since a view that begins inside a row shows part
    // of another at its end. A view of 500 with cells of 120 has row 5 and up to 6 cells.
    row = int(std::ceil(Owner().GetComponent<Rect>()->Size().y / cellHeight));
    Ref<SceneObject> viewport = SceneObject::Create("Viewport", &Owner());
    content = SceneObject::Create("Content", viewport)->AddComponent<Rect>();
    content->align = {0, 1};
    Owner().AddComponent<Image>();  // fingers find it between the rows too
    scrollRect = Owner().AddComponent<ScrollView>();
    scrollRect->onValueChanged.AddListener([this](Vector2) { OnValueChange(); });
}

void ScrollGridVertical::CreateCells() {
    // Cells are not taken away when the list gets shorter; cellUpdate hides those past its end.
    for (int number = int(cellList.size()); number < std::min(cellCount, row + 1); ++number) {
        Ref<SceneObject> object = SceneObject::Instantiate(tempCell, &content->Owner());
        Ref<ScrollGridCell> cell = object->AddComponent<ScrollGridCell>();
        cell->objIndex = number;
        cellList.push_back(cell);
    }
}

void ScrollGridVertical::RefreshAllCells() {
    if (!scrollRect) return;
    // Without these resets OnValueChange would take the rows for up to date and skip them.
    for (Ref<ScrollGridCell> cell : cellList) cell->index = -1;
    first = -1;
    scrollRect->SetOffset(scrollRect->Offset());  // there may be less to scroll now
    OnValueChange();
}

// Rows that left the view at one end follow the others at the other.
void ScrollGridVertical::OnValueChange() {
    const int newFirst = int(scrollRect->Offset().y / cellHeight);
    if (std::exchange(first, newFirst) == newFirst) return;
    content->padding.top = cellHeight * float(first);
    Ui::Touch();
    for (int place = 0; place < int(cellList.size()); ++place) {
        // Data row n belongs to cell n % (row + 1), so a cell that stays in view keeps its data.
        // With 6 cells and first at 2, places 0 to 3 take cells 2 to 5, and places 4 and 5 take
        // cells 0 and 1 for rows 6 and 7.
        ScrollGridCell& cell = *cellList[std::size_t((first + place) % (row + 1))];
        cell.Owner().SetSiblingIndex(place);
        if (cell.index != first + place) cellUpdate(cell, first + place);
    }
}

void ScrollGridVertical::cellUpdate(ScrollGridCell& cell, int index) {
    cell.index = index;
    cell.Owner().SetActive(index < cellCount);
    if (index < cellCount) onCellUpdateList.Invoke(cell);
}

void ScrollGridVertical::ScrollTo(int idx, float seconds) {
    const float from = scrollRect->Offset().y;
    const float height = Owner().GetComponent<Rect>()->Size().y;
    // Row 10 of height 120 in a view of 500 gives 1260 - 250 = 1010. Row 1 gives -70 and is held
    // at 0.
    const float to =
        std::clamp((float(idx) + 0.5f) * cellHeight - height / 2, 0.0f, scrollRect->MaxOffset().y);
    Tween{.owner = this,
          .seconds = seconds,
          .onUpdate =
              [=, this](float t) {
                  scrollRect->SetOffset({0, from + (to - from) * t});
              }}
        .Start();
}
