namespace VEM.Quest;

/// <summary>The sortie screen's panel for a floor with ranks.</summary>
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
