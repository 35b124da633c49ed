namespace VEM.Quest;

public sealed class PopupEnemyDetailModel(QuestStageEnemyEntity enemy) : ReadingPopupModel
{
    public EnemyDataModel EnemyData { get; } = new(enemy);

    /// <summary>Its figures mean nothing where only the damage counts: resistances alone are shown.</summary>
    public bool IsDamageChallenge { get; init; }

    /// <summary>Whether its special skills are listed too, if it has any.</summary>
    public bool WithSpSkills { get; init; }
}
