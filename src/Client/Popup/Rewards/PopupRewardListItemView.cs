namespace VEM.Popup;

public sealed class PopupRewardListItemView : ListItemViewBase<PopupRewardListItemModel>
{
    [FromTemplate]
    CommonIconView _icon = null!;

    [FromTemplate]
    VEMTextLabel _itemName = null!;

    [FromTemplate]
    VEMTextLabel _count = null!;

    [FromTemplate]
    VEMTextLabel remark = null!;

    [FromTemplate]
    TimelinePlayer arrival = null!;

    protected override void Draw(PopupRewardListItemModel row)
    {
        _itemName.SetText(row.Wording.Name);
        _count.SetTextOrHide(row.Wording.Count);
        remark.SetTextOrHide(row.Wording.Remark);
        _icon.UpdateReward(row.Reward with { Count = 0 }, row.GetIdValue()).Forget();
    }

    /// <summary>Waits at the start of its way, and then slides in and shines.</summary>
    public void Arrive(TimeSpan after)
    {
        arrival.Play();
        arrival.Pause();
        StartRoutine(async stop =>
        {
            await Clock.DelayReal(after, stop);
            arrival.Play();
            GameUtility.PlaySe(Se.Appear);
        });
    }

    protected override void OnDisable() => arrival.Stop();
}
