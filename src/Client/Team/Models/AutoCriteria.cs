namespace VEM.Team;

/// <summary>The conditions of an automatic formation. An empty list allows every kind.</summary>
/// <param name="PrefersBonus">Whether characters with an event's bonus come first.</param>
public sealed record AutoCriteria(int[] Attributes, int[] Camps, int[] AttackTypes, int[] Affiliations, bool PrefersBonus);
