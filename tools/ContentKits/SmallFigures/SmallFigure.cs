namespace VEM.ContentBuilding.SmallFigures;

/// <summary>A small figure while it is drawn: its recipe, its colours and its finished parts.</summary>
/// <remarks>
/// It is 200 units tall, and its head 90. Every part is drawn around the joint of its bone: x to the viewer's right, y down.
/// </remarks>
sealed class SmallFigure(CharacterRecipe who)
{
    /// <summary>Small enough that an arm bends smoothly.</summary>
    static readonly SKSize cell = new(12, 8);

    readonly Figure drawn = new() { IsPainted = true };

    public CharacterRecipe Who => who;
    public DressRecipe Dress => who.Dress;

    /// <summary>The same character as her portrait draws her, for what both share.</summary>
    public Draft Portrait { get; } = new(who, Stance.Of(who));

    public Tone Skin { get; } = Dye.Skin(who.Skin);
    public Tone Hair { get; } = Dye.Hair(who.Hair.Color);
    public SKColor Tips { get; } = SKColor.Parse(who.Hair.Tips);
    public Tone Main { get; } = Dye.Cloth(who.Dress.Main);
    public Tone Second { get; } = Dye.Cloth(who.Dress.Second);
    public Tone Accent { get; } = Dye.Cloth(who.Dress.Accent);
    public Tone Metal { get; } = Dye.Metal(who.Dress.Metal);
    public Tone Gem { get; } = Dye.Metal(who.Dress.Gem);

    /// <summary>The children are a little smaller than the others, and the men taller.</summary>
    public float Size { get; } =
        who.Build switch
        {
            "petite" => 0.94f,
            "tall_girl" => 1.03f,
            "boy" => 1.02f,
            "man" => 1.08f,
            "lad" => 0.95f,
            "giant" => 1.2f,
            _ => 1,
        };

    public Frame Frame { get; } = new();

    /// <param name="slot">One of <see cref="Slots"/>.</param>
    /// <param name="bend">How the picture bends if several bones move it.</param>
    /// <param name="name">The name of the picture if the slot has several. The first one is shown by default.</param>
    /// <param name="hidden">Whether it is hidden until an animation shows it.</param>
    public void Draw(string slot, string bone, Action<Sheet> draw, Bend? bend = null, string? name = null, bool hidden = false)
    {
        if (!Slots.All.Contains(slot))
            throw new InvalidDataException($"There is no slot '{slot}'.");
        var place = new Place(slot, bone)
        {
            Variant = name,
            IsDefault = true,
            Hidden = hidden,
            Bending = bend is null ? null : new Bending(cell, at => bend.Weights(Frame, Flipped(at))),
        };
        drawn.Draw(place, Flipped(Frame.Place(bone)), draw);
    }

    /// <summary>Attaches the drawn parts to their bones and puts them in order. The first bone scales the whole figure.</summary>
    public Figure ToFigure()
    {
        var whole = new Figure();
        whole.Bones.AddRange(
            Frame.Joints.Select(joint => new FigureBone(
                joint.Name,
                joint.Parent,
                Flipped(Frame.Place(joint.Name)),
                Scale: joint.Parent is null ? Size : null
            ))
        );
        whole.Parts.AddRange(Slots.All.SelectMany(slot => drawn.Parts.Where(part => part.Slot == slot)));
        Lighting.Apply(whole, SurfaceOf, 0.3f);
        return whole;
    }

    /// <summary>Returns the surface of a part; null if it gets no light.</summary>
    static Surface? SurfaceOf(FigurePart part) =>
        part.Slot switch
        {
            "shadow" or "eyes" or "mouth" or "flash" or "weapon" => null,
            "arm_l" or "arm_r" => Surface.Other with { Swings = true },
            "face" => Surface.Skin,
            _ => Surface.Other,
        };

    /// <summary>The bones' y axis points up, the drawing's points down.</summary>
    static SKPoint Flipped(SKPoint point) => new(point.X, -point.Y);

    /// <summary>Warns that there is no small drawing yet for a word of the recipe. A plain one is used instead.</summary>
    public void WarnMissing(string part, string word) =>
        Console.Error.WriteLine($"{who.Id} {who.Romaji}: there is no small {part} '{word}', a plain one stands in for it.");

    /// <summary>The character's own sign, in metal.</summary>
    public void Sign(Sheet sheet, float x, float y, float size)
    {
        using SKPath sign = Ornaments.Sign(sheet.Placed(x, y, size, size), Dress.Motif);
        sheet.Piece(sign, Metal, 1, 0);
    }

    public void Jewel(Sheet sheet, float x, float y, float radius) => Ornaments.Gem(sheet.Placed(x, y), Gem, radius);
}
