namespace VEM.Equipment;

public sealed class PopupEquipEnchantListItemModel(int id, EquipEnchantSkillEffectModel effect, bool isNormalEnchant)
    : PlainListItemModel(id)
{
    public EquipEnchantSkillEffectModel Effect => effect;
    public bool IsNormalEnchant => isNormalEnchant;
}

public sealed class PopupEquipEnchantListModel : ReadingPopupModel
{
    public PopupEquipEnchantListModel(IEnumerable<EquipEnchantSkillEffectModel> effects, bool isNormalEnchant)
    {
        IsNormalEnchant = isNormalEnchant;
        EnchantListModel.SetListItems([.. effects.Select((effect, id) => new PopupEquipEnchantListItemModel(id, effect, isNormalEnchant))]);
    }

    public bool IsNormalEnchant { get; }
    public ListModel EnchantListModel { get; } = new();

    public override void Dispose()
    {
        EnchantListModel.Dispose();
        base.Dispose();
    }
}
