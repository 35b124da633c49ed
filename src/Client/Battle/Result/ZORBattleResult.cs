namespace VEM.Battle;

/// <summary>
/// Shows the result in the battle scene. Each result creates its own view, so that nothing is left from the previous one.
/// </summary>
public static class ZORBattleResult
{
    public const string TemplatePath = "Assets/Prefabs/Battle/Result/Result.prefab";

    /// <summary>Up to this step of the tutorial, the result of a battle only shows the winners.</summary>
    const int LastPlainStep = 8;

    /// <summary>Plays the right sequence for a battle, until the player leaves it.</summary>
    /// <param name="gone">Is cancelled when the battle scene ends. The result then ends too.</param>
    /// <returns>Whether the player wants to fight again.</returns>
    public static async Task<bool> Play(BattleEnding ending, SceneObject container, CancellationToken gone)
    {
        using IDisposableAsset<Template>? template = await AssetWrapper<Template>.Load(TemplatePath, gone);
        gone.ThrowIfCancellationRequested();
        if (template?.Value?.Instantiate<ResultView>(container) is not { } view)
            return false;
        using ZORBattleResultBase sequence = Choose(ending, view);
        using CancellationTokenRegistration stop = gone.Register(sequence.Dispose);
        try
        {
            return await sequence.Play();
        }
        finally
        {
            view.Object.Destroy();
        }
    }

    static ZORBattleResultBase Choose(BattleEnding ending, ResultView view) =>
        ending.Battle.QuestCategory switch
        {
            _ when ending.IsDamageChallenge => new ZORBattleResultCommon(ending, view),
            QuestCategory.Event
            or QuestCategory.SubdueEvent
            or QuestCategory.StoryEvent
            or QuestCategory.BossRush
            or QuestCategory.ThemeEvent
            or QuestCategory.WorldRaidEvent
            or QuestCategory.SoloRaidEvent
            or QuestCategory.StampedeEvent => new ZORBattleResultEvent(ending, view),
            QuestCategory.Finis or QuestCategory.FinisEvent => new ZORBattleResultFinis(ending, view),
            QuestCategory.Camp => new ZORBattleResultTribeGathering(ending, view),
            _ when ending.Battle.IsStory
                    || ending.Battle.LessonReplay is not null
                    || GameManager.Instance.TutorialManager.GetCurrentProgress() <= LastPlainStep => new ZORBattleResultStory(ending, view),
            _ => new ZORBattleResultCommon(ending, view),
        };
}
