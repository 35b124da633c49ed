namespace VEM.ContentBuilding.Portraits;

/// <summary>A figure while it is drawn: the recipe, its colours, and the sheets for its parts.</summary>
sealed class Draft
{
    public Draft(CharacterRecipe who, Stance stance)
    {
        Who = who;
        Stance = stance;
        Skin = Dye.Skin(who.Skin);
        Hair = HairBrush.Front(who.Hair);
        Head = HeadShape.Of(who);
        Top = Tops.Of(who.Dress.Top);
        Skirt = Skirts.Of(who.Dress.Skirt);
        Collar = Collars.Of(who.Dress.Collar);
        Main = Dye.Cloth(who.Dress.Main) with { Sheen = Top.Sheen };
        Second = Dye.Cloth(who.Dress.Second);
        Accent = Dye.Cloth(who.Dress.Accent);
        Metal = Dye.Metal(who.Dress.Metal);
        Gem = Dye.Metal(who.Dress.Gem);
    }

    public CharacterRecipe Who { get; }
    public DressRecipe Dress => Who.Dress;
    public Top Top { get; }
    public Skirt Skirt { get; }
    public Collar Collar { get; }
    public bool HasAnimalEars => Accessories.HaveEars(Who);
    public Stance Stance { get; }
    public Figure Figure { get; } = new() { IsPainted = true, Draped = ["cape_back", "top", "skirt", "collar", "mantle"] };
    public HeadShape Head { get; }
    public Tone Skin { get; }
    public HairBrush Hair { get; }

    /// <summary>The outline of the hair over the forehead, on the finished figure.</summary>
    public SKPath Fringe => field ??= Solid.JoinOwned([.. HairArtist.Outlines(this)]);

    public Tone Main { get; }
    public Tone Second { get; }
    public Tone Accent { get; }
    public Tone Metal { get; }
    public Tone Gem { get; }

    /// <summary>Draws something that is worn on the body, in the mannequin's coordinates.</summary>
    public void OnBody(Place place, Action<Sheet> draw) => Figure.Draw(place, draw, Stance.Body);

    /// <summary>Draws cloth that hangs free from the body, in the mannequin's coordinates.</summary>
    public void Hung(Place place, Action<Sheet> draw) => Figure.Draw(place, draw, Stance.Hanging);

    /// <summary>Draws loose hair, on the finished figure.</summary>
    public void Blown(Place place, Action<Sheet> draw) => Figure.Draw(place, draw, Stance.Blown);

    /// <summary>Draws hair, or something that lies on it, on the front of the head, in the mannequin's coordinates.</summary>
    public void OnHead(Place place, Action<Sheet> draw) => Figure.Draw(place, draw, Stance.Head);

    /// <summary>Draws a feature of the face, or something that lies on it, in the mannequin's coordinates.</summary>
    public void OnFace(Place place, Action<Sheet> draw) => Figure.Draw(place, draw, Stance.Face);

    /// <summary>Adds a chain of bones whose joints are given on the finished figure.</summary>
    public void Flow(string name, string parent, string joints) => Figure.AddFlow(name, parent, [.. Curve.Read(joints).Select(k => k.At)]);

    /// <summary>Adds a chain of bones for something that hangs from the head. It still hangs straight down when the head leans.</summary>
    public void Hanging(string name, string joints) =>
        Figure.AddFlow(name, "head", [.. Curve.Read(joints).Select(k => k.At)], -0.85f * Stance.HeadTilt);

    /// <summary>Adds a chain of bones whose joints are given on the mannequin.</summary>
    public void BodyFlow(string name, string joints, string parent = "hips") =>
        Figure.AddFlow(name, parent, [.. Curve.Read(joints).Select(k => Stance.Body(k.At))]);
}
