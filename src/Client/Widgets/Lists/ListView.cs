namespace VEM.Widgets;

/// <summary>
/// A scrolling list. It creates only as many rows as fill the view. Rows that leave the view while scrolling are moved to the other end and
/// show the models that come into view. The list reports the touches of all its rows.
/// </summary>
[FromTemplate]
public partial class ListView : Component
{
    public enum eItemType
    {
        NormalQuestItem = 0,
        SearchQuestItem = 1,
        Max = 2,
    }

    public enum eScrollType
    {
        VerticleScroll = 0,
        HorizontalScroll = 1,
    }

    /// <summary>How far one step of the mouse wheel scrolls, in units.</summary>
    public const float SCROLL_SENSITIVITY = 40;

    /// <summary>The rows; the first one shows the item at <see cref="renderedStartIndex"/>.</summary>
    readonly LinkedList<ListItemViewBase> itemViews = [];
    List<IListItemModel> items = [];
    Vector2 itemSize;
    Vector2 itemPivot;
    int renderedStartIndex;
    eItemType itemType;
    IDisposable? scrollDisposer;
    IDisposable? barDisposer;
    bool isHierarchyChange;

    /// <summary>The scroll position that is restored whenever the list is shown. If it is below 0, the list doesn't scroll.</summary>
    float nomalize = -1;

    protected ScrollArea scrollRect = null!;

    /// <summary>The template of the rows.</summary>
    [FromTemplate]
    Template itemTemplate = null!;

    /// <summary>The template of a second kind of rows.</summary>
    [FromTemplate(Optional = true)]
    Template? searchItemTemplate;

    // How many cells are created. A vertical list has `Row` lines of `Column` cells, a horizontal list has `Column` lines of `Row` cells.
    // If they don't fill the view, more are created.

    public int Row { get; set; } = 1;
    public int Column { get; set; } = 1;

    // The space around the rows, and between them.

    public float TopPadding { get; set; }
    public float BottomPadding { get; set; }
    public float LeftPadding { get; set; }
    public float RightPadding { get; set; }
    public Vector2 Space { get; set; }

    Template CurrentTemplate => itemType == eItemType.SearchQuestItem ? searchItemTemplate ?? itemTemplate : itemTemplate;

    /// <summary>The models of all rows, including those out of view.</summary>
    public IReadOnlyList<IListItemModel> Items => items;

    /// <summary>Creates new rows and shows the model.</summary>
    /// <param name="isReset">Whether to scroll to <paramref name="vNormalPosition"/>, from 1 at the top to 0 at the bottom.</param>
    /// <param name="vNSave">Whether to scroll to <paramref name="vNormalPosition"/> again once the length of the list is known.</param>
    public void Initialize(
        IListModel model,
        eItemType type = eItemType.NormalQuestItem,
        bool isReset = true,
        float vNormalPosition = 1,
        bool vNSave = false,
        eScrollType scrollType = eScrollType.VerticleScroll
    )
    {
        if (Row == 0 || Column == 0)
            return;
        scrollRect.Sensitivity = SCROLL_SENSITIVITY;
        itemType = type;
        FillView();
        ClearItemViews();
        InstantiateItemViews(model.EventTypes);
        Place first = itemViews.First!.Value.Place;
        itemSize = first.Size;
        itemPivot = first.Pivot;
        if (isReset)
            scrollRect.VerticalPosition = vNormalPosition;
        scrollDisposer?.Dispose();
        scrollDisposer = scrollRect.OnChange.Subscribe(_ => UpdateItemViews(forceRepaint: false, vNSave: false, 1));
        barDisposer?.Dispose();
        ScrollBar? bar = scrollType == eScrollType.VerticleScroll ? scrollRect.VerticalBar : scrollRect.HorizontalBar;
        barDisposer = bar?.OnRelease.Subscribe(_ => UpdateItemViews(forceRepaint: true, vNSave: false, 1));
        UpdateView(model, isReset: false, vNSave, vNormalPosition);
    }

    /// <summary>Shows a new or changed model.</summary>
    /// <param name="isReset">Whether to scroll to the top.</param>
    /// <param name="vNSave">Whether to scroll to <paramref name="verPos"/>.</param>
    public void UpdateView(IListModel model, bool isReset = false, bool vNSave = false, float verPos = 1)
    {
        items = model.ListItems;
        if (isReset)
            scrollRect.VerticalPosition = 1;
        SetContentSize(0);
        UpdateItemViews(forceRepaint: true, vNSave, verPos);
    }

    /// <summary>Shows a model. If it is the first one, the list is initialized.</summary>
    public void Show(IListModel model, bool fromTop)
    {
        if (itemViews.Count == 0)
            Initialize(model);
        else
            UpdateView(model, isReset: fromTop);
    }

    /// <summary>Returns how many rows are created. It doesn't depend on the length of the model.</summary>
    public int GetMaxCount() => Column * Math.Max(Row, 1);

    /// <summary>Adds lines until they fill the view, plus one that can enter while another leaves.</summary>
    void FillView()
    {
        Vector2 lines = scrollRect.Place.Size / (CurrentTemplate.Size + Space);
        if (scrollRect.Vertical)
            Row = Math.Max(Row, (int)MathF.Ceiling(lines.Y) + 1);
        else
            Column = Math.Max(Column, (int)MathF.Ceiling(lines.X) + 1);
    }

    void InstantiateItemViews(CustomeEventType[] eventTypes)
    {
        for (int i = 0; i < GetMaxCount(); i++)
        {
            SceneObject made = CurrentTemplate.Instantiate(scrollRect.Content);
            made.Name = $"item{i}";
            ListItemViewBase row = made.Get<ListItemViewBase>()
                ?? throw new InvalidOperationException($"{CurrentTemplate.Path} is no row of a list.");
            row.Initialize(eventTypes);
            itemViews.AddLast(row);
            SubscriveItem(row);
        }
    }

    void ClearItemViews()
    {
        foreach (ListItemViewBase row in itemViews)
            row.Object.DestroyNow();
        itemViews.Clear();
    }

    /// <summary>Moves and fills the rows for the current scroll position.</summary>
    /// <param name="forceRepaint">Whether to draw rows again that stay in view.</param>
    /// <param name="vNSave">Whether to scroll to <paramref name="vN"/> first.</param>
    public void UpdateItemViews(bool forceRepaint, bool vNSave, float vN)
    {
        if (itemViews.Count == 0 || (scrollRect.Vertical && scrollRect.Horizontal))
            return;
        if (vNSave)
            scrollRect.VerticalPosition = vN;
        HoldAtEnds();
        int start = GetStartIndex();
        int count = GetMaxCount();
        if (forceRepaint)
        {
            for (int i = start; i < start + count; i++)
                MoveToEnd(i);
        }
        else if (start > renderedStartIndex)
        {
            for (int i = Math.Max(start, renderedStartIndex + count); i < start + count; i++)
                MoveToEnd(i);
        }
        else
        {
            for (int i = Math.Min(renderedStartIndex, start + count) - 1; i >= start; i--)
                MoveToFront(i);
        }
        renderedStartIndex = start;
    }

    /// <summary>Stops a vertical list at its ends, without a bounce.</summary>
    void HoldAtEnds()
    {
        float position = scrollRect.VerticalPosition;
        if (scrollRect.Vertical && position is < 0 or > 1)
            scrollRect.VerticalPosition = Math.Clamp(position, 0, 1);
    }

    void MoveToEnd(int itemIndex)
    {
        LinkedListNode<ListItemViewBase> row = itemViews.First!;
        itemViews.RemoveFirst();
        UpdateItemView(itemIndex, row.Value);
        itemViews.AddLast(row);
        if (isHierarchyChange)
            row.Value.Object.SetAsLastSibling();
    }

    void MoveToFront(int itemIndex)
    {
        LinkedListNode<ListItemViewBase> row = itemViews.Last!;
        itemViews.RemoveLast();
        UpdateItemView(itemIndex, row.Value);
        itemViews.AddFirst(row);
        if (isHierarchyChange)
            row.Value.Object.SetAsFirstSibling();
    }

    void UpdateItemView(int itemIndex, ListItemViewBase row)
    {
        bool isThere = itemIndex < items.Count;
        row.Object.SetActive(isThere);
        Box content = scrollRect.Content.Place.Rect;
        row.Place.LocalPosition = new Vector3(GetItemPosition(itemIndex) + new Vector2(content.Left, content.Top), 0);
        if (isThere)
            row.UpdateView(items[itemIndex]);
        else
            row.DropClick();
    }

    /// <summary>Sets whether rows are drawn in the order of their items, which matters if they overlap.</summary>
    public void SetIsHierarchyChange(bool value) => isHierarchyChange = value;

    public ScrollArea GetScrollRect() => scrollRect;

    /// <summary>Returns the rows in the order of their items.</summary>
    public IReadOnlyCollection<ListItemViewBase> GetItemViews() => itemViews;

    protected override void OnEnable()
    {
        if (nomalize < 0)
            return;
        scrollRect.VerticalPosition = nomalize;
        UpdateItemViews(forceRepaint: false, vNSave: false, 1);
    }

    /// <summary>Drops the clicks that are still pending, so that nobody receives them.</summary>
    public override void Dispose()
    {
        foreach (ListItemViewBase row in itemViews)
            row.DropClick();
    }
}
