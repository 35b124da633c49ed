namespace VEM.Rules.Battle;

/// <summary>The kinds of fighters.</summary>
public enum NoteUnitType
{
    None = 0,
    Player = 1,
    Boss = 2,
    Enemy = 3,
    BossSp = 4,
}
