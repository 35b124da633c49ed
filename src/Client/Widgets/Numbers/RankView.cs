/*
 * Writes a rank into a label as a plain number, without checking its range.
 */
namespace VEM.Widgets;

[FromTemplate]
public class RankView : Component
{
    VEMTextLabel rank = null!;

    public void UpdateRank(int value) => rank.SetText($"{value}");
}
