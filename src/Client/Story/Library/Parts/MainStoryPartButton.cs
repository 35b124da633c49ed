namespace VEM.Story;

/// <summary>A row of the part select: the part alone, or beside its side story.</summary>
public sealed class MainStoryPartButtonView : ListItemViewBase<MainStoryPartListItemModel>
{
    [FromTemplate]
    MainStoryPartButtonContentView wideBtn = null!;

    [FromTemplate]
    MainStoryPartButtonContentView narrowBtn = null!;

    [FromTemplate]
    MainStoryPartButtonContentView sideBtn = null!;

    public MainStoryPartButtonContentView[] Faces => [wideBtn, narrowBtn, sideBtn];

    /// <summary>Its type is the number of the part, as the server counts it.</summary>
    public override Observable<CustomEventData> OnClick =>
        Faces
            .Select(face => face.OnClick)
            .Merge()
            .Select(part => new CustomEventData(Model!.GetIdValue(), part.Number, Vector2.Zero, null))
            .TakeUntil(Gone);

    public override void Initialize(CustomeEventType[] events) => Array.ForEach(Faces, face => face.Initialize());

    protected override void Draw(MainStoryPartListItemModel row)
    {
        wideBtn.UpdateView(row.SideBtn is null ? row.MainBtn : null);
        narrowBtn.UpdateView(row.SideBtn is null ? null : row.MainBtn);
        sideBtn.UpdateView(row.SideBtn);
    }
}
