namespace VEM.Equipment;

/// <summary>What a draw changes: the normal frames, one of them, or the rare one.</summary>
/// <param name="SelectIndex">The index of a single frame among the normal ones; null for all that are shown.</param>
/// <param name="IsValueOnly">Whether only the values change, and the effects stay.</param>
public sealed record EnchantTarget(bool IsRare, int? SelectIndex = null, bool IsValueOnly = false)
{
    public static readonly EnchantTarget All = new(IsRare: false);
    public static readonly EnchantTarget Rare = new(IsRare: true);

    public bool IsOneFrame => IsRare || SelectIndex is not null;

    /// <summary>The server's <c>cost_type</c> for such a draw.</summary>
    public int CostKey => (IsOneFrame ? 3 : 1) + (IsValueOnly ? 1 : 0);

    public bool Covers(int row) => SelectIndex is null || SelectIndex == row;

    /// <summary>Returns the frames of the same kind: either the normal ones, or the rare one.</summary>
    public EquipEnchantFrameSkillPairModel[] Among(IEnumerable<EquipEnchantFrameSkillPairModel> frames) =>
        [.. frames.Where(pair => pair.FrameModel.IsRare == IsRare)];

    public int[] FrameNumbers(IEnumerable<EquipEnchantFrameSkillPairModel> frames) =>
        [.. Among(frames).Where((_, row) => Covers(row)).Select(pair => pair.FrameModel.FrameNo)];

    /// <summary>
    /// Returns what a waiting draw was for. The server doesn't send this, so it is derived from what the draw has changed.
    /// </summary>
    public static EnchantTarget Guess(EquipEnchantFrameSkillPairModel[] before, EquipEnchantFrameSkillPairModel[] after)
    {
        int[] changed =
        [
            .. Values(before).Zip(Values(after)).Index().Where(row => row.Item.First != row.Item.Second).Select(row => row.Index),
        ];
        return new(IsRare: changed.Length == 0, SelectIndex: changed is [var only] ? only : null);

        static IEnumerable<(int Id, float Value)> Values(EquipEnchantFrameSkillPairModel[] frames) =>
            All.Among(frames).Select(pair => (pair.FrameModel.EnchantSkillModel.SkillId, pair.FrameModel.EnchantSkillModel.EffectValue));
    }
}
