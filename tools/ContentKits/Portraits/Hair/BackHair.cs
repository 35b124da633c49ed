namespace VEM.ContentBuilding.Portraits;

/// <summary>Draws the hair behind the head, with its tails, braids and buns, for each style.</summary>
static class BackHair
{
    static readonly Words<Style> styles = new("hair")
    {
        ["side_ponytail"] = new(SidePonytail) { Short = (236, 96) },
        ["long_straight"] = new(d => Long(d, 840, [70, 112, 134, 142], 25, 5)),
        ["very_long_wavy"] = new(d => Long(d, 930, [76, 132, 174, 196], 31, 32)),
        ["long_wavy"] = new(d => Long(d, 660, [76, 130, 156, 162], 30, 26)),
        ["short_wild"] = new(d => Wild(d, 1, 0)) { IsLoose = true, IsSpiky = true },
        ["wolf_cut"] = new(Wolf) { IsLoose = true },
        ["long_braid"] = new(d => FrontBraid(d, -1, 560, 25)) { Short = (240, 92) },
        ["twin_braids"] = new(d =>
        {
            FrontBraid(d, -1, 480, 20);
            FrontBraid(d, 1, 480, 20);
        })
        {
            Short = (238, 94),
        },
        ["short_spiky"] = new(d => Wild(d, 0.72f, 52)) { IsLoose = true, IsSpiky = true },
        ["short_neat"] = new() { Short = (238, 92) },
        ["twin_tails"] = new(TwinTails) { Short = (230, 92) },
        ["short_pigtails"] = new(Pigtails) { Short = (234, 94) },
        ["fluffy_bob"] = new(Fluffy) { IsLoose = true },
        ["sleek_bob"] = new(Bob),
        ["high_ponytail"] = new(HighPonytail) { Short = (232, 92) },
        ["drill_curls"] = new(Drills) { Short = (240, 96) },
        ["tied_low"] = new(LowTail) { Short = (246, 90) },
        ["flame_knot"] = new(FlameKnot) { Short = (236, 94) },
        ["bread_rolls"] = new(Rolls) { Short = (236, 94) },
        ["loop_buns"] = new(d =>
        {
            Long(d, 700, [62, 92, 112, 108], 23, 10);
            Loops(d);
        }),
    };

    /// <param name="Draw">Draws what the style has besides the short hair behind the neck.</param>
    public sealed record Style(Action<Draft>? Draw = null)
    {
        /// <summary>Where the short hair behind the neck ends, and half its width. Null if longer or looser hair takes its place.</summary>
        public (float Bottom, float Width)? Short { get; init; }

        /// <summary>Whether hair stands off the skull all round, so that it is seen behind the crown.</summary>
        public bool IsLoose { get; init; }

        /// <summary>Whether this hair stands off in spikes, of which some rise in front of the crown too.</summary>
        public bool IsSpiky { get; init; }
    }

    public static Style Of(Draft d) => styles[d.Who.Hair.Back];

    public static void Draw(Draft d)
    {
        Style style = Of(d);
        if (style.Short is { } nape)
            Short(d, nape.Bottom, nape.Width);
        style.Draw?.Invoke(d);
    }

    /// <summary>The hair behind the neck, which every style has.</summary>
    static void Nape(Sheet s, HairBrush hair, float bottom, float width)
    {
        using SKPath cap = s.Mirrored(
            $"0,4 38,10 70,34 95,68 106,114 {width + 4},{bottom - 66} {width * 0.9f},{bottom - 34} {width * 0.66f},{bottom - 6} {width * 0.28f},{bottom + 14}! 0,{bottom + 14}!"
        );
        s.Fill(cap, Tone.Mix(hair.Tone.Shade, hair.Tone.Deep, 0.35f));
        s.Inside(cap, () =>
        {
            for (int i = -4; i <= 4; i++)
            {
                float x = i * width * 0.2f,
                    low = bottom - i * i * 2.2f;
                s.Trim($"{x * 1.15f},120 {x * 1.2f},{low - 50} {x},{low}", hair.Tone.Deep, i % 2 == 0 ? 9 : 5, 0.3f, 0.02f);
                s.Trim($"{x * 1.1f + 8},120 {x * 1.15f + 8},{low - 50} {x + 5},{low}", hair.Tone.Shade, 4, 0.3f, 0.02f);
            }
        });
        s.Outline(cap, hair.Tone.Line, 2.4f);
    }

    static void Short(Draft d, float bottom, float width) => d.Figure.Draw(new("hair_back", "head"), s =>
        {
            HairBrush hair = HairBrush.Behind(d.Who.Hair, bottom);
            Nape(s, hair, bottom, width);
            s.Both(half =>
                hair.Tuft(
                    half,
                    [
                        new($"26,130 {width * 0.34f},{bottom - 44} {width * 0.2f},{bottom - 6}", 15, 0.35f, 0.7f, 0.45f),
                        new($"66,110 {width * 1.02f},{bottom - 70} {width * 0.94f},{bottom - 2}", 15, 0.35f, 0.7f, 0.45f),
                        new($"46,120 {width * 0.72f},{bottom - 50} {width * 0.56f},{bottom + 20}", 19, 0.35f, 0.7f, 0.45f),
                    ],
                    2,
                    0.6f
                )
            );
        });

    /// <summary>Long hair that falls behind the shoulders.</summary>
    /// <param name="widths">Half the spread at the nape, the shoulders, the waist and the tips.</param>
    static void Long(Draft d, float bottom, float[] widths, float lockWidth, float wave)
    {
        bottom = Math.Min(bottom, d.Figure.Bottom - 60);
        foreach (int side in (int[])[-1, 1])
        {
            float x = side * widths[1] * 0.7f;
            d.Hanging(
                $"hair_back_{(side < 0 ? "r" : "l")}",
                $"{x},220 {x},{220 + (bottom - 220) * 0.33f} {x},{220 + (bottom - 220) * 0.66f} {x},{bottom}"
            );
        }
        d.Blown(new("hair_back", "head") { Flows = ["hair_back_r", "hair_back_l"] }, s =>
        {
            HairBrush hair = HairBrush.Behind(d.Who.Hair, bottom);
            // Between the legs, the end of a lock would look like a scrap of cloth.
            float middle = d.Skirt.Hem is { } hem ? MathF.Min(bottom, d.Stance.Body(new SKPoint(0, hem)).Y - 40) : bottom;
            Nape(s, hair, 240, 96);
            // Some locks leave the mass, so that its outline isn't that of a cloak. They end above the others: a single long one looks like a scratch.
            foreach ((float u, float up) in ((float, float)[])[(-1.08f, 110), (1.1f, 150), (1.04f, 70), (-1.03f, 210)])
                hair.Lock(s, Fall(u, bottom - up, widths, wave + 5, u * 0.07f), lockWidth * 0.55f, 0.4f, 0.65f, 0, u < 0 ? -0.3f : 0.3f);
            // Beside a wavy lock, only the tips of shorter ones would look out, like thorns. So these end within it.
            bool isWavy = wave > 20;
            // The outer masses are drawn last, because they form the outline. Wide and narrow ones take turns.
            foreach ((int i, float u) in ((float[])[0, -0.3f, 0.34f, -0.6f, 0.56f, -0.78f, 0.84f, -1, 1]).Index())
            {
                float wide = lockWidth * (i % 4 is 1 or 2 ? 0.85f : 1.25f),
                    end = (MathF.Abs(u) < 0.7f ? middle : bottom) - MathF.Abs(u) * 40 - i * 5 % 7 * 14,
                    shade = u < 0 ? -0.3f : 0.3f,
                    apart = MathF.CopySign(isWavy ? 0.05f : 0.13f, u),
                    up = isWavy ? 110 : 0;
                Strand[] locks =
                [
                    new(Fall(u - apart, end - 74 - up, widths, wave, apart), wide * 0.6f, -shade, 0.8f, 0.5f),
                    new(Fall(u + apart * 0.6f, end - 120 - up, widths, wave, -apart), wide * 0.55f, shade, 0.8f, 0.5f),
                    new(Fall(u, end, widths, wave, 0), wide, shade, 0.5f, 0.5f),
                ];
                hair.Tuft(s, locks, 2.2f, 0.5f);
            }
        });
    }

    /// <summary>The middle line of a lock that falls behind the shoulders.</summary>
    /// <param name="u">Where it falls: -1 at the left edge of the hair, 1 at the right one.</param>
    /// <param name="away">How far its end leaves the others.</param>
    static string Fall(float u, float end, float[] widths, float wave, float away)
    {
        const int Points = 10;
        var line = new List<string> { $"{u * 60},50" };
        for (int i = 0; i < Points; i++)
        {
            float t = (float)i / (Points - 1),
                at = t * 3;
            int from = Math.Min((int)at, 2);
            float spread = widths[from] + (widths[from + 1] - widths[from]) * (at - from);
            // Neighbours wave together, each a little later than the last.
            float x = (u + away * t * t * t) * spread + wave * MathF.Sin(at * 3.5f + u * 1.4f + away * 5) * (0.45f + 0.65f * t);
            line.Add($"{x},{130 + t * (end - 130)}");
        }
        return string.Join(' ', line);
    }

    static void Tail(Draft d, string slot, string flow, string root, float bottom, params Strand[] locks)
    {
        d.Hanging(flow, root);
        d.Blown(new(slot, "head", flow) { Flows = [flow] }, s =>
        {
            HairBrush hair = HairBrush.Tail(d.Who.Hair, -40, bottom);
            hair.Tuft(s, locks, 2.2f, 0.3f);
        });
    }

    static void SidePonytail(Draft d) =>
        Tail(
            d,
            "hair_tails",
            "tail",
            "96,56 152,140 150,270 166,400",
            420,
            new("88,56 128,20 186,70 192,180 206,300", 22, 0.35f, 0.5f, 0.5f),
            new("88,60 120,70 118,180 110,280 124,350", 20, -0.3f, 0.5f, 0.5f),
            new("88,56 134,44 168,130 160,280 180,420", 27, 0.35f, 0.5f, 0.5f),
            new("88,58 126,56 140,150 134,270 146,390", 23, 0.3f, 0.5f, 0.5f)
        );

    static void TwinTails(Draft d)
    {
        foreach (int side in (int[])[-1, 1])
        {
            string M(string points) => Curve.OnSide(points, side);
            string name = side < 0 ? "tail_r" : "tail_l";
            float shade = 0.3f * side;
            Tail(
                d,
                "hair_tails",
                name,
                M("96,52 176,170 192,360 196,600"),
                640,
                new(M("84,50 128,-2 206,40 244,160 220,316 272,478"), 27, shade, 0.5f, 0.45f),
                new(M("84,56 116,50 130,150 156,300 112,446"), 23, -shade, 0.95f, 0.45f),
                new(M("84,50 136,14 200,90 218,240 176,430 234,640"), 34, shade, 0.5f, 0.45f),
                new(M("84,54 126,34 160,130 182,290 140,450 178,590"), 30, shade, 0.5f, 0.45f)
            );
        }
    }

    static void Pigtails(Draft d)
    {
        foreach (int side in (int[])[-1, 1])
        {
            string M(string points) => Curve.OnSide(points, side);
            float shade = 0.3f * side;
            Tail(
                d,
                "hair_tails",
                side < 0 ? "tail_r" : "tail_l",
                M("92,96 140,110 160,170 160,220"),
                240,
                new(M("84,92 118,52 168,70 190,130"), 18, shade, 0.5f, 0.5f),
                new(M("84,98 112,104 124,160 112,212"), 16, -shade, 0.5f, 0.5f),
                new(M("84,94 126,74 166,124 166,206"), 23, shade, 0.5f, 0.5f),
                new(M("84,96 120,90 144,144 138,222"), 18, shade, 0.5f, 0.5f)
            );
        }
    }

    static void HighPonytail(Draft d)
    {
        // A beret covers the crown, so the tail comes out below its edge.
        SKPoint by = d.Who.Accessories.Contains("beret") ? new(36, 74) : default;
        string M(string points) => string.Join(' ', Curve.Read(points).Select(knot => $"{knot.At.X + by.X},{knot.At.Y + by.Y}"));
        Tail(
            d,
            "hair_tails",
            "tail",
            M("24,-6 110,-20 168,170 190,420"),
            560,
            new(M("16,6 40,-62 128,-62 206,40 232,190 262,300"), 25, 0.35f, 0.5f, 0.5f),
            new(M("16,6 40,-20 96,30 132,150 118,300 140,400"), 23, -0.3f, 0.5f, 0.5f),
            new(M("16,4 44,-56 130,-34 188,90 196,270 240,440"), 31, 0.35f, 0.5f, 0.5f),
            new(M("16,4 44,-42 112,-6 156,130 152,310 186,560"), 32, 0.35f, 0.5f, 0.5f)
        );
    }

    /// <summary>A ponytail over the shoulder. The hair of the nape runs into it behind the jaw.</summary>
    static void LowTail(Draft d)
    {
        d.Figure.Draw(new("hair_over", "head", "nape"), s =>
        {
            HairBrush hair = HairBrush.Behind(d.Who.Hair, 420);
            hair.Tuft(s, [new("52,160 66,226 84,286", 16, -0.3f, 1, 0.4f, 0.5f), new("84,150 92,226 88,286", 17, 0.3f, 1, 0.4f, 0.5f)]);
        });
        Tail(
            d,
            "hair_over",
            "tail",
            "84,270 98,330 92,410 84,500",
            520,
            new("86,276 108,310 112,370 104,448", 15, 0.3f, 0.45f, 0.4f),
            new("84,276 72,312 72,380 64,456", 14, -0.3f, 0.45f, 0.4f),
            new("86,274 94,312 92,390 80,516", 20, 0.3f, 0.45f, 0.4f)
        );
        d.Figure.Draw(new("hair_over", "head", "cord"), s => s.Band("70,275 86,281 102,275", d.Accent, 11, 2));
    }

    static void FrontBraid(Draft d, int side, float bottom, float width)
    {
        string flow = side < 0 ? "braid_r" : "braid_l",
            middle = Curve.OnSide($"78,136 88,210 97,310 88,{bottom - 90} 84,{bottom}", side);
        // The braid begins behind the cheek, but swings from the chin: otherwise the wind would carry it across the chest.
        d.Hanging(flow, Curve.OnSide($"74,196 98,310 88,{bottom - 90} 84,{bottom}", side));
        d.Blown(new("hair_over", "head", flow) { Flows = [flow] }, s =>
        {
            HairBrush hair = HairBrush.Tail(d.Who.Hair, 180, bottom + 60);
            hair.Lock(
                s,
                Curve.OnSide($"84,{bottom - 12} 82,{bottom + 30} 92,{bottom + 62}", side),
                width * 0.62f,
                0.5f,
                0.4f,
                0,
                0.3f * side
            );
            hair.Lock(
                s,
                Curve.OnSide($"84,{bottom - 12} 80,{bottom + 26} 74,{bottom + 52}", side),
                width * 0.5f,
                0.5f,
                0.4f,
                0,
                0.3f * side
            );
            Curls.Braid(s, hair, middle, width, (int)((bottom - 136) / 30));
            Ornaments.Bow(s.Placed(84 * side, bottom, 1, 1, -6 * side), d.Accent, 15, 0.6f);
        });
    }

    static void Drills(Draft d)
    {
        foreach (int side in (int[])[-1, 1])
        {
            string M(string points) => Curve.OnSide(points, side);
            string name = side < 0 ? "drill_r" : "drill_l";
            d.Hanging(name, M("92,150 126,236 142,320 144,410"));
            d.Figure.Draw(new("hair_tails", "head", name + "_back") { Flows = [name] }, s =>
            {
                HairBrush hair = HairBrush.Behind(d.Who.Hair, 430);
                Curls.Ringlet(s, hair, M("88,104 148,190 184,274 186,384"), 27, side);
            });
            d.Figure.Draw(new("hair_over", "head", name) { Flows = [name] }, s =>
            {
                HairBrush hair = HairBrush.Tail(d.Who.Hair, 60, 480);
                Curls.Ringlet(s, hair, M("84,110 138,206 152,306 148,424"), 33, side);
                hair.Lock(s, M("84,120 82,190 94,250 84,318"), 8, 0.5f, 0.4f, 0, 0.3f * side);
            });
        }
    }

    static void Loops(Draft d) => d.Figure.Draw(new("hat_back", "head"), s =>
        {
            HairBrush hair = HairBrush.Tail(d.Who.Hair, -60, 200);
            s.Both(half =>
            {
                hair.Lock(half, "62,22 70,-40 112,-62 142,-30 128,16 92,30", 12, 0.7f, 0.5f, 0.7f, 0.35f, 2.2f);
                hair.Lock(half, "70,24 84,-16 112,-30 122,-8 108,14 84,28", 8, 0.7f, 0.5f, 0.7f, 0.35f, 2f);
                using SKPath bun = half.Oval(78, 22, 27, 25);
                half.Fill(bun, hair.Colour());
                half.Shade(bun, hair.Tone.Shade, 7);
                half.Stroke("62,28 72,12 90,14 92,28 80,32", hair.Tone.Line, 2);
                half.Outline(bun, hair.Tone.Line, 2.4f);
            });
        });

    /// <summary>A knot on the crown whose ends stand up like flames.</summary>
    static void FlameKnot(Draft d)
    {
        d.Flow("tail", "head", "6,-8 10,-50 2,-96 18,-150");
        d.Figure.Draw(new("hat_back", "head", "flame_knot") { Flows = ["tail"] }, s =>
        {
            HairBrush hair = HairBrush.Tail(d.Who.Hair, 10, -80);
            hair.Tuft(
                s,
                [
                    new("0,16 -30,-18 -58,-48 -44,-102", 17, -0.3f, 0.4f, 0.42f),
                    new("14,16 46,-16 74,-42 66,-92", 17, 0.3f, 0.4f, 0.42f),
                    new("2,16 -16,-30 -34,-76 -6,-134", 17, -0.3f, 0.4f, 0.42f),
                    new("12,16 34,-28 50,-70 34,-126", 17, 0.3f, 0.4f, 0.42f),
                    new("6,18 2,-36 -8,-92 26,-166", 17, 0.3f, 0.5f, 0.42f),
                ],
                2.2f,
                0.3f
            );
        });
    }

    /// <summary>Two rolls of hair over the ears.</summary>
    static void Rolls(Draft d) => d.Figure.Draw(new("ears", "head", "rolls"), s =>
        {
            HairBrush hair = HairBrush.Tail(d.Who.Hair, 40, 200);
            s.Both(half =>
            {
                using SKPath roll = half.Oval(112, 112, 40, 43);
                half.Fill(roll, Tone.Mix(hair.Tone.Deep, hair.Tone.Shade, 0.4f));
                half.Outline(roll, hair.Tone.Line, 2.5f);
                // One lock winds inwards, from behind the temple to the middle.
                IEnumerable<string> coil = Enumerable
                    .Range(0, 17)
                    .Select(i =>
                    {
                        (float sin, float cos) = MathF.SinCos(-2.6f + i * 0.72f);
                        float far = 34 - i * 2;
                        return $"{112 + cos * far},{112 + sin * far * 1.06f}";
                    });
                hair.Lock(half, string.Join(' ', coil), 8.6f, 0.9f, 0.2f, 0.35f, 0.35f, 2.2f);
            });
        });

    /// <summary>Hair that stands off a round crown in spikes, long and short by turns.</summary>
    /// <param name="top">How far spikes look over the crown.</param>
    static void Wild(Draft d, float reach, int top)
    {
        d.Figure.Draw(new("hair_back", "head"), s =>
        {
            HairBrush behind = HairBrush.Behind(d.Who.Hair, 270),
                beside = HairBrush.Tail(d.Who.Hair, 0, 270);
            foreach (
                (int angle, int length, int lean, int width) in ((int, int, int, int)[])
                    [
                        (-140, 56, -4, 26),
                        (138, 62, 8, 26),
                        (-119, 80, -11, 30),
                        (115, 56, 11, 26),
                        (-96, 56, -12, 26),
                        (93, 72, 12, 32),
                        (-73, 78, -12, 32),
                        (69, 58, 12, 27),
                        (-48, 54, -10, 28),
                        (44, 74, 10, 30),
                        (-22, top, -11, 26),
                        (17, top + top / 3, 13, 27),
                    ]
            )
                Spike(s, Math.Abs(angle) < 90 ? beside : behind, angle, length * reach, lean, width);
            Nape(s, behind, 232, 88);
        });
    }

    /// <summary>A spike with a shorter one beside it.</summary>
    /// <param name="angle">Its direction from the middle of the head, in degrees; 0 is up, positive is right.</param>
    /// <param name="lean">How far its tip bends away from that.</param>
    static void Spike(Sheet s, HairBrush hair, int angle, float length, int lean, float width)
    {
        const int Root = 50;
        string At(float degrees, float far)
        {
            (float sin, float cos) = MathF.SinCos(float.DegreesToRadians(degrees));
            return $"{sin * far},{106 - cos * far}";
        }
        float shade = angle < 0 ? -0.3f : 0.35f;
        string small = $"{At(angle, Root)} {At(angle + lean * 0.6f, 94)} {At(angle + lean * 2.1f, 104 + length * 0.55f)}",
            large = $"{At(angle - lean, Root)} {At(angle - lean * 0.4f, 92)} {At(angle + lean, 104 + length)}";
        hair.Tuft(s, [new(small, width * 0.6f, shade, 1, 0.1f), new(large, width, shade, 1, 0.1f)], 2.2f, 0.6f);
    }

    static void Wolf(Draft d)
    {
        d.Hanging("hair_back", "0,210 0,260 0,320 0,380");
        d.Blown(new("hair_back", "head") { Flows = ["hair_back"] }, s =>
        {
            HairBrush hair = HairBrush.Behind(d.Who.Hair, 370);
            s.Both(half =>
            {
                hair.Lock(half, "20,150 34,250 24,340", 22, 0.6f, 0.4f);
                hair.Lock(half, "50,140 70,260 62,366", 23, 0.6f, 0.4f);
                hair.Lock(half, "70,120 96,230 104,320 134,366", 22, 0.6f, 0.4f);
                hair.Lock(half, "80,90 110,180 118,250 150,290", 20, 0.6f, 0.4f);
                hair.Lock(half, "76,60 112,120 122,170 148,200", 18, 0.6f, 0.4f);
            });
            Nape(s, hair, 236, 92);
        });
    }

    static void Fluffy(Draft d) => d.Figure.Draw(new("hair_back", "head"), s =>
        {
            HairBrush hair = HairBrush.Behind(d.Who.Hair, 290);
            s.Both(half =>
            {
                hair.Lock(half, "10,150 26,226 44,266 22,290", 25, 0.6f, 0.5f);
                hair.Lock(half, "44,140 68,220 88,258 70,284", 27, 0.6f, 0.5f);
                hair.Lock(half, "64,100 104,190 124,236 104,264", 28, 0.6f, 0.5f);
                hair.Lock(half, "66,60 116,140 138,190 126,226", 27, 0.6f, 0.5f);
                hair.Lock(half, "56,26 106,84 134,136 132,176", 25, 0.6f, 0.5f);
            });
            Nape(s, hair, 236, 92);
        });

    static void Bob(Draft d) => d.Figure.Draw(new("hair_back", "head"), s =>
        {
            HairBrush hair = HairBrush.Behind(d.Who.Hair, 280);
            Nape(s, hair, 236, 92);
            s.Both(half =>
            {
                // The ends turn inwards and lie on the shoulders.
                hair.Lock(half, "20,100 34,200 24,290", 24, 0.6f, 0.6f, 0.85f);
                hair.Lock(half, "50,80 70,190 56,300", 25, 0.6f, 0.6f, 0.8f);
                hair.Lock(half, "70,60 107,150 102,234 76,290", 25, 0.6f, 0.55f, 0.45f);
            });
        });
}
