namespace VEM.Rules.Battle;

/// <summary>What happens when an awakening ends.</summary>
public enum ResumeType
{
    Refill = 0,
    Destruction = 1,
    DestructionCount = 2,
    ExecuteExSkill = 3,
}
