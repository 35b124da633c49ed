namespace VEM.ContentBuilding.Items;

/// <summary>Makes the signs of skills, battle effects, enchantments and battlefield effects.</summary>
public sealed class SignKit : IContentKit
{
    const float PixelsPerUnit = 2;
    const int TileSide = 48;
    const int SkillSide = 80;
    const int ModeChangeIcon = 717;

    public IEnumerable<ContentPiece> Pieces(string contentFolder)
    {
        SignTable table = Tables.Read<SignTable>(contentFolder, "Signs");
        return
        [
            .. Effects(table),
            .. Skills(table),
            Skill(ModeChangeIcon, table.ModeChange, SignKind.Special),
            .. Awakenings(table),
            .. Fields(table),
            .. Enchantments(table),
        ];
    }

    static IEnumerable<ContentPiece> Effects(SignTable table)
    {
        foreach (Effect effect in table.Effects)
        {
            foreach (int type in effect.Types)
            {
                yield return Sign(
                    $"Skill/status_{type:0000}",
                    TileSide,
                    pencil => SignPainter.Tile(pencil, effect.Sign, effect.Kind),
                    effect.Sign + effect.Kind
                );
                yield return Piece($"Skill/SkillTitle/skill_ef_{type}", effect.Name + effect.Kind, () =>
                    SignPainter.Title(effect.Name, effect.Kind, PixelsPerUnit)
                );
            }
        }
    }

    /// <summary>Skill icons are numbered from 101 within the first kind, from 201 within the second, and so on.</summary>
    static IEnumerable<ContentPiece> Skills(SignTable table) =>
        from kind in table.Skills
        from sign in kind.Value.Index()
        let number = ((int)kind.Key + 1) * 100 + sign.Index + 1
        select Skill(number, sign.Item, kind.Key);

    static ContentPiece Skill(int number, string sign, SignKind kind) =>
        Sign($"Skill/skill_{number:0000}", SkillSide, pencil => SignPainter.Skill(pencil, sign, kind), sign + kind);

    static IEnumerable<ContentPiece> Awakenings(SignTable table) =>
        table.Awakenings.Select(
            (sign, index) => Sign($"Skill/specific_{index + 1:0000}", SkillSide, pencil => SignPainter.Awakening(pencil, sign), sign)
        );

    /// <summary>Effects on a whole battlefield. Those below 1000 are harmful, the others are helpful.</summary>
    static IEnumerable<ContentPiece> Fields(SignTable table) =>
        from kind in (SignKind[])[SignKind.Down, SignKind.Up]
        from sign in table.Skills[kind].Index()
        let number = (kind == SignKind.Up ? 1000 : 0) + sign.Index + 1
        select Sign(
            $"Icon/FieldEffect/fieldeffect_icon_{number:0000}",
            TileSide,
            pencil => SignPainter.Field(pencil, sign.Item, kind),
            sign.Item + kind
        );

    static IEnumerable<ContentPiece> Enchantments(SignTable table) =>
        table.Enchantments.Select(power =>
            Sign(
                $"Icon/Enchant/enchantment_{power.Key:0000}",
                TileSide,
                pencil => SignPainter.Enchantment(pencil, power.Value),
                power.Value
            )
        );

    static ContentPiece Sign(string name, int side, Action<Pencil> paint, string recipe) => Piece(name, recipe, () =>
        {
            int pixels = (int)(side * PixelsPerUnit);
            using SKSurface surface = SKSurface.Create(new SKImageInfo(pixels, pixels));
            surface.Canvas.Scale(pixels / Pencil.Sheet);
            paint(new Pencil(surface.Canvas));
            return surface.Snapshot();
        });

    static ContentPiece Piece(string name, string recipe, Func<SKImage> draw) =>
        new($"{Tables.Bundles}/Sprites/{name}.png", $"{Tables.Code} {recipe}", () =>
        {
            using SKImage image = draw();
            return image.Png();
        }) { PixelsPerUnit = PixelsPerUnit };
}
