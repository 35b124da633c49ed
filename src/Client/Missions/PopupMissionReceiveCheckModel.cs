namespace VEM.Missions;

/// <summary>What missions or the season pass have brought.</summary>
public sealed class PopupMissionReceiveCheckModel : PopupRewardListModel
{
    /// <summary>A reward of a kind that this client does not know gets no row.</summary>
    public PopupMissionReceiveCheckModel(IEnumerable<RewardItemEntity> rewards, string? praise)
    {
        SetText("受取完了", praise is null ? "以下の報酬を受け取りました" : $"<color=#ffe39a><b>「{praise}」</b></color>");
        SetListItem(rewards.Where(reward => Enum.IsDefined((RewardType)reward.reward_type)));
    }

    /// <summary>Something has gone to the present box.</summary>
    public bool IsHaveLimit { get; init; }

    /// <summary>A character has become pieces.</summary>
    public bool IsChangePiece { get; init; }

    public override IEnumerable<string> Notes()
    {
        if (IsHaveLimit)
            yield return "※所持上限を超えた分は、プレゼントボックスへ付与されました。";
        if (IsChangePiece)
            yield return PieceNote;
    }
}
