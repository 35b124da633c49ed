namespace VEM.Equipment;

/// <summary>The pieces that are about to be sold, and what the player should know of them first.</summary>
public sealed class PopupEquipSellCheckModel(IReadOnlyList<EquipDataModel> models) : PopupQuestionModel
{
    public EquipSubListModel SubListModel { get; } = new EquipSubListModel().Fill(models);
    public bool HasWorn => models.Any(piece => piece.IsWorn);
    public bool HasHighRarity => models.Any(piece => piece.EquipRarity >= (int)EquipRarity.Star3);
    public bool HasExclusive => models.Any(piece => piece.ExclusiveUnitName.Length > 0);

    public override void Dispose()
    {
        SubListModel.Dispose();
        base.Dispose();
    }
}
