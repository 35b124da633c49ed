namespace VEM.Equipment;

public sealed class PopupEquipSellCheckView : PopupViewBase
{
    [FromTemplate]
    VEMTextLabel questionText = null!;

    [FromTemplate]
    ListView list = null!;

    /// <summary>The plate of the list, which takes the warnings' room when there are none.</summary>
    [FromTemplate]
    Place listRoot = null!;

    [FromTemplate]
    Place attentionRoot = null!;

    [FromTemplate]
    SceneObject EquippedAttention = null!;

    [FromTemplate]
    SceneObject HighRareAttention = null!;

    [FromTemplate]
    SceneObject exclusiveAttention = null!;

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
        if (sale.HasWorn || sale.HasHighRarity || sale.HasExclusive)
            return;
        attentionRoot.Object.SetActive(false);
        var room = new Vector2(0, attentionRoot.Size.Y);
        listRoot.SizeDelta += room;
        listRoot.AnchoredPosition -= room / 2;
    }
}
