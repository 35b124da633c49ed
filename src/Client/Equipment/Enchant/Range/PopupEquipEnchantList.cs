/*
 * Turns a slot's possible effects into list items and shows them in a popup for reading. The flag
 * for normal or rare is copied into each item, because rows are drawn from their item alone, and
 * it also picks which of two notes the popup shows.
 */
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
        // The ids are the positions 0, 1, 2 and so on, so they stay unique within the list even if
        // an effect occurs twice.
        EnchantListModel.SetListItems([.. effects.Select((effect, id) => new PopupEquipEnchantListItemModel(id, effect, isNormalEnchant))]);
    }

    public bool IsNormalEnchant { get; }
    public ListModel EnchantListModel { get; } = new();
}

[FromTemplate]
public sealed class PopupEquipEnchantListView : PopupViewBase
{
    ListView listView = null!;
    SceneObject attentionRoot = null!;

    /// <summary>The explanation of the icons that only rare effects have.</summary>
    SceneObject legendRoot = null!;

    public void Show(PopupEquipEnchantListModel model)
    {
        // Exactly one of the two notes is visible, depending on the kind of slot.
        attentionRoot.SetActive(model.IsNormalEnchant);
        legendRoot.SetActive(!model.IsNormalEnchant);
        listView.Initialize(model.EnchantListModel);
        // Fitted last, after the list has received its items.
        FitWindow(listView);
    }
}

/// <summary>Lists the enchantments that can be drawn, with the ranges of their values.</summary>
public sealed class PopupEquipEnchantListPresenter()
    : PopupPresenterBase<PopupEquipEnchantListModel, PopupEquipEnchantListView>(
        "Assets/Prefabs/Popup/Equip/Strengthen/PopupEquipEnchantList.prefab"
    )
{
    protected override Task Setup(PopupEquipEnchantListModel model, PopupEquipEnchantListView view)
    {
        view.Show(model);
        return Task.CompletedTask;
    }
}
