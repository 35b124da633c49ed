namespace VEM.Team;

/// <summary>A row of small icons that scrolls sideways. The icons are reused for the next stage.</summary>
[FromTemplate]
public sealed class StageIconRow : Component
{
    const float Pitch = 68;

    readonly List<CommonIconView> icons = [];
    readonly Subject<int> onClick = new();

    ScrollArea area = null!;

    [FromTemplate]
    Template iconTemplate = null!;

    /// <summary>The note that is shown if there are no icons.</summary>
    SceneObject none = null!;

    /// <summary>Raised with the position of a tapped icon.</summary>
    public Observable<int> OnClick => onClick;

    public void Show<T>(IReadOnlyList<T> things, Func<CommonIconView, T, int, Task> fill)
    {
        while (icons.Count < things.Count)
            icons.Add(MakeIcon(icons.Count));
        foreach (var (place, icon) in icons.Index())
        {
            icon.Object.SetActive(place < things.Count);
            if (place < things.Count)
                fill(icon, things[place], place).Forget();
        }
        none.SetActive(things.Count == 0);
        area.Content.Place.Size = area.Content.Place.Size with { X = Pitch * things.Count };
        area.HorizontalPosition = 0;
    }

    CommonIconView MakeIcon(int place)
    {
        SceneObject cell = iconTemplate.Instantiate(area.Content);
        CommonIconView icon = cell.GetInChildren<CommonIconView>()!;
        icon.Initialize(CustomeEventType.Click);
        icon.OnClick.Subscribe(_ => onClick.OnNext(place));
        return icon;
    }
}
