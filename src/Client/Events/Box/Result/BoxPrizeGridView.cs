namespace VEM.Events;

/// <summary>The prizes of one pull, in the middle of the screen. The fewer there are, the larger they are.</summary>
[FromTemplate]
public sealed class BoxPrizeGridView : Component
{
    const string IconTemplate = "Assets/Prefabs/View/Quest/Event/Box/BoxGachaResultIconView.prefab";
    const string PlainSound = "SE_2208";
    const string FeaturedSound = "SE_2209";
    const int PauseMilliseconds = 167;
    const int FastPauseMilliseconds = 40;

    /// <summary>The arrangements by number of prizes. The pitch is the distance between icons before they are scaled.</summary>
    static readonly (int UpTo, int Columns, float Scale, float Pitch)[] layouts =
    [
        (1, 1, 1.8f, 160),
        (10, 5, 1.2f, 164),
        (24, 8, 0.95f, 148),
        (40, 10, 0.8f, 142),
        (int.MaxValue, 10, 0.68f, 138),
    ];

    ScrollArea scroll = null!;

    readonly List<BoxGachaResultIconView> icons = [];
    readonly Subject<CustomEventData> onClick = new();
    Template? iconTemplate;
    SkeletonData? effects;
    bool isFast;
    bool isSkip;

    public Observable<CustomEventData> OnClick => onClick;

    /// <summary>Creates the icons, hidden at first.</summary>
    public async Task InitializeList(BoxGachaListItemModel[] prizes)
    {
        iconTemplate ??= await AssetWrapper<Template>.Hold(IconTemplate, Gone);
        effects ??= await AssetWrapper<SkeletonData>.Hold(BoxOpeningView.SkeletonPath("box_prize"), Gone);
        Gone.ThrowIfCancellationRequested();
        ListClear();
        var (_, columns, scale, pitch) = layouts.First(layout => prizes.Length <= layout.UpTo);
        BoxGachaListItemModel[][] rows = [.. prizes.Chunk(columns)];
        Place content = scroll.Content.Place;
        content.Size = content.Size with { Y = Math.Max(scroll.Place.Size.Y, rows.Length * pitch * scale) };
        scroll.VerticalPosition = 1;
        foreach (int index in Enumerable.Range(0, prizes.Length))
        {
            var (row, column) = Math.DivRem(index, columns);
            AddIcon(new Vector2(column - (rows[0].Length - 1) / 2f, (rows.Length - 1) / 2f - row) * pitch * scale, scale);
        }
        await Task.WhenAll(icons.Zip(prizes, (icon, prize) => icon.UpdateView(prize, effects)));
    }

    void AddIcon(Vector2 at, float scale)
    {
        var icon = iconTemplate!.Instantiate(scroll.Content).Get<BoxGachaResultIconView>()!;
        (icon.Place.AnchoredPosition, icon.Place.LocalScale) = (at, new(scale, scale, 1));
        icon.OnClick.Subscribe(onClick.OnNext);
        icons.Add(icon);
    }

    public void ListClear()
    {
        icons.ForEach(icon => icon.Object.Destroy());
        icons.Clear();
    }

    public void ShowAtOnce() => icons.ForEach(icon => icon.ShowAtOnce());

    public void OnFast() => isFast = true;

    public void OnSkip() => isSkip = true;

    /// <summary>Shows the prizes one after the other. If the player skips this, the rest appear together, with a single sound.</summary>
    public async Task Reveal(CancellationToken stop)
    {
        isFast = isSkip = false;
        foreach ((int index, BoxGachaResultIconView icon) in icons.ToArray().Index())
        {
            scroll.VerticalPosition = 1 - (index + 1f) / icons.Count;
            icon.PlayAnim();
            if (isSkip)
                continue;
            SoundManager.Instance.PlaySe(icon.IsFeature ? FeaturedSound : PlainSound);
            await Clock.Delay(isFast ? FastPauseMilliseconds : PauseMilliseconds, stop);
        }
        if (isSkip)
            SoundManager.Instance.PlaySe(PlainSound);
    }
}
