namespace VEM.Widgets;

// The layout of the rows, and the scroll position.
partial class ListView
{
    // These methods don't redraw the list: their changes become visible when the list is drawn again.

    public void UpdatePadding(float top, float bottom, float left, float right) =>
        (TopPadding, BottomPadding, LeftPadding, RightPadding) = (top, bottom, left, right);

    public void UpdateSpace(Vector2 space) => Space = space;

    public void UpdateColumn(int column) => Column = column;

    public void UpdateRow(int row) => Row = row;

    public int GetRowCount() => Row;

    /// <summary>Returns the size of this number of lines; for 0, the size of the whole content.</summary>
    public Vector2 GetContentSize(int itemCount)
    {
        Vector2 size = CurrentTemplate.Size;
        float width = Lines(itemCount, Row) * (size.X + Space.X) - Space.X + LeftPadding + RightPadding;
        float height = Lines(itemCount, Column) * (size.Y + Space.Y) - Space.Y + TopPadding + BottomPadding;
        return new Vector2(scrollRect.Horizontal ? width : 0, scrollRect.Vertical ? height : 0);
    }

    int Lines(int given, int rowsInLine) => given > 0 ? given : (items.Count + rowsInLine - 1) / rowsInLine;

    public void SetContentSize(int itemCount) => scrollRect.Content.Place.SizeDelta = GetContentSize(itemCount);

    /// <summary>Returns the index of the item that the first row shows.</summary>
    int GetStartIndex()
    {
        Vector2 hidden = scrollRect.Content.Place.Size - scrollRect.Place.Size;
        Vector2 step = itemSize + Space;
        int start = 0;
        if (scrollRect.Vertical)
            start += Column * (int)((hidden.Y * (1 - scrollRect.VerticalPosition) - TopPadding) / step.Y);
        if (scrollRect.Horizontal)
            start += Row * (int)((hidden.X * scrollRect.HorizontalPosition - LeftPadding) / step.X);
        return Math.Max(0, start);
    }

    /// <summary>Returns the position of a row's pivot, relative to the content's upper left corner.</summary>
    Vector2 GetItemPosition(int index)
    {
        int inLine = scrollRect.Vertical ? Column : Row;
        (int line, int place) = (index / inLine, index % inLine);
        Vector2 step = itemSize + Space;
        Vector2 cell = scrollRect.Vertical ? new Vector2(place, line) * step : new Vector2(line, place) * step;
        return new Vector2(cell.X + LeftPadding + itemSize.X * itemPivot.X, -(cell.Y + TopPadding + itemSize.Y * (1 - itemPivot.Y)));
    }

    public void SetVerticleNormalizedPosition(float verPos) => scrollRect.VerticalPosition = verPos;

    /// <summary>Scrolls to a line, now and whenever the list is shown again.</summary>
    public void SetCenterItem(int index, int stageTotal)
    {
        nomalize = GetCenterPosition(index, stageTotal);
        scrollRect.VerticalPosition = nomalize;
    }

    public float GetCenterPosition(int index, int stageTotal)
    {
        float view = scrollRect.Place.Size.Y > 0 ? scrollRect.Place.Size.Y : Place.Size.Y;
        if (view >= GetContentSize(stageTotal).Y)
            return 1;
        float way = (CurrentTemplate.Size.Y + Space.Y) * Math.Abs(index - stageTotal);
        return Math.Clamp(1 - way / (scrollRect.Content.Place.Size.Y - view), 0, 1);
    }

    /// <summary>Scrolls a vertical list until an item is at the upper edge, as far as the content allows.</summary>
    public void ScrollTo(int index)
    {
        SetScrollPosition(index, items.Count, isHorizontal: false);
        UpdateItemViews(forceRepaint: true, vNSave: false, vN: 1);
    }

    /// <summary>Scrolls an item's line to the upper or left edge, as far as the content allows.</summary>
    public void SetScrollPosition(int index, int total, bool isHorizontal)
    {
        int axis = isHorizontal ? 0 : 1;
        float view = scrollRect.Place.Size[axis];
        float content = scrollRect.Content.Place.Size[axis];
        if (view >= content)
            return;
        int inLine = isHorizontal ? Row : Column;
        int linesLeft = Math.Abs(index / inLine - (total + inLine - 1) / inLine);
        float padding = isHorizontal ? LeftPadding + RightPadding : TopPadding + BottomPadding;
        float space = Space[axis];
        float position = (padding + (CurrentTemplate.Size[axis] + space) * linesLeft - view) / (content - view + space);
        if (isHorizontal)
            scrollRect.HorizontalPosition = Math.Clamp(1 - position, 0, 1);
        else
            scrollRect.VerticalPosition = Math.Clamp(position, 0, 1);
    }
}
