using VEM.Network.Domain;

namespace VEM.Server;

/// <summary>The possible enchants for each frame of an awakened piece, and the draw.</summary>
static class EnchantLottery
{
    public const int RareFrame = 4;

    /// <summary>Percentages have one decimal place. Other values are whole, as a battle doesn't count their fractions.</summary>
    static float StepsOf(EnchantKind kind) => kind.Unit.Length > 0 ? 10 : 1;

    public static IEnumerable<int> Frames => Enumerable.Range(1, RareFrame);

    static IEnumerable<EnchantKind> Pool(int frame) =>
        EnchantTable.All.Where(kind => kind.IsRare == (frame == RareFrame)).OrderBy(kind => kind.Id);

    static bool Suits(this EnchantKind kind, Equipment piece) => kind.Role is null || kind.Role == CharacterTable.Find(piece.Owner)?.Role;

    public static Enchant DrawEnchant(this Chance chance, Equipment piece, int frame) =>
        chance.DrawValue(chance.Pick([.. Pool(frame).Where(kind => kind.Suits(piece))]));

    public static Enchant DrawValue(this Chance chance, EnchantKind kind)
    {
        float steps = StepsOf(kind);
        return new(kind.Id, chance.Between((int)MathF.Round(kind.Least * steps), (int)MathF.Round(kind.Most * steps)) / steps);
    }

    /// <summary>The enchants for each frame. Those that can't be drawn for this piece are greyed out.</summary>
    public static EnchantFrameSkillEffectEntity[] Candidates(this Equipment piece) =>
        [
            .. Frames.Select(frame => new EnchantFrameSkillEffectEntity
            {
                frame_no = frame,
                skill_enchant_list = [.. Pool(frame).Select(kind => kind.AsRange(isGray: !kind.Suits(piece)))],
            }),
        ];
}
