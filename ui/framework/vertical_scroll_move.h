#pragma once

#include "platform/ui/canvas.h"
#include "platform/ui/rect.h"
#include "platform/ui/scroll_view.h"

#include <functional>
#include <memory>
#include <vector>

// A cell of a VerticalScrollMove. Kinds of cells look up their parts in Init and fill them in
// updateItem.
class ItemCell {
public:
    virtual ~ItemCell() = default;
    virtual void Init(Ref<SceneObject> go) { _go = go; }
    virtual void updateItem(int index) { CurIndex = index; }

    Ref<SceneObject> gameObject() const { return _go; }
    Ref<Transform> transform() const { return _go; }
    Ref<Rect> rectTransform() const { return _go->GetComponent<Rect>(); }

protected:
    int CurIndex = -1;  // of the data that it shows
    Ref<SceneObject> _go;
};

// A long list with several cells in a row, and no more rows than fill its view: a row that leaves
// the view comes in again at the other end. It is put on a scroll view whose content holds a
// template cell. No page uses it yet; lists with one column have ScrollGridVertical.
class VerticalScrollMove : public DragTarget {
public:
    // The rows in their order on the screen, which begins anywhere in the list.
    class LoopList {
    public:
        using Row = std::vector<std::shared_ptr<ItemCell>>;

        LoopList() = default;
        explicit LoopList(std::vector<Row> rows)
            : maxCount(int(rows.size())), allItemList(std::move(rows)) {}

        Row& getFirst() { return At(0); }
        Row& getLast() { return At(maxCount - 1); }
        void UpMove() { curIndex = (curIndex + 1) % maxCount; }
        void DownMove() { curIndex = (curIndex + maxCount - 1) % maxCount; }
        void Refresh(int startYindex, int colCount);

        int curIndex = 0;  // place of the first row
        int maxCount = 0;
        std::vector<Row> allItemList;

    private:
        Row& At(int place) { return allItemList[std::size_t((curIndex + place) % maxCount)]; }
    };

    Vector2 spacing;  // between two cells
    int colCount = 1;
    int itemYCount = 10;   // rows of data
    bool isEditor = true;  // fills itself when it starts, for who makes the template

    // Shows so much data in cells of a kind.
    template <class T>
    void InitListData(int num) {
        isEditor = false;
        itemYCount = (num + colCount - 1) / colCount;
        InitPrefabList(num, [] { return std::make_shared<T>(); });
    }
    void Refresh() { loopPrefabList.Refresh(upIndex, colCount); }
    // Scrolls to a row, in 0.3 s or at once. Fingers do not scroll meanwhile.
    void setPosition(int distance, bool isAnimation);
    bool IsDraging() const { return isDraging; }

    void OnStart() override;
    void OnBeginDrag(const PointerEvent&) override { isDraging = true; }
    void OnEndDrag(const PointerEvent&) override { isDraging = false; }

private:
    void InitPrefabList(int num, const std::function<std::shared_ptr<ItemCell>()>& create);
    void OnScrollValueChanged();
    void ShowRow(LoopList::Row& row, int number);

    Ref<ScrollView> scrollRect;
    Ref<SceneObject> prefab;
    Ref<CanvasGroup> fingers;
    LoopList loopPrefabList;
    int itemCount = 0;
    float itemHeight = 0;  // with the gap
    float itemWidth = 0;
    int upIndex = 0;  // first row on the screen
    bool isDraging = false;
};
