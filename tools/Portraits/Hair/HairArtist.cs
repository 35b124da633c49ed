using SkiaSharp;

namespace VEM.ContentBuilding.Portraits;

/// <summary>Draws the hair in front of and beside the face, and asks for what hangs behind.</summary>
static class HairArtist
{
    const string Cap = "0,-4 38,1 73,24 95,64 103,112 100,152! 90,120 60,84 0,70";
    const string CapEdge = "-100,152 -103,112 -95,64 -73,24 -38,1 0,-4 38,1 73,24 95,64 103,112 100,152";

    public static void Draw(Draft d)
    {
        BackHair.Draw(d);
        d.Figure.Draw("hair_sides", "head", s => Sides(s, d));
        d.OnHead("hair_front", s => Fringe(s, d), bone: "fringe");
        if (d.Who.Hair.Extras.Contains("star_pins")) d.Figure.Draw("hat", "head", s => Headwear.StarPins(s, d), "star_pins");
        if (d.Who.Hair.Extras.Contains("ahoge")) d.Figure.Draw("hair_front", "head", s => d.Hair.Lock(s, "2,4 6,-30 34,-52 62,-34", 8, 0.5f, 0.4f), slot: "ahoge");
    }

    static void Sides(Sheet s, Draft d)
    {
        foreach (int side in (int[])[-1, 1])
        {
            foreach (Strand l in SideHair.Of(d.Who.Hair.Sides))
                d.Hair.Lock(s, BackHair.Mirrored(l.Line, side), l.Width, l.Root, l.Belly, l.Tip, l.Shade * side);
        }
    }

    /// <summary>Draws the fringe and gives the shapes of its locks, which throw a shadow on the face.</summary>
    public static List<SKPath> Fringe(Sheet s, Draft d)
    {
        using SKPath cap = s.Mirrored(Cap);
        s.Fill(cap, d.Hair.Colour());
        s.Stroke(CapEdge, d.Hair.Tone.Line, 2.6f, 0.4f, 0.4f);
        var shapes = new List<SKPath>();
        foreach (Strand l in Fringes.Of(d.Who.Hair.Front)) shapes.Add(d.Hair.Lock(s, l.Line, l.Width, l.Root, l.Belly, l.Tip, l.Shade));
        return shapes;
    }
}
