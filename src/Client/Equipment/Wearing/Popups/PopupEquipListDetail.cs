namespace VEM.Equipment;

public sealed class PopupEquipListDetailModel(UnitModel unit)
    : PopupModel(
        PopupLayer.First,
        [new((int)PopupEquipDetailButtons.Close, Se.Cancel), new((int)PopupEquipDetailButtons.CloseBtn, Se.Cancel)],
        autoHide: true
    )
{
    public UnitModel UnitModel => unit;
}

[FromTemplate]
public sealed class PopupEquipListDetailView : PopupViewBase
{
    CharaDetailEquip[] m_EquipInfo = [];

    /// <summary>The enchantments, beside the pieces. If they are hidden, the window is narrower by their width.</summary>
    Place enchantView = null!;

    /// <summary>One row for each enchantment slot. The rare one is the last.</summary>
    EquipEnchantElementView[] enchantElementViews = [];

    public void UpdateView(UnitModel unit)
    {
        CharaDetailEquip.ShowAll(m_EquipInfo, unit);
        if (unit.Worn(EquipPartType.Ornaments) is { IsEquipAwake: true } ornament)
        {
            foreach ((int index, EquipEnchantElementView row) in enchantElementViews.Index())
                row.Show(ornament.EquipEnchantFrameSkillPairModels.ElementAtOrDefault(index));
            return;
        }
        enchantView.Object.SetActive(false);
        window.Place.SizeDelta -= enchantView.Size with { Y = 0 };
    }
}

/// <summary>Shows all equipment that a character wears. She can be the player's own, or lent by another player.</summary>
public sealed class PopupEquipListDetailPresenter()
    : PopupPresenterBase<PopupEquipListDetailModel, PopupEquipListDetailView>(
        "Assets/Prefabs/Popup/Equip/Wearing/PopupEquipListDetail.prefab"
    )
{
    protected override Task Setup(PopupEquipListDetailModel model, PopupEquipListDetailView view)
    {
        view.UpdateView(model.UnitModel);
        return Task.CompletedTask;
    }
}
