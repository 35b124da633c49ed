namespace VEM.Equipment;

/// <summary>The pieces that are about to be sold, and the warnings about them.</summary>
public sealed class PopupEquipSellCheckModel(IReadOnlyList<EquipDataModel> models) : PopupQuestionModel
{
    public EquipSubListModel SubListModel { get; } = new EquipSubListModel().Fill(models);
    public string Question => $"{models.Count}個の装備を売却して、{Proceeds}を受け取ります。よろしいですか？";

    /// <summary>
    /// The text for the coins and the paw coins. Most pieces bring only one of them, so the other one is left out if it is 0.
    /// </summary>
    string Proceeds =>
        (models.Sum(piece => piece.EquipSellData.GetCurrency), models.Sum(piece => piece.EquipSellData.GetCoin)) switch
        {
            (var gold, 0) => $"ルクス金貨{gold}",
            (0, var coins) => $"肉球コイン{coins}",
            var (gold, coins) => $"ルクス金貨{gold}と肉球コイン{coins}",
        };

    public bool HasWorn => models.Any(piece => piece.IsWorn);
    public bool HasHighRarity => models.Any(piece => piece.EquipRarity >= (int)EquipRarity.Star3);
    public bool HasExclusive => models.Any(piece => piece.ExclusiveUnitName.Length > 0);
    public bool HasStrengthened => models.Any(piece => piece.IsStrengthened);
    public bool HasAttention => HasWorn || HasHighRarity || HasExclusive || HasStrengthened;
}

[FromTemplate]
public sealed class PopupEquipSellCheckView : PopupViewBase
{
    VEMTextLabel questionText = null!;
    ListView list = null!;

    /// <summary>The frame around the list. It fills the space of the warnings if there are none.</summary>
    Place listRoot = null!;

    Place attentionRoot = null!;
    SceneObject EquippedAttention = null!;
    SceneObject HighRareAttention = null!;
    SceneObject exclusiveAttention = null!;
    SceneObject strengthenedAttention = null!;

    public void Show(PopupEquipSellCheckModel sale)
    {
        questionText.SetText(sale.Question);
        SetAtteintion(sale);
        list.Initialize(sale.SubListModel);
        FitWindow(list);
    }

    void SetAtteintion(PopupEquipSellCheckModel sale)
    {
        EquippedAttention.SetActive(sale.HasWorn);
        HighRareAttention.SetActive(sale.HasHighRarity);
        exclusiveAttention.SetActive(sale.HasExclusive);
        strengthenedAttention.SetActive(sale.HasStrengthened);
        if (sale.HasAttention)
            return;
        attentionRoot.Object.SetActive(false);
        var room = new Vector2(0, attentionRoot.Size.Y);
        listRoot.SizeDelta += room;
        listRoot.AnchoredPosition -= room / 2;
    }
}

/// <summary>Shows what is about to be sold, and warns about pieces that the player may want to keep.</summary>
public sealed class PopupEquipSellCheckPresenter()
    : PopupPresenterBase<PopupEquipSellCheckModel, PopupEquipSellCheckView>("Assets/Prefabs/Popup/Equip/PopupEquipSellCheckView.prefab")
{
    protected override Task Setup(PopupEquipSellCheckModel model, PopupEquipSellCheckView view)
    {
        view.Show(model);
        return Task.CompletedTask;
    }
}
