namespace VEM.Equipment;

/// <summary>The pieces that are about to be sold, and what the player should know of them first.</summary>
public sealed class PopupEquipSellCheckModel(IReadOnlyList<EquipDataModel> models) : PopupQuestionModel
{
    public EquipSubListModel SubListModel { get; } = new EquipSubListModel().Fill(models);
    public string Question =>
        $"{models.Count}個の装備を売却して、ルクス金貨{models.Sum(piece => piece.EquipSellData.GetCurrency)}を受け取ります。よろしいですか？";
    public bool HasWorn => models.Any(piece => piece.IsWorn);
    public bool HasHighRarity => models.Any(piece => piece.EquipRarity >= (int)EquipRarity.Star3);
    public bool HasExclusive => models.Any(piece => piece.ExclusiveUnitName.Length > 0);

    public override void Dispose()
    {
        SubListModel.Dispose();
        base.Dispose();
    }
}
