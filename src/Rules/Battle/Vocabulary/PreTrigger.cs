namespace VEM.Rules.Battle;

/// <summary>What starts the warning of a weak phase.</summary>
public enum PreTrigger
{
    HP = 1,
    CT = 2,
    EnemyActionCount = 3,
    PlayerActionCount = 4,
}
