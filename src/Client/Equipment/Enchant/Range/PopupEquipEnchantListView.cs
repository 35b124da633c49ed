/*
 * Fills the range list and shows one of two notes, chosen by whether the slot is normal. The
 * window is fitted only after the list has its items.
 */
namespace VEM.Equipment;

public sealed class PopupEquipEnchantListView : PopupViewBase
{
    [FromTemplate]
    ListView listView = null!;

    [FromTemplate]
    SceneObject attentionRoot = null!;

    /// <summary>Explains the marks that only rare effects have.</summary>
    [FromTemplate]
    SceneObject legendRoot = null!;

    public void Show(PopupEquipEnchantListModel model)
    {
        attentionRoot.SetActive(model.IsNormalEnchant);
        legendRoot.SetActive(!model.IsNormalEnchant);
        listView.Initialize(model.EnchantListModel);
        FitWindow(listView);
    }
}
