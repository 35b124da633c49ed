namespace VEM.Widgets;

/// <summary>The player's rank.</summary>
[FromTemplate]
public class RankView : Component
{
    VEMTextLabel rank = null!;

    public void UpdateRank(int value) => rank.SetText($"{value}");
}
