/*
 * Holds a campaign as the list needs it, copied from the server's entity by InjectData. Until that
 * call the texts are empty and the campaign counts as locked.
 */
namespace VEM.Home;

/// <summary>A campaign that runs now.</summary>
public sealed class CampaignModel : IListItemModel
{
    readonly ReactiveProperty<int> id = new();

    public string Name { get; private set; } = "";
    public string Detail { get; private set; } = "";
    public string LimitTime { get; private set; } = "";
    public string IconId { get; private set; } = "";
    public int MoveType { get; private set; }
    public int MoveValue { get; private set; }
    public bool IsReleaseContents { get; private set; }
    public string ContentsUnlockConditionText { get; private set; } = "";

    /// <summary>The row's place in the list.</summary>
    public ReadOnlyReactiveProperty<int> Id => id;
    public int Type => 0;

    public void InjectData(int index, CampaignEntity entity)
    {
        // The id is the index passed in, not an id from the entity, so it has to match the row's
        // position for a click to lead back to this campaign.
        id.Value = index;
        Name = entity.name;
        Detail = entity.detail;
        LimitTime = entity.limit_time;
        IconId = entity.icon_id;
        MoveType = entity.move_type;
        MoveValue = entity.move_value;
        // The server's number becomes a flag: 1 unlocks the campaign, 0 or less leaves it locked.
        IsReleaseContents = entity.is_release_contents > 0;
        ContentsUnlockConditionText = entity.contents_unlock_condition_text;
    }

    public int GetIdValue() => id.Value;

    public void Dispose() => id.Dispose();
}
