namespace VEM.Character;

/// <summary>A level and its experience.</summary>
/// <param name="CurrentExp">The experience that was gained within this level, out of <paramref name="MaxExp"/>.</param>
public sealed record GrowthModel(int Lv = 0, int MaxLv = 0, int TotalExp = 0, int CurrentExp = 0, int MaxExp = 0);
