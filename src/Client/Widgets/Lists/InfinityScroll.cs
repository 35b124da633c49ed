namespace VEM.Widgets;

/// <summary>An endless carousel. It creates a view for each item. Views that leave the visible area are moved to the other end.</summary>
[FromTemplate]
public sealed class InfinityScroll : Component
{
    public enum Direction
    {
        Vertical = 0,
        Horizontal = 1,
    }

    readonly LinkedList<Place> itemList = [];
    readonly Subject<CustomEventData> onClick = new();
    readonly ReactiveProperty<bool> isDrag = new(false);
    List<IListItemModel> listItem = [];
    Vector2 startPosition;

    /// <summary>The content's position when a view was last moved to the other end.</summary>
    float diffPreFramePosition;

    /// <summary>The number of the item that the first view shows. It continues to count beyond both ends of the list.</summary>
    int currentItemNo;

    /// <summary>
    /// The value of <see cref="currentItemNo"/> when the dots were last updated. It starts at -1, because one view waits before the first
    /// item.
    /// </summary>
    int preItemNo = -1;

    /// <summary>The distance between two items.</summary>
    float itemScale;

    ScrollArea scroll = null!;

    [FromTemplate]
    Template itemPrototype = null!;

    [FromTemplate(Optional = true)]
    CarouselIndicator? indicator;

    [FromTemplate(Optional = true)]
    Direction direction = Direction.Horizontal;

    /// <summary>Whether the carousel snaps to an item when the player lets go.</summary>
    public bool IsFit { get; set; }

    public Observable<CustomEventData> OnClick => onClick.TakeUntil(Gone);

    /// <summary>Whether the player is holding the carousel.</summary>
    public ReadOnlyReactiveProperty<bool> IsDrag => isDrag;

    /// <summary>Whether there is more than one item to turn to.</summary>
    bool IsScroll => listItem.Count > 1;

    /// <summary>How far the content has moved. It decreases towards the next items.</summary>
    float Position => direction == Direction.Horizontal ? Content.AnchoredPosition.X : -Content.AnchoredPosition.Y;

    Place Content => scroll.Content.Place;

    protected override void Awake()
    {
        startPosition = Content.AnchoredPosition;
        scroll.Horizontal = direction == Direction.Horizontal;
        scroll.Vertical = direction == Direction.Vertical;
        scroll.Movement = ScrollMovement.Unrestricted;
        // Disable the mouse wheel, because it would leave the carousel between two items.
        scroll.Sensitivity = 0;
        scroll.OnDragBegin.Subscribe(_ => Hold());
        scroll.OnDragEnd.Subscribe(_ => LetGo());
    }

    public void Initialize(IListModel list)
    {
        listItem = list.ListItems;
        scroll.Enabled = IsScroll;
        Vector2 size = itemPrototype.Size;
        itemScale = direction == Direction.Horizontal ? size.X : size.Y;
        // Two items need four views, so that one view can appear while another disappears.
        int copies = listItem.Count == 2 ? 4 : listItem.Count;
        for (int i = 0; i < copies; i++)
        {
            ListItemViewBase row = itemPrototype.Instantiate<ListItemViewBase>(scroll.Content);
            row.Object.Name = $"{i}";
            Put(row.Place, i);
            itemList.AddLast(row.Place);
            row.Initialize(list.EventTypes);
            row.OnClick.Subscribe(onClick.OnNext);
            row.UpdateView(listItem[i % listItem.Count]);
        }
        indicator?.CreateIndicator(listItem.Count, isNotDefaltSizeOver: true);
        indicator?.SetIndicator(0);
    }

    void Put(Place item, int number) =>
        item.AnchoredPosition =
            direction == Direction.Horizontal ? new Vector2(itemScale * number, 0) : new Vector2(0, -itemScale * number);

    protected override void Update()
    {
        if (itemList.Count == 0 || !IsScroll)
            return;
        while (Position - diffPreFramePosition < 1 - itemScale * 2)
        {
            diffPreFramePosition -= itemScale;
            LinkedListNode<Place> first = itemList.First!;
            itemList.RemoveFirst();
            itemList.AddLast(first);
            Put(first.Value, itemList.Count + currentItemNo++);
        }
        while (Position - diffPreFramePosition > -1)
        {
            diffPreFramePosition += itemScale;
            LinkedListNode<Place> last = itemList.Last!;
            itemList.RemoveLast();
            itemList.AddFirst(last);
            Put(last.Value, --currentItemNo);
        }
        if (currentItemNo == preItemNo)
            return;
        preItemNo = currentItemNo;
        indicator?.SetIndicator(GetIndex(currentItemNo + 1));
    }

    /// <summary>Returns the index in the list for an item's number, which can be beyond the list's ends.</summary>
    public int GetIndex(int current)
    {
        int index = current % listItem.Count;
        return index < 0 ? index + listItem.Count : index;
    }

    void Hold()
    {
        isDrag.Value = true;
        GameLoop.Current.Motion.Stop(scroll.Content);
    }

    void LetGo()
    {
        isDrag.Value = false;
        if (!IsFit)
            return;
        scroll.StopMovement();
        Slide(Snapped(Content.AnchoredPosition), UIUtility.CommonTime, Ease.OutQuad);
    }

    /// <summary>Returns the nearest position that has an item in the middle.</summary>
    Vector2 Snapped(Vector2 position)
    {
        int axis = direction == Direction.Horizontal ? 0 : 1;
        position[axis] = MathF.Round(position[axis] / itemScale, MidpointRounding.AwayFromZero) * itemScale;
        return position;
    }

    /// <summary>Moves to the next item, unless the player is holding the carousel.</summary>
    public void MoveNext(bool isAnimation, float moveTime)
    {
        if (!IsScroll || isDrag.Value)
            return;
        Vector2 from = IsFit ? Snapped(Content.AnchoredPosition) : Content.AnchoredPosition;
        Vector2 target = from + (direction == Direction.Horizontal ? new Vector2(-itemScale, 0) : new Vector2(0, itemScale));
        if (isAnimation)
            Slide(target, moveTime, Ease.Linear);
        else
            Content.AnchoredPosition = target;
    }

    void Slide(Vector2 target, float time, Ease ease)
    {
        GameLoop.Current.Motion.Stop(scroll.Content);
        UIUtility.SlideScroll(scroll.Content, time, null, Content.AnchoredPosition, target, ease);
    }

    public void ResetContentPosition() => Content.AnchoredPosition = startPosition;
}
