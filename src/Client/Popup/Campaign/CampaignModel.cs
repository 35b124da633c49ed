namespace VEM.Popup;

public interface ICampaignModel : IListItemModel
{
    string Name { get; }
    string Detail { get; }

    /// <summary>The text that says when the campaign ends.</summary>
    string LimitTime { get; }

    /// <summary>The id of the campaign's picture; "" for none.</summary>
    string IconId { get; }

    /// <summary>
    /// The screen to which the campaign leads, as a <see cref="VEM.Network.Domain.MoveType"/>, and the value that is passed to it.
    /// </summary>
    int MoveType { get; }
    int MoveValue { get; }

    /// <summary>
    /// Whether the campaign's target is unlocked. If not, <see cref="ContentsUnlockConditionText"/> contains the condition.
    /// </summary>
    bool IsReleaseContents { get; }
    string ContentsUnlockConditionText { get; }
    string GetThumbPath();
}

/// <summary>A campaign that runs now.</summary>
public sealed class CampaignModel : ModelBase, ICampaignModel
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

    /// <summary>The row's index in the list.</summary>
    public ReadOnlyReactiveProperty<int> Id => id;
    public int Type => 0;

    public void InjectData(int index, CampaignEntity entity)
    {
        id.Value = index;
        Name = entity.name;
        Detail = entity.detail;
        LimitTime = entity.limit_time;
        IconId = entity.icon_id;
        (MoveType, MoveValue) = (entity.move_type, entity.move_value);
        (IsReleaseContents, ContentsUnlockConditionText) = (entity.is_release_contents.IsSet(), entity.contents_unlock_condition_text);
    }

    /// <summary>
    /// Fills the model with a campaign for quests. The caller passes whether these quests are unlocked, and if not, how to unlock them.
    /// </summary>
    public void InjectData(int index, QuestCampaignEntity entity, bool isRelease, string unlockCondition)
    {
        id.Value = index;
        Name = entity.name;
        Detail = entity.detail;
        LimitTime = entity.limit_time;
        IconId = entity.icon_id;
        (MoveType, MoveValue) = (entity.move_type, entity.move_value);
        (IsReleaseContents, ContentsUnlockConditionText) = (isRelease, unlockCondition);
    }

    public int GetIdValue() => id.Value;

    public string GetThumbPath() => IconId.Length == 0 ? "" : $"Assets/AssetBundles/Sprites/Campaign/{IconId}.png";
}
