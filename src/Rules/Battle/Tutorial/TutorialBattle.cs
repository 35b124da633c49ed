namespace VEM.Rules.Battle;

/// <summary>The four battles of the first hour: one that plays itself, and three that teach.</summary>
public enum TutorialBattle
{
    DemoBattle,
    FirstBattle,
    SecondBattle,
    ThirdBattle,
}
