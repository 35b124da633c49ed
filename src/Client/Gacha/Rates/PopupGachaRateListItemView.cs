/*
 * Draws a row of the rate list, which is either the heading of a rarity or a group of its
 * characters. An empty Units array marks a heading, for which Draw also hides the character cells.
 */
namespace VEM.Gacha;

/// <param name="units">The characters of the row; empty for the heading of a rarity.</param>
public sealed class PopupGachaSubRateListItemModel(int rarity, GachaRateUnitList[] units) : PlainListItemModel(0)
{
    public int Rarity => rarity;
    public GachaRateUnitList[] Units => units;
}

[FromTemplate]
public sealed class PopupGachaRateListItemView : ListItemViewBase<PopupGachaSubRateListItemModel>
{
    SceneObject heading = null!;
    RarityView rareIcons = null!;
    PopupGachaRateCharaView[] contents = [];

    protected override void Draw(PopupGachaSubRateListItemModel row)
    {
        heading.SetActive(row.Units.Length == 0);
        rareIcons.UpdateRarity(row.Rarity, row.Rarity, isForceActive: false);
        // A row with 2 units fills cells 0 and 1; any later cell gets null and hides itself.
        foreach (var (i, cell) in contents.Index())
            cell.Show(row.Units.ElementAtOrDefault(i));
    }
}
