namespace VEM.SeasonPass;

/// <summary>A column of the pass: the points that it needs, above a cell for each track that its layout has.</summary>
public sealed class SeasonPassListItemView : ListItemViewBase<SeasonPassListItemModel>
{
    [FromTemplate]
    VEMTextLabel pointTextView = null!;

    /// <summary>Lights the road as far as the player has come.</summary>
    [FromTemplate]
    SceneObject reached = null!;

    [FromTemplate]
    SceneObject mainMark = null!;

    [FromTemplate]
    public List<SeasonPassContentItemView> cells { get; private set; } = [];

    public override Observable<CustomEventData> OnClick => cells.Select(cell => cell.OnClick).Merge();

    public override void Initialize(CustomeEventType[] events) => cells.ForEach(cell => cell.Initialize());

    protected override void Draw(SeasonPassListItemModel model)
    {
        pointTextView.SetText($"{model.Point}<size=16>PT</size>");
        reached.SetActive(model.IsClear);
        mainMark.SetActive(model.IsMain);
        cells.ForEach(cell => cell.Show(model));
    }
}
