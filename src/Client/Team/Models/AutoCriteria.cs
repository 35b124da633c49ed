namespace VEM.Team;

/// <summary>The groups of conditions that an automatic formation can offer.</summary>
public enum TeamAutoButtonType
{
    Attribute = 0,
    Union = 1,
    Attack = 2,
    Affiliate = 3,
    Effect = 4,
    MaxPower = 5,
}

/// <summary>Whom an automatic formation prefers; an empty list admits every kind.</summary>
/// <param name="PrefersBonus">Those first who bring a bonus in the event.</param>
public sealed record AutoCriteria(int[] Attributes, int[] Camps, int[] AttackTypes, int[] Affiliations, bool PrefersBonus);
