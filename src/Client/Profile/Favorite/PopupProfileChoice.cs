namespace VEM.Profile;

/// <summary>A character or a frame to choose; its id is theirs.</summary>
public sealed class PopupProfileChoiceModel(int id, ProfilePreviewIconModel icon, bool isSelect) : PlainListItemModel(id)
{
    public ProfilePreviewIconModel Icon => icon;
    public bool IsSelect => isSelect;
}

public sealed class PopupProfileChoiceView : ListItemViewBase<PopupProfileChoiceModel>
{
    [FromTemplate]
    CommonIconView icon = null!;

    [FromTemplate]
    VEMTextLabel nameText = null!;

    [FromTemplate]
    SceneObject selectImage = null!;

    [FromTemplate]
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
