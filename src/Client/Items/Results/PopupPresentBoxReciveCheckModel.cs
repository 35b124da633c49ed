namespace VEM.Items;

/// <summary>The presents that the player has received, or the earnings of a lent character.</summary>
public sealed class PopupPresentBoxReciveCheckModel : PopupRewardListModel
{
    const int HoursADay = 24;

    bool isHaveLimit;
    bool isSchedulLimit;
    bool isChangePiece;

    public PopupPresentBoxReciveCheckModel() => SetText("受取完了", "以下のアイテムを受け取りました");

    public override IEnumerable<string> Notes()
    {
        if (isHaveLimit)
            yield return "※所持上限を超えるものは、プレゼントボックスに残っています。";
        if (isSchedulLimit)
            yield return "※受取期限を過ぎたプレゼントは、受け取れませんでした。";
        if (isChangePiece)
            yield return PieceNote;
    }

    public void InjectData(PresentBoxReciveEntity entity)
    {
        InjectData(entity.receive_present_list, passedTime: 0, entity.is_item_count_limit);
        (isSchedulLimit, isChangePiece) = (entity.is_receive_limit.IsSet(), entity.is_convert_chara_piece.IsSet());
    }

    /// <param name="rewards">Any records that <see cref="RewardDetail.Of"/> can read.</param>
    /// <param name="passedTime">The number of hours for which the character was lent; 0 for presents.</param>
    public void InjectData(IEnumerable<object> rewards, int passedTime, int isItemCountLimit)
    {
        string lent = passedTime < 1 ? "" : $"経過時間：{passedTime / HoursADay}日{passedTime % HoursADay}時間";
        SetRows(rewards.Select(RewardDetail.Of), remark: lent);
        isHaveLimit = isItemCountLimit > 0;
    }
}
