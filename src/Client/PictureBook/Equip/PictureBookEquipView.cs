namespace VEM.PictureBook;

/// <summary>The list of equipment, and beside it the chosen kind in one phase of its growth.</summary>
[FromTemplate]
public sealed class PictureBookEquipView : CollectionView
{
    SceneObject NoDataObject = null!;
    VEMTextLabel equipNameText = null!;
    VEMTextLabel equipPartText = null!;

    [FromTemplate]
    public EquipPhasePages Pages { get; private set; } = null!;

    public void UpdateStatus(EquipDataModel? kind, int phase)
    {
        NoDataObject.SetActive(kind is null);
        Pages.Object.SetActive(kind is not null);
        if (kind is null)
            return;
        equipNameText.SetText(kind.EquipName);
        equipPartText.SetText(EquipListUtility.GetEquipPartTypeText(kind));
        Pages.Show(kind, PictureBookEquipModel.PhaseLimit(phase, kind)).Forget();
    }
}
