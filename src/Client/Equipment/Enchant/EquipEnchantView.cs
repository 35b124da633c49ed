/*
 * Shows the normal slots in a column and the rare one apart, and passes on the two buttons'
 * clicks.
 */
namespace VEM.Equipment;

[FromTemplate]
public sealed class EquipEnchantView : Component
{
    List<EquipEnchantElementView> enchantElementViews = [];
    EquipEnchantElementView overEnchantElementView = null!;
    ButtonWrapper enchantButton = null!;
    ButtonWrapper overEnchantButton = null!;

    public Observable<Unit> OnClickEnchant => enchantButton.OnClick;
    public Observable<Unit> OnClickOverEnchant => overEnchantButton.OnClick;

    public void Show(EquipEnchantDataModel data)
    {
        EquipEnchantFrameSkillPairModel[] normal = EnchantTarget.All.Among(data.Frames);
        // Rows without a slot get null and hide themselves: with two normal slots, a third row
        // disappears.
        foreach (var (index, row) in enchantElementViews.Index())
            row.Show(normal.ElementAtOrDefault(index));
        overEnchantElementView.Show(EnchantTarget.Rare.Among(data.Frames).FirstOrDefault());
        // A closed rare slot only greys the button here; EquipEnchantPart decides what a click
        // does.
        overEnchantButton.SetGrayOut(!data.IsRareOpen);
    }
}
