namespace VEM.Popup;

[FromTemplate]
public sealed class CampaignListItemView : ListItemViewBase<ICampaignModel>
{
    VEMTextLabel nameLabel = null!;
    VEMTextLabel detailLabel = null!;
    VEMTextLabel limitTimeLabel = null!;
    SpriteView spriteView = null!;

    /// <summary>The arrow at the end of the row. It is replaced by a lock if the campaign's target is locked.</summary>
    SceneObject arrow = null!;

    SceneObject lockMark = null!;

    protected override void Draw(ICampaignModel campaign)
    {
        nameLabel.SetText(campaign.Name);
        detailLabel.SetText(campaign.Detail);
        limitTimeLabel.SetText(campaign.LimitTime);
        arrow.SetActive(campaign.IsReleaseContents);
        lockMark.SetActive(!campaign.IsReleaseContents);
        if (campaign.GetThumbPath() is { Length: > 0 } path)
            spriteView.UpdateRender(path).Forget();
        else
            spriteView.UpdateToBlank();
    }
}
