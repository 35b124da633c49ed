namespace VEM.ContentBuilding.SmallFigures;

/// <summary>A small figure in the making: its recipe, its colours and its drawn parts.</summary>
/// <remarks>
/// It stands 200 units high, of which the head takes 90. Every part is drawn around the joint of its bone: x to the viewer's right, y down.
/// </remarks>
sealed class Doll(CharacterRecipe who)
{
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
            _ => 1,
        };

    public Frame Frame { get; } = new();
    public List<DollPart> Parts { get; } = [];

    /// <param name="slot">One of <see cref="Slots"/>.</param>
    /// <param name="flow">How the picture bends when it hangs on more than one bone.</param>
    /// <param name="name">What the slot calls the picture, when it has several to choose from.</param>
    /// <param name="hidden">Seen only when an animation shows it.</param>
    public void Draw(string slot, string bone, Action<Sheet> draw, Flow? flow = null, string? name = null, bool hidden = false)
    {
        using var recorder = new SKPictureRecorder();
        var sheet = new Sheet(recorder.BeginRecording(new SKRect(-400, -400, 400, 400)));
        draw(sheet);
        SKPicture picture = recorder.EndRecording();
        if (!sheet.Area.IsEmpty)
            Parts.Add(new DollPart(slot, name ?? slot, bone, picture, sheet.Area, flow, hidden));
    }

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

/// <param name="Area">What the picture covers, in the coordinates of its bone, y down.</param>
sealed record DollPart(string Slot, string Name, string Bone, SKPicture Picture, SKRect Area, Flow? Flow, bool Hidden)
{
    public string Region => Name == Slot ? Slot : $"{Slot}_{Name}";
}
