namespace VEM.Items;

/// <summary>One entry of a pack's contents.</summary>
[FromTemplate]
public sealed class GroupItemView : Component
{
    CustomEventView eventView = null!;
    CommonIconView iconView = null!;
    VEMTextLabel itemName = null!;
    VEMTextLabel RateText = null!;
    SceneObject cursor = null!;

    public GroupItemDataModel Entry { get; private set; } = null!;

    /// <summary>Raised when the row is clicked, if the player can choose from the pack.</summary>
    public Observable<GroupItemDataModel> OnClick => eventView.OnClick.Select(_ => Entry);
    public Observable<GroupItemDataModel> OnClickIcon => iconView.OnClick.Select(_ => Entry);

    public GroupItemView Show(GroupItemDataModel entry, PopupGroupItemDetailModel pack)
    {
        Entry = entry;
        RewardDetail reward = entry.Reward;
        long count = reward.Type == RewardType.Item ? (long)reward.Count * Math.Max(1, pack.UseCount) : 0;
        itemName.SetText(count > 0 ? $"{reward.Name}<size=70%>×</size>{count}" : reward.Name);
        RateText.SetTextOrHide(Note(entry));
        iconView.Initialize(CustomeEventType.Click);
        iconView.UpdateReward(reward with { Count = 0 }, reward.Id).Forget();
        if (pack.IsUse)
            eventView.Initialize(CustomeEventType.Click);
        return this;
    }

    /// <summary>Returns the note on an entry: its rate or, for a character, that the player already has her.</summary>
    static string Note(GroupItemDataModel entry) =>
        entry switch
        {
            { Rate: >= 0 } => FormattableString.Invariant($"{entry.Rate:0.00}%"),
            { Reward: { Type: RewardType.Chara, HaveCount: > 0 } } => "所持済み",
            _ => "",
        };

    public void SetSelect(bool isChosen) => cursor.SetActive(isChosen);
}
