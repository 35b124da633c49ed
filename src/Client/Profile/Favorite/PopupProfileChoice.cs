namespace VEM.Profile;

/// <summary>A character or an icon frame to choose from. The row's id is the id of the character or frame.</summary>
public sealed class PopupProfileChoiceModel(int id, ProfilePreviewIconModel icon, bool isSelect) : PlainListItemModel(id)
{
    public ProfilePreviewIconModel Icon => icon;
    public bool IsSelect => isSelect;
}

[FromTemplate]
public sealed class PopupProfileChoiceView : ListItemViewBase<PopupProfileChoiceModel>
{
    CommonIconView icon = null!;
    VEMTextLabel nameText = null!;
    SceneObject selectImage = null!;
    SceneObject hasNotItem = null!;

    protected override void Draw(PopupProfileChoiceModel row)
    {
        IconFrameModel? frame = row.Icon.IconFrameModel;
        icon.UpdatePlayer(row.Icon).Forget();
        nameText.SetText(frame is { IsUnset: true } ? "フレームなし" : frame?.Name ?? row.Icon.UnitModel.Name);
        selectImage.SetActive(row.IsSelect);
        hasNotItem.SetActive(frame is { IsHave: false });
    }
}
