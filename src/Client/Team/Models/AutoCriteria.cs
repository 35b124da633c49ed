namespace VEM.Team;

/// <summary>Whom an automatic formation prefers; an empty list admits every kind.</summary>
/// <param name="PrefersBonus">Those first who bring a bonus in the event.</param>
public sealed record AutoCriteria(int[] Attributes, int[] Camps, int[] AttackTypes, int[] Affiliations, bool PrefersBonus);
