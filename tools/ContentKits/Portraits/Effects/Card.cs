namespace VEM.ContentBuilding.Portraits;

/// <summary>The decorated plate behind a character, centred on the root.</summary>
static class Card
{
    const float Width = 300,
        Height = 440;

    public static SkeletonSource Draw(CharacterRecipe who)
    {
        AttributeColors colors = AttributeColors.Of(who.Attribute);
        Tone gold = Dye.Metal("#e8b54c");
        var figure = new Figure { Bottom = 4000 };
        figure.Bone("root", null, default);
        figure.Bone("emblem", "root", new SKPoint(0, -60));
        figure.Draw(new("plate", "root"), s => Plate(s, colors));
        figure.Draw(new("emblem", "emblem"), s => Emblem(s.Placed(0, -60), who, colors));
        figure.Draw(new("frame", "root"), s => Frame(s, colors, gold));
        figure.Draw(new("shine", "root") { Blend = "screen", Soft = true }, s => Shine(s));
        const float Turn = 12;
        return new SkeletonSource(
            figure,
            new()
            {
                ["wait"] = new(Turn)
                {
                    Bones = new() { ["emblem"] = new() { Rotate = [new(0, 0), new(Turn, -360)] } },
                    Slots = new()
                    {
                        ["shine"] = new()
                        {
                            Color =
                            [
                                new(0, "ffffff50"),
                                new(Turn / 4, "ffffffd0"),
                                new(Turn / 2, "ffffff50"),
                                new(Turn * 0.75f, "ffffffd0"),
                                new(Turn, "ffffff50"),
                            ],
                        },
                    },
                },
            },
            1
        );
    }

    static SKPath Outline(Sheet s, float inset)
    {
        float w = Width - inset,
            h = Height - inset;
        return s.Mirrored(
            $"0,{-h - 26}! 60,{-h - 6} 110,{-h}! {w - 40},{-h}! {w - 34},{-h + 34}! {w},{-h + 40}! {w},{h - 40}! {w - 34},{h - 34}! {w - 40},{h}! 110,{h}! 60,{h + 6} 0,{h + 26}!"
        );
    }

    static void Plate(Sheet s, AttributeColors colors)
    {
        using SKPath plate = Outline(s, 8);
        s.Fill(plate, Sheet.Gradient(-Height, Height, Tone.Mix(colors.Deep, SKColor.Parse("#1d2555"), 0.5f), colors.Base, colors.Light));
        s.Inside(plate, () =>
        {
            s.Glow(0, -60, 330, 360, colors.Light.Alpha(0.7f));
            for (int i = 0; i < 40; i++)
            {
                float x = (i * 0.618f % 1 * 2 - 1) * Width,
                    y = (i * 0.367f % 1 * 2 - 1) * Height,
                    size = 0.25f + i % 4 * 0.13f;
                using SKPath star = Ornaments.Sign(s.Placed(x, y, size, size), "star");
                s.Fill(star, SKColors.White.Alpha(0.65f));
            }
        });
    }

    public static void Emblem(Sheet s, CharacterRecipe who, AttributeColors colors)
    {
        SKColor ink = SKColors.White.Alpha(0.75f);
        foreach ((float radius, float width) in ((float, float)[])[(236, 5), (222, 2), (150, 3), (108, 2)])
        {
            using SKPath ring = s.Oval(0, 0, radius, radius);
            s.Outline(ring, ink, width);
        }
        for (int i = 0; i < 12; i++)
        {
            Sheet at = s.Placed(0, 0, 1, 1, i * 30);
            using SKPath sign = Ornaments.Sign(at.Placed(0, -186, 1.5f, 1.5f), i % 2 == 0 ? colors.Sign : who.Dress.Motif);
            s.Fill(sign, ink);
            at.Stroke("0,-108 0,-150", ink, 3, 0.8f, 0.8f);
        }
        for (int i = 0; i < 2; i++)
        {
            using SKPath triangle = s.Placed(0, 0, 1, 1, i * 60).Closed("0,-150! 130,75! -130,75!");
            s.Outline(triangle, ink, 3);
        }
    }

    static void Frame(Sheet s, AttributeColors colors, Tone gold)
    {
        using SKPath outer = Outline(s, 0),
            inner = Outline(s, 20),
            line = Outline(s, 32);
        using SKPath? rim = outer.Op(inner, SKPathOp.Difference);
        if (rim is not null)
            s.Piece(rim, gold, 2.6f, 5);
        s.Outline(line, gold.Light.Alpha(0.8f), 2);
        foreach ((int x, int y) in ((int, int)[])[(-1, -1), (1, -1), (-1, 1), (1, 1)])
        {
            Sheet corner = s.Placed((Width - 26) * x, (Height - 26) * y, x, y);
            using SKPath leaf = corner.Closed("14,14! -6,20 -46,16 -80,20! -56,4 -30,0 -14,-14 0,-30 4,-56 20,-80! 16,-46 20,-6");
            corner.Piece(leaf, gold, 2.3f, 4);
            Ornaments.Gem(corner.Placed(2, 2), Dye.Metal(colors.Base.ToString()), 9);
        }
        foreach (int y in (int[])[-1, 1])
        {
            using SKPath disc = s.Oval(0, (Height + 12) * y, 34, 34);
            s.Piece(disc, gold, 2.5f, 5);
            using SKPath inside = s.Oval(0, (Height + 12) * y, 25, 25);
            s.Piece(inside, Dye.Cloth(colors.Deep), 2, 4);
            using SKPath sign = Ornaments.Sign(s.Placed(0, (Height + 12) * y, 1.4f, 1.4f), colors.Sign);
            s.Fill(sign, SKColors.White);
        }
    }

    static void Shine(Sheet s)
    {
        foreach ((float x, float width) in ((float, float)[])[(-150, 60), (-60, 20)])
        {
            using SKPath beam = s.Closed(
                $"{x},{-Height + 30}! {x + width},{-Height + 30}! {x + width + 260},{Height - 30}! {x + 260},{Height - 30}!"
            );
            s.Fill(beam, SKColors.White.Alpha(0.22f));
        }
    }
}
