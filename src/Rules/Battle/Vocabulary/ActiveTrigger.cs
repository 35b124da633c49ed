namespace VEM.Rules.Battle;

/// <summary>What ends the warning of a weak phase with the SP skill. <see cref="PlayerMove"/> never does.</summary>
public enum ActiveTrigger
{
    CT = 1,
    PlayerMove = 2,
}
