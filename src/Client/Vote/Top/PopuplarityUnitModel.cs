namespace VEM.Vote;

/// <summary>A character in the ranking.</summary>
/// <param name="thresholdRank">From this rank on, the server doesn't reveal the exact ranks.</param>
public sealed class PopuplarityUnitModel(PopuplarityUnitDataEntity entity, int thresholdRank)
{
    /// <summary>
    /// The value of a rank or a number of votes that is secret. A lower value means that the votes haven't been counted yet.
    /// </summary>
    public const int Withheld = -1;

    public PictureModel Picture { get; } = new() { Id = { Value = entity.unit_id }, Transformed = { Value = entity.unit_view_type > 1 } };
    public int CharacterId => entity.character_id;
    public int UnitId => entity.unit_id;
    public string Name => entity.character_name;
    public string NickName => entity.unit_name;
    public int Rank => entity.rank;
    public bool IsThresholdRank => Rank >= thresholdRank;
    public int IndividualVoteCount => entity.individual_vote_count;
    public int AllVoteCount => entity.all_vote_count;

    public Task ShowIn(CommonIconView icon) =>
        icon.UpdateIcon(Picture.GetThumbPath(CharaThumbType.ICON_L), id: 0, type: 0, rarity: 0, isCommon: false);
}
