namespace VEM.Items;

/// <summary>The rewards that the player has received from missions or the season pass.</summary>
public sealed class PopupMissionReceiveCheckModel : PopupRewardListModel
{
    /// <summary>Fills the list with the rewards. Those of a kind that this client doesn't know are left out.</summary>
    public PopupMissionReceiveCheckModel(IEnumerable<RewardItemEntity> rewards, string? praise)
    {
        SetText("受取完了", praise is null ? "以下の報酬を受け取りました" : $"<color=#ffe39a><b>「{praise}」</b></color>");
        SetListItem(rewards.Where(reward => Enum.IsDefined((RewardType)reward.reward_type)));
    }

    /// <summary>Whether rewards have gone to the present box, because there was no room for them.</summary>
    public bool IsHaveLimit { get; init; }

    /// <summary>Whether a character has been converted into pieces.</summary>
    public bool IsChangePiece { get; init; }

    public override IEnumerable<string> Notes()
    {
        if (IsHaveLimit)
            yield return "※所持上限を超えた分は、プレゼントボックスへ付与されました。";
        if (IsChangePiece)
            yield return PieceNote;
    }
}
