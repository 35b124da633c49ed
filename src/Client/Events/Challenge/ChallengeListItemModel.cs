namespace VEM.Events;

/// <summary>
/// The row of a damage challenge, which is a stage that rewards the damage dealt to the boss. All such rows of an event share their
/// pictures.
/// </summary>
public sealed class ChallengeListItemModel(int position, int eventId, EnchantQuestHpStepData[] steps) : PlainListItemModel(position)
{
    const string Pictures = "Assets/AssetBundles/Sprites/EventQuest/";

    /// <summary>The number of easier stages. They are below this one in the list.</summary>
    public required int Class { get; init; }
    public required int StageId { get; init; }
    public required string StageName { get; init; }

    /// <summary>The time limit, in units of the battle's timeline.</summary>
    public required int LimitCt { get; init; }
    public required long TotalDamage { get; init; }
    public required bool IsUnLock { get; init; }
    public required string UnlockCondition { get; init; }
    public required int CostStamina { get; init; }
    public DamageSteps Steps { get; } = DamageSteps.ByReach(steps);

    public string PanelBasePath => $"{Pictures}PanelBG/stage_challenge_base_{eventId}.png";
    public string BackgroundPath => $"{Pictures}PanelBG/stage_challenge_bg_{eventId}.png";
    public string BossPath => $"{Pictures}CampBoss/stage_challenge_boss_{eventId}.png";
}
