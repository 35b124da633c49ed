namespace VEM.Vote;

/// <summary>A row of the ranking or of the history. Its id is its index among all candidates, even if only some are listed.</summary>
public sealed class PopuplarityListItemModel(int position, PopuplarityUnitModel unit, EventCostItemData voteItem)
    : PlainListItemModel(position)
{
    public PopuplarityUnitModel Unit => unit;
    public EventCostItemData VoteItem => voteItem;
    public bool IsSelect { get; set; }
}

[FromTemplate]
public sealed class PopuplarityListItemView : ListItemViewBase<PopuplarityListItemModel>
{
    const int LastGoldenRank = 10;
    const string Secret = "？？？";

    CommonIconView iconView = null!;
    SceneObject SelectCursor = null!;
    VEMTextLabel nameText = null!;
    VEMTextLabel rankText = null!;
    Image rankBase = null!;
    PopupEventEffectItemContentView count = null!;

    /// <summary>The pictures behind the rank: a plain one, and a golden one. <see cref="fontMaterials"/> has the same order.</summary>
    [FromTemplate]
    Sprite[] rankBaseSprites = [];

    [FromTemplate]
    FontMaterial[] fontMaterials = [];

    protected override void Draw(PopuplarityListItemModel row)
    {
        PopuplarityUnitModel unit = row.Unit;
        SelectCursor.SetActive(row.IsSelect);
        nameText.SetText(unit.Name);
        unit.ShowIn(iconView).Forget();
        DrawRank(unit);
        count.Object.SetActive(unit.AllVoteCount >= PopuplarityUnitModel.Withheld && !unit.IsThresholdRank);
        count.Show(row.VoteItem.IconPath, unit.AllVoteCount < 0 ? Secret : $"{unit.AllVoteCount}");
    }

    void DrawRank(PopuplarityUnitModel unit)
    {
        int look = unit.Rank <= LastGoldenRank && !unit.IsThresholdRank ? 1 : 0;
        rankBase.Object.SetActive(unit.Rank >= PopuplarityUnitModel.Withheld);
        rankBase.Sprite = rankBaseSprites[look];
        rankText.SetFontMaterial(fontMaterials[look]);
        rankText.SetText($"{(unit.Rank < 0 ? "？" : unit.Rank)}<size=24>{(unit.IsThresholdRank ? "位～" : "位")}</size>");
    }
}
