namespace VEM.Rules.Battle;

/// <summary>When the warning of a weak phase ends with the SP skill. <see cref="PlayerMove"/> never does.</summary>
public enum ActiveTrigger
{
    CT = 1,
    PlayerMove = 2,
}
