namespace VEM.ContentBuilding.Portraits;

/// <summary>Large emblems of a trade, which stand behind characters in their second form.</summary>
static class Regalia
{
    /// <summary>A compass rose with long rays to the four cardinal points.</summary>
    public static void CompassRose(Draft d) => Behind(d, "compass_rose", s =>
        {
            Sheet at = s.Placed(0, 170, 1.14f, 1.14f);
            at.Glow(0, 0, 250, 250, d.Metal.Light.Alpha(0.35f));
            Ring(at, d.Metal, 198, 180);
            Ring(at, d.Second, 166, 156);
            for (int mark = 0; mark < 32; mark++)
                at.Placed(0, 0, 1, 1, mark * 11.25f).Part("-2,-180! 2,-180! 2,-170! -2,-170!", d.Metal, 1, 0);
            foreach ((int turn, float length, float width) in ((int, float, float)[])[(45, 190, 28), (0, 268, 38)])
                for (int ray = 0; ray < 4; ray++)
                {
                    Sheet wind = at.Placed(0, 0, 1, 1, turn + ray * 90);
                    wind.Part($"0,-{length}! {width},-{width}! 0,0! -{width},-{width}!", d.Metal, 2.4f, 0);
                    wind.Part($"0,-{length}! {width},-{width}! 0,0!", turn == 0 ? d.Accent : d.Second, 1.8f, 0);
                }
        });

    /// <summary>Three rings around a centre, with a planet on each.</summary>
    public static void Armillary(Draft d) => Behind(d, "armillary", s =>
        {
            Sheet at = s.Placed(0, 250);
            at.Glow(0, 0, 270, 250, d.Gem.Light.Alpha(0.4f));
            foreach ((float turn, float radius, float world) in ((float, float, float)[])[(-52, 285, 200), (52, 285, -165), (0, 250, 176)])
            {
                Sheet orbit = at.Placed(0, 0, 1, 1, turn).Placed(0, 0, 1, 0.44f);
                Ring(orbit, d.Metal, radius, radius - 16);
                (float across, float down) = (MathF.Cos(world * MathF.PI / 180) * radius, MathF.Sin(world * MathF.PI / 180) * radius);
                Ornaments.Jewel(at.Placed(0, 0, 1, 1, turn).Placed(across, down * 0.44f), d, 22);
            }
        });

    /// <summary>A backpack that unfolds into a shop, with a roof over the shopkeeper.</summary>
    public static void Stall(Draft d) => Behind(d, "stall", s =>
        {
            Tone wood = Materials.PaleWood;
            s.Both(half => half.Part("194,-30! 208,-30! 208,470! 194,470!", wood, 2.2f, 4));
            s.Part("-200,286! 200,286! 200,470! -200,470!", wood, 2.4f, 8);
            foreach (float y in (float[])[300, 384])
            foreach (float x in (float[])[-188, -92, 96, 0])
            {
                s.Part($"{x},{y}! {x + 88},{y}! {x + 88},{y + 72}! {x},{y + 72}!", Dye.Cloth("#c98f5e"), 2, 5);
                Ornaments.Button(s.Placed(x + 44, y + 36), d.Metal, 7);
            }
            s.Part("-218,466! 218,466! 218,488! -218,488!", d.Second, 2.3f, 5);
            foreach ((float x, string sign, Tone tone) in ((float, string, Tone)[])[(-158, "drop", d.Gem), (162, "star", d.Metal)])
            {
                s.Stroke($"{x},0 {x},46", wood.Line, 3, 0.9f, 0.9f);
                using SKPath ware = Ornaments.Sign(s.Placed(x, 72, 2.3f, 2.3f), sign);
                s.Piece(ware, tone, 2.2f, 5);
            }
            const int Stripes = 9;
            for (int stripe = 0; stripe < Stripes; stripe++)
            {
                float from = (stripe - Stripes / 2f) / Stripes,
                    to = from + 1f / Stripes;
                s.Part(
                    $"{from * 390},-92! {to * 390},-92! {to * 510},0! {(from + to) * 255},26 {from * 510},0!",
                    stripe % 2 == 0 ? d.Second : d.Main,
                    2.3f,
                    6
                );
            }
            s.Band("-196,-92 196,-92", d.Metal, 11, 2);
        });

    static void Behind(Draft d, string name, Action<Sheet> draw) => d.Figure.Draw(new("wings", "chest", name), draw, d.Stance.Behind);

    static void Ring(Sheet s, Tone tone, float outer, float inner)
    {
        using SKPath rim = s.Oval(0, 0, outer, outer),
            hole = s.Oval(0, 0, inner, inner);
        using SKPath? ring = rim.Op(hole, SKPathOp.Difference);
        if (ring is not null)
            s.Piece(ring, tone, 2.2f, 3);
    }
}
