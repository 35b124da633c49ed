namespace VEM.SeasonPass;

/// <summary>One row of rewards of a season pass. The list scrolls sideways, so it shows the row as a column. The id is the index.</summary>
public sealed class SeasonPassListItemModel : PlainListItemModel
{
    public SeasonPassListItemModel(SeasonPassTopEntity pass, int index)
        : base(index)
    {
        SeasonPassRewardEntity row = pass.reward_data_list[index];
        SeasonPassRewardDataEntity?[] tracks = [row.normal_data, row.premium_data, row.premium_2_data];
        bool[] open = [true, pass.is_premium.IsSet(), pass.is_premium_2.IsSet()];
        Cells = [.. tracks.Zip(open, SeasonPassListItemContentModel.Of)];
        SeasonPassRewardDataEntity? last = tracks.LastOrDefault(track => track?.reward_list.Length > 0);
        Point = row.normal_data.need_count;
        IsMain = last?.is_main > 0;
        IsClear = pass.season_point_data.product_detail_data.have_count >= (last?.need_count ?? 0);
    }

    /// <summary>One reward for each <see cref="SeasonPassContentType"/>; null if the track has no reward here.</summary>
    public SeasonPassListItemContentModel?[] Cells { get; }

    /// <summary>The points that are needed on the normal track. The server identifies the row by this number.</summary>
    public int Point { get; }
    public bool IsMain { get; }

    /// <summary>Whether the player has enough points for this row.</summary>
    public bool IsClear { get; init; }

    public SeasonPassListItemContentModel? NomalItem => Cells[(int)SeasonPassContentType.Nomal];
    public SeasonPassListItemContentModel? PremiumItem => Cells[(int)SeasonPassContentType.Premium];

    /// <summary>Whether the row can be reached again and again. Points aren't sold for such rows.</summary>
    public bool IsLoop => NomalItem?.IsLoop != false && PremiumItem?.IsLoop != false;
}

/// <summary>Shows a row of a season pass as a column: the points that are needed, and a cell for each track of the layout.</summary>
[FromTemplate]
public sealed class SeasonPassListItemView : ListItemViewBase<SeasonPassListItemModel>
{
    VEMTextLabel pointTextView = null!;

    /// <summary>Shown if the player has reached this row.</summary>
    SceneObject reached = null!;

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
