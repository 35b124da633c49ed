/*
 * Fills one row of the campaign list from its model and disposes of the row's picture along with
 * the row.
 */
namespace VEM.Home;

public sealed class CampaignListItemView : ListItemViewBase
{
    [FromTemplate]
    VEMTextLabel nameLabel = null!;

    [FromTemplate]
    VEMTextLabel detailLabel = null!;

    [FromTemplate]
    VEMTextLabel limitTimeLabel = null!;

    [FromTemplate]
    SpriteView spriteView = null!;

    public override void UpdateView(IListItemModel model)
    {
        base.UpdateView(model);
        var campaign = (ICampaignModel)model;
        nameLabel.SetText(campaign.Name);
        detailLabel.SetText(campaign.Detail);
        limitTimeLabel.SetText(campaign.LimitTime);
        // The texts are set at once, while the picture loads without being awaited. A null or
        // empty path starts no load.
        if (campaign.GetThumbPath() is { Length: > 0 } path)
            spriteView.UpdateRender(path).Forget();
    }

    public override void Dispose()
    {
        base.Dispose();
        spriteView.Dispose();
    }
}
