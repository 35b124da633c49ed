namespace VEM.Profile;

/// <summary>A character or a frame to choose; its id is theirs.</summary>
public sealed class PopupProfileChoiceModel(int id, ProfilePreviewIconModel icon, bool isSelect) : PlainListItemModel(id)
{
    public ProfilePreviewIconModel Icon => icon;
    public bool IsSelect => isSelect;
}
