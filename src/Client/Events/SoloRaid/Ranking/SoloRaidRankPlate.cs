namespace VEM.Events;

/// <summary>The background of a row with a rank. The first three ranks have a coloured edge.</summary>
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
