namespace VEM.Items;

/// <summary>One way to refill something.</summary>
public sealed class RecoveryListItemView : ButtonRowView<IRecoveryWay>
{
    [FromTemplate]
    VEMTextLabel nameText = null!;

    [FromTemplate]
    VEMTextLabel detailText = null!;

    [FromTemplate]
    VEMTextLabel haveCountText = null!;

    protected override void Draw(IRecoveryWay way)
    {
        iconView.UpdateReward(way.Item, way.Item.Id).Forget();
        nameText.SetText(way.Item.Name);
        detailText.SetText(way.EffectText);
        haveCountText.SetText($"{way.Item.HaveCount}");
        button.UpdateInteractable(way.CanChoose);
    }
}
