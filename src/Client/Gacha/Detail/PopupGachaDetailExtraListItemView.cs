namespace VEM.Gacha;

/// <param name="stepNum">The number of the gacha's step; null for all rows of a step except the first.</param>
public sealed class PopupGachaDetailSubExtraListItemModel(int? stepNum, RewardDetail[] items) : PlainListItemModel(0)
{
    public int? StepNum => stepNum;
    public RewardDetail[] Items => items;
}

[FromTemplate]
public sealed class PopupGachaDetailExtraListItemView : ListItemViewBase<PopupGachaDetailSubExtraListItemModel>
{
    /// <summary>The number of the gacha's step. The label's parent is the frame around it.</summary>
    VEMTextLabel stepText = null!;

    CommonIconView[] icons = [];

    protected override void Draw(PopupGachaDetailSubExtraListItemModel row)
    {
        stepText.SetText($"STEP{row.StepNum}");
        stepText.Object.Parent!.SetActive(row.StepNum is not null);
        foreach (CommonIconView icon in icons)
            icon.Object.SetActive(false);
        foreach (var (icon, item) in icons.Zip(row.Items))
        {
            icon.Object.SetActive(true);
            icon.UpdateReward(item, item.Id).Forget();
            icon.UpdateCountText($"<size=70%>×</size>{item.Count}");
        }
    }
}
