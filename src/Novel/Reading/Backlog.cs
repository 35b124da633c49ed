namespace VEM.Novel;

/// <summary>The list of pages that have been read, with their voices.</summary>
[FromTemplate]
public sealed class Backlog : Component
{
    [FromTemplate]
    Template rowTemplate = null!;

    ScrollArea scroll = null!;
    NovelButton close = null!;

    readonly List<Page> pages = [];

    public bool IsOpen => Object.ActiveSelf;

    /// <summary>Raised when it opens or closes.</summary>
    public event Action<bool>? Toggled;

    internal event Action<Page>? VoiceWanted;

    protected override void Awake() => close.Clicked += Close;

    public void Open()
    {
        if (IsOpen || pages.Count == 0)
            return;
        Object.SetActive(true);
        // Rows are only created when the backlog is opened.
        foreach (Page page in pages.Skip(scroll.Content.Children.Count))
            rowTemplate.Instantiate<BacklogRow>(scroll.Content).Show(page, () => VoiceWanted?.Invoke(page));
        scroll.Content.Get<VerticalLayout>()!.Arrange();
        scroll.StopMovement();
        scroll.VerticalPosition = 0;
        Toggled?.Invoke(true);
    }

    public void Close()
    {
        if (!IsOpen)
            return;
        Object.SetActive(false);
        Toggled?.Invoke(false);
    }

    internal void Add(Page page) => pages.Add(page);

    internal void Clear()
    {
        Object.SetActive(false);
        pages.Clear();
        foreach (SceneObject row in scroll.Content.Children.ToArray())
            row.DestroyNow();
    }
}
