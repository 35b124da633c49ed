namespace VEM.Equipment;

/// <summary>
/// Which enchantments of a piece of equipment are replaced by random ones: all normal ones, a single normal one, or the rare one.
/// </summary>
/// <param name="SelectIndex">The index of the single enchantment among the normal ones; null for all of them, or for the rare one.</param>
/// <param name="IsValueOnly">Whether only the values change, and the effects stay.</param>
public sealed record EnchantTarget(bool IsRare, int? SelectIndex = null, bool IsValueOnly = false)
{
    public static readonly EnchantTarget All = new(IsRare: false);
    public static readonly EnchantTarget Rare = new(IsRare: true);

    public bool IsOneFrame => IsRare || SelectIndex is not null;

    /// <summary>The <c>cost_type</c> with which the server marks the price for this target.</summary>
    public int CostKey =>
        (int)(
            (IsOneFrame, IsValueOnly) switch
            {
                (false, false) => EnchantPrice.NormalFrames,
                (false, true) => EnchantPrice.NormalFramesValues,
                (true, false) => EnchantPrice.OneFrame,
                (true, true) => EnchantPrice.OneFrameValue,
            }
        );

    public bool Covers(int row) => SelectIndex is null || SelectIndex == row;

    /// <summary>Returns the rare enchantment slot if the target is rare, and otherwise all normal slots.</summary>
    public EquipEnchantFrameSkillPairModel[] Among(IEnumerable<EquipEnchantFrameSkillPairModel> frames) =>
        [.. frames.Where(pair => pair.FrameModel.IsRare == IsRare)];

    public int[] FrameNumbers(IEnumerable<EquipEnchantFrameSkillPairModel> frames) =>
        [.. Among(frames).Where((_, row) => Covers(row)).Select(pair => pair.FrameModel.FrameNo)];

    /// <summary>
    /// Returns the target of an earlier draw of enchantments. The server doesn't send it, so it is derived from the enchantments that have
    /// changed.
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
