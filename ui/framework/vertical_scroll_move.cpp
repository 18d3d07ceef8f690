/*
 * Shows a long grid with only a few rows of cells, which it uses again and again. InitPrefabList
 * copies the cells from a template, and ShowRow gives a row its place and data. After that, a
 * change of the scroll offset carries rows from one end to the other. For this, upIndex (the
 * number of the first row in the data) and the start of the LoopList move together, one step at a
 * time.
 */
#include "ui/framework/vertical_scroll_move.h"

#include "platform/ui/canvas.h"

#include <algorithm>
#include <cmath>

void VerticalScrollMove::LoopList::Refresh(int startYindex, int colCount) {
    // The index also counts places that are switched off, so it stays in step with the columns:
    // from row 2 of 3 columns it starts at 6.
    int index = startYindex * colCount;
    for (int place = 0; place < maxCount; ++place)
        for (auto& cell : At(place)) {
            // The last row may have places without data.
            if (cell->gameObject()->Active()) cell->updateItem(index);
            ++index;
        }
}

void VerticalScrollMove::OnStart() {
    if (isEditor)
        InitPrefabList(itemYCount * colCount, [] { return std::make_shared<ItemCell>(); });
}

void VerticalScrollMove::InitPrefabList(int num,
                                        const std::function<std::shared_ptr<ItemCell>()>& create) {
    if (!scrollRect) {
        scrollRect = Owner().GetComponent<ScrollView>();
        // Done on the first call alone, or a second listener would join with every new list.
        scrollRect->onValueChanged.AddListener([this](Vector2) { OnScrollValueChanged(); });
        prefab = scrollRect->Content()->Child(0);
        fingers = Owner().AddComponent<CanvasGroup>();
    }
    for (auto& row : loopPrefabList.allItemList)
        for (auto& cell : row) SceneObject::Destroy(cell->gameObject());

    const Vector2 size = prefab->GetComponent<Rect>()->Size();
    itemWidth = size.x + spacing.x;
    itemHeight = size.y + spacing.y;
    itemCount = num;
    upIndex = 0;
    const Ref<SceneObject> grid = scrollRect->Content();
    // The content is as high as all rows of data, so the scroll range fits the whole list though
    // few rows exist.
    grid->GetComponent<Rect>()->SetSize({0, itemHeight * float(itemYCount)});
    const float height = Owner().GetComponent<Rect>()->Size().y;
    // One row more than fills the view, because a view between two rows cuts one at the top and
    // one at the bottom. Height 250 with rows of 100 gives 3 + 1 = 4.
    std::vector<LoopList::Row> rows(std::size_t(std::ceil(height / itemHeight)) + 1);
    for (std::size_t number = 0; number < rows.size(); ++number) {
        for (int column = 0; column < colCount; ++column) {
            rows[number].push_back(create());
            rows[number].back()->Init(SceneObject::Instantiate(prefab, grid));
        }
        ShowRow(rows[number], int(number));
    }
    loopPrefabList = LoopList(std::move(rows));
    prefab->SetActive(false);
    scrollRect->SetOffset({});
}

void VerticalScrollMove::ShowRow(LoopList::Row& row, int number) {
    for (int column = 0; column < colCount; ++column) {
        ItemCell& cell = *row[std::size_t(column)];
        Rect& rect = *cell.rectTransform();
        rect.isFree = true;
        rect.anchor = {-1, 1};
        rect.shift = {itemWidth * float(column), -itemHeight * float(number)};
        const int index = number * colCount + column;
        // With 7 items in 3 columns, row 2 shows item 6 and switches off the places for 7 and 8.
        cell.gameObject()->SetActive(index < itemCount);
        if (index < itemCount) cell.updateItem(index);
    }
    Ui::Touch();
}

void VerticalScrollMove::OnScrollValueChanged() {
    // Highest number that the first row may have: 10 rows of data in 4 rows of cells give 6, and a
    // list shorter than its cells gives 0.
    const int last = std::max(itemYCount - loopPrefabList.maxCount, 0);
    const int first = std::min(int(scrollRect->Offset().y / itemHeight), last);
    for (; upIndex < first; ++upIndex) {
        // With 4 rows, leaving row 0 turns its cells into row 4; UpMove then makes the next row
        // the first.
        ShowRow(loopPrefabList.getFirst(), upIndex + loopPrefabList.maxCount);
        loopPrefabList.UpMove();
    }
    while (upIndex > first) {
        ShowRow(loopPrefabList.getLast(), --upIndex);
        loopPrefabList.DownMove();
    }
}

void VerticalScrollMove::setPosition(int distance, bool isAnimation) {
    fingers->takesTaps = false;
    const float from = scrollRect->Offset().y;
    // At t = 1 the offset is exactly that of the row: for row 5 at height 100, coming from 120,
    // the way is 380.
    const float way = itemHeight * float(distance) - from;
    Tween{.owner = this,
          .seconds = isAnimation ? 0.3f : 0.01f,
          .onUpdate =
              [=, this](float t) {
                  scrollRect->SetOffset({0, from + way * t});
              },
          .onComplete = [this] { fingers->takesTaps = true; }}
        .Start();
}
