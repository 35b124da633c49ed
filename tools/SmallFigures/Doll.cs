namespace VEM.ContentBuilding.SmallFigures;

/// <summary>A small figure in the making: its recipe, its colours and its drawn parts.</summary>
/// <remarks>
/// It stands 200 units high, of which the head takes 90. Every part is drawn around the joint of its bone: x to the viewer's right, y down.
/// </remarks>
sealed class Doll(CharacterRecipe who)
{
    /// <summary>Fine enough for an arm to bend smoothly.</summary>
    static readonly SKSize cell = new(12, 8);

    readonly Figure drawn = new();

    public CharacterRecipe Who => who;
    public DressRecipe Dress => who.Dress;

    public Tone Skin { get; } = Tone.Skin(who.Skin);
    public Tone Hair { get; } = Tone.Hair(who.Hair.Color);
    public SKColor Tips { get; } = SKColor.Parse(who.Hair.Tips);
    public Tone Main { get; } = Tone.Cloth(who.Dress.Main);
    public Tone Second { get; } = Tone.Cloth(who.Dress.Second);
    public Tone Accent { get; } = Tone.Cloth(who.Dress.Accent);
    public Tone Metal { get; } = Tone.Metal(who.Dress.Metal);
    public Tone Gem { get; } = Tone.Metal(who.Dress.Gem);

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
    /// <param name="bend">How the picture bends when it hangs on more than one bone.</param>
    /// <param name="name">What the slot calls the picture, when it has several to choose from; the first one shows.</param>
    /// <param name="hidden">Seen only when an animation shows it.</param>
    public void Draw(string slot, string bone, Action<Sheet> draw, Bend? bend = null, string? name = null, bool hidden = false)
    {
        if (!Slots.All.Contains(slot))
            throw new InvalidDataException($"There is no slot '{slot}'.");
        var place = new Place(slot, bone)
        {
            Variant = name,
            IsUsual = true,
            Hidden = hidden,
            Bending = bend is null ? null : new Bending(cell, at => bend.Pulls(Frame, Flipped(at))),
        };
        drawn.Draw(place, Flipped(Frame.Place(bone)), draw);
    }

    /// <summary>Gives the drawn parts their bones and their order. The whole figure takes its size from its first bone.</summary>
    public Figure ToFigure()
    {
        var whole = new Figure { Lit = false };
        whole.Bones.AddRange(
            Frame.Joints.Select(joint => new FigureBone(
                joint.Name,
                joint.Parent,
                Flipped(Frame.Place(joint.Name)),
                Scale: joint.Parent is null ? Size : null
            ))
        );
        whole.Parts.AddRange(Slots.All.SelectMany(slot => drawn.Parts.Where(part => part.Slot == slot)));
        return whole;
    }

    /// <summary>The frame has y up, the drawing y down.</summary>
    static SKPoint Flipped(SKPoint point) => new(point.X, -point.Y);

    /// <summary>Tells that the recipe uses a word which has no small drawing yet, so that a plain one stands in for it.</summary>
    public void Lacks(string part, string word) =>
        Console.Error.WriteLine($"{who.Id} {who.Romaji}: there is no small {part} '{word}', a plain one stands in for it.");

    /// <summary>The character's own sign, in metal.</summary>
    public void Sign(Sheet sheet, float x, float y, float size)
    {
        using SKPath sign = Ornaments.Sign(sheet.Placed(x, y, size, size), Dress.Motif);
        sheet.Piece(sign, Metal, 1, 0);
    }

    public void Jewel(Sheet sheet, float x, float y, float radius) => Ornaments.Gem(sheet.Placed(x, y), Gem, radius);
}
