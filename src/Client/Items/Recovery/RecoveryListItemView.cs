namespace VEM.Items;

/// <summary>A row with an item that can refill stamina or tickets.</summary>
[FromTemplate]
public sealed class RecoveryListItemView : ButtonRowView<IRecoveryWay>
{
    VEMTextLabel nameText = null!;
    VEMTextLabel detailText = null!;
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
