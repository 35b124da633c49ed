namespace VEM.Quest;

/// <summary>What the sortie screen shows of a floor with ranks.</summary>
[FromTemplate]
public sealed class TowerSortiePanel : Component
{
    FieldEffectIconView[] fieldEffectIcons = [];

    [FromTemplate]
    public TeamTopNormalFinisScoreView Score { get; private set; } = null!;

    /// <returns>Whether the floor has field effects.</returns>
    public bool UpdateView(FinisQuestStageListEntity floor)
    {
        Score.UpdateScore(floor);
        return fieldEffectIcons.ShowEffects(floor);
    }
}
