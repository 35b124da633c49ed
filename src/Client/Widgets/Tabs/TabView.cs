namespace VEM.Widgets;

public enum TabType
{
    Normal = 0,

    /// <summary>The first and the last tab have backgrounds of their own.</summary>
    Round = 1,
}

/// <summary>
/// A bar of equally wide tabs. It only reports clicks: the screen then changes its <see cref="TabModel"/> and updates the tabs here. All
/// updates take the id of a tab, and do nothing if there is no such tab.
/// </summary>
[FromTemplate]
public class TabView : Component
{
    readonly List<TabItemViewBase> items = [];
    readonly Subject<int> onClick = new();

    /// <summary>The area that the tabs fill.</summary>
    Place root = null!;

    [FromTemplate]
    Template itemTemplate = null!;

    // The backgrounds: first unselected, then selected.

    [FromTemplate]
    Sprite[] sprites = [];

    [FromTemplate(Optional = true)]
    Sprite[] leftSprites = [];

    [FromTemplate(Optional = true)]
    Sprite[] rightSprites = [];

    /// <summary>The background of the tab if there is only one.</summary>
    [FromTemplate(Optional = true)]
    Sprite? fewSprites;

    // The looks of the labels: first unselected, then selected.

    [FromTemplate(Optional = true)]
    FontMaterial[] fnotMaterials = [];

    [FromTemplate(Optional = true)]
    SKColor[] fontColors = [];

    public TabType TabType { get; set; }
    public bool IsChangeFont { get; set; }
    public float Space { get; set; }
    public float LeftPadding { get; set; }

    /// <summary>The distance by which the labels of all tabs are moved.</summary>
    public Vector3 TextPosOffset { get; set; }

    /// <summary>Raised when a tab is clicked, with its id.</summary>
    public Observable<int> OnClick => onClick.TakeUntil(Gone);

    /// <summary>Creates a tab for each model. All look unselected until the screen updates them.</summary>
    public void Initialize(List<ITabItemModel> tabs)
    {
        ClearItems();
        float width = (root.Size.X - LeftPadding - Space * (tabs.Count - 1)) / tabs.Count;
        for (int i = 0; i < tabs.Count; i++)
        {
            TabItemViewBase tab = itemTemplate.Instantiate<TabItemViewBase>(root.Object);
            tab.Object.Name = $"item{i}";
            tab.Initialize(tabs[i].Id);
            tab.UpdateTextPosition(tab.GetTextPotion() + TextPosOffset);
            tab.Place.Size = new Vector2(width, root.Size.Y);
            float left = LeftPadding + (width + Space) * i;
            tab.Place.LocalPosition = new Vector3(root.Rect.Left + left + width * tab.Place.Pivot.X, root.Rect.Center.Y, 0);
            tab.OnClick.Subscribe(onClick.OnNext);
            items.Add(tab);
        }
    }

    /// <summary>Draws all tabs of a model. Creates them first if the bar doesn't have exactly these tabs yet.</summary>
    public void Show(ITabModel model)
    {
        List<ITabItemModel> tabs = model.GetTabsValue();
        if (!items.Select(item => item.Index).SequenceEqual(tabs.Select(tab => tab.Id)))
            Initialize(tabs);
        foreach (ITabItemModel tab in tabs)
        {
            UpdateItemSprite(tab.Id, tab.Selected);
            UpdateItemText(tab.Id, tab.Text);
            UpdateItemFontSize(tab.Id, tab.FontSize);
            Find(tab.Id)?.UpdateIsLocked(tab.IsLocked);
            UpdateIcon(tab.Id, tab.Type);
            UpdateBadge(tab.Id, tab.IsBadge);
        }
    }

    public void ClearItems()
    {
        foreach (TabItemViewBase tab in items)
            tab.Object.DestroyNow();
        items.Clear();
    }

    TabItemViewBase? Find(int id) => items.Find(tab => tab.Index == id);

    public void UpdateItemSprite(int index, bool selected) => Draw(index, selected, Backgrounds(index)[selected ? 1 : 0]);

    /// <param name="count">The number of tabs. If there is only one, it gets a background of its own.</param>
    public void UpdateItemSprite(int index, bool selected, int count)
    {
        if (count < 2 && fewSprites is not null)
            Draw(index, selected, fewSprites);
        else
            UpdateItemSprite(index, selected);
    }

    Sprite[] Backgrounds(int index)
    {
        if (TabType == TabType.Round && index == 0 && leftSprites.Length > 1)
            return leftSprites;
        if (TabType == TabType.Round && index >= items.Count - 1 && rightSprites.Length > 1)
            return rightSprites;
        return sprites;
    }

    void Draw(int index, bool selected, Sprite background)
    {
        if (Find(index) is not { } tab)
            return;
        tab.UpdateSprite(background);
        tab.UpdateSelected(selected);
        ChangeTabItemFont(index, selected);
    }

    public void ChangeTabItemFont(int index, bool selected)
    {
        if (!IsChangeFont || Find(index) is not { } tab)
            return;
        int state = selected ? 1 : 0;
        if (state < fnotMaterials.Length)
            tab.UpdateFontMaterial(fnotMaterials[state]);
        if (state < fontColors.Length)
            tab.UpdateFontColor(fontColors[state]);
    }

    /// <summary>Shows or hides a tab.</summary>
    public void UpdateitemEnable(int index, bool enable) => Find(index)?.Object.SetActive(enable);

    public void UpdateItemIsLocked(int index, bool isLocked, float positionX) => Find(index)?.UpdateIsLocked(isLocked, positionX);

    public void UpdateItemGrayOut(int index, bool isGrayOut) => Find(index)?.UpdateGrayOut(isGrayOut);

    public void UpdateItemText(int index, string text) => Find(index)?.UpdateText(text);

    public void UpdateItemFontSize(int index, float fontSize) => Find(index)?.UpdateFontSize(fontSize);

    public void UpdateItemFont(int index, float fontSize, SKColor color, FontMaterial material)
    {
        UpdateItemFontSize(index, fontSize);
        Find(index)?.UpdateFontColor(color);
        Find(index)?.UpdateFontMaterial(material);
    }

    public void UpdateIcon(int index, int type) => (Find(index) as TabIconView)?.UpdateIcon(type);

    public void UpdateBadge(int index, bool isBadge) => Find(index)?.UpdateBadge(isBadge);

    public void LockTouchEnable(int index, bool enable) => Find(index)?.LockTouchEnable(enable);

    public void UpdateTopic(int index, bool isLock) => Find(index)?.UpdateTopic(isLock);

    public void UpdateTopicText(int index, string releaseText) => Find(index)?.UpdateTopicText(releaseText);

    public float GetSpace() => Space;
}
