namespace VEM.ContentBuilding.Portraits;

/// <summary>Draws the hair in front of and beside the face, and calls <see cref="BackHair"/> for the rest.</summary>
static class HairArtist
{
    const string Cap = "0,-4 40,4 75,28 97,64 105,108 101,152! 90,112 62,72 0,46";
    const string CapEdge = "-101,152 -105,108 -97,64 -75,28 -40,4 0,-4 40,4 75,28 97,64 105,108 101,152";

    public static void Draw(Draft d)
    {
        BackHair.Draw(d);
        Sides(d, -1);
        Sides(d, 1);
        d.OnHead(new("hair_front", "fringe"), s => Fringe(s, d));
        if (d.Who.Hair.Extras.Contains("star_pins"))
            d.Figure.Draw(new("hat", "head", "star_pins"), s => Headwear.StarPins(s, d));
        if (d.Who.Hair.Extras.Contains("ahoge"))
            d.Figure.Draw(new("hair_front", "head", "ahoge"), s => Ahoge(s, d));
    }

    /// <summary>The single lock that always stands up.</summary>
    static void Ahoge(Sheet s, Draft d) => HairBrush.Tail(d.Who.Hair, -60, 160).Lock(s, "2,6 6,-30 34,-52 62,-34", 8, 0.5f, 0.4f);

    static void Sides(Draft d, int side)
    {
        Strand[] locks = SideHair.Of(d.Who.Hair.Sides);
        string name = side < 0 ? "side_r" : "side_l";
        float end = Curve.Read(locks[0].Line)[^1].At.Y;
        HairBrush hair = HairBrush.Tail(d.Who.Hair, 0, MathF.Max(end, 270));
        d.Hanging(name, Curve.OnSide($"92,170 95,{170 + (end - 170) * 0.5f} 97,{end}", side));
        d.Figure.Draw(new("hair_sides", "head", name) { Flows = [name] }, s =>
        {
            foreach (Strand l in locks)
                hair.Lock(s, Curve.OnSide(l.Line, side), l.Width, l.Root, l.Belly, l.Tip, l.Shade * side);
        });
    }

    /// <summary>Draws the fringe and returns the shapes of its locks, for their shadow on the face.</summary>
    public static List<SKPath> Fringe(Sheet s, Draft d)
    {
        using SKPath cap = s.Mirrored(Cap);
        s.Fill(cap, d.Hair.Colour());
        // If loose hair is visible behind it, the edge of the skull is drawn as a fold, not as an outline.
        bool loose = d.Who.Hair.Back is "short_wild" or "short_spiky" or "fluffy_bob" or "wolf_cut";
        s.Stroke(CapEdge, loose ? d.Hair.Tone.Deep.Alpha(0.6f) : d.Hair.Tone.Line, loose ? 1.6f : 2.6f, 0.4f, 0.4f);
        var shapes = new List<SKPath>();
        foreach (Strand l in Fringes.Of(d.Who.Hair.Front))
            shapes.Add(d.Hair.Lock(s, l.Line, l.Width, l.Root, l.Belly, l.Tip, l.Shade));
        return shapes;
    }
}
