namespace VEM.Events;

/// <summary>The ground of a row with a rank; the first three have a coloured edge.</summary>
[FromTemplate]
public sealed class SoloRaidRankPlate : Component
{
    List<SceneObject> outlines = [];
    SoloRaidEventSpriteRanking spriteRanking = null!;

    public void UpdateView(int rank, string rankText)
    {
        foreach (var (place, outline) in outlines.Index())
            outline.SetActive(rank == place + 1);
        spriteRanking.UpdateRanking(rankText);
    }
}
