namespace VEM.Rules.Battle;

/// <summary>The four tutorial battles: a demo that plays by itself, and three with lessons.</summary>
public enum TutorialBattle
{
    DemoBattle,
    FirstBattle,
    SecondBattle,
    ThirdBattle,
}
