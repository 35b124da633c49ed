namespace VEM.ContentBuilding.Portraits;

/// <summary>The particles that drift behind and in front of a character, in the shape of her element.</summary>
static class Motes
{
    const float Rise = 300;

    public static SkeletonSource Draw(CharacterRecipe who, bool front)
    {
        AttributeColors colors = AttributeColors.Of(who.Attribute);
        var figure = new Figure { Bottom = 4000 };
        figure.Bone("root", null, new SKPoint(0, 1000));
        figure.Draw(
            new("aura", "root")
            {
                Hidden = true,
                Blend = "screen",
                Soft = true,
            },
            s =>
            {
                s.Glow(0, 470, front ? 250 : 380, front ? 420 : 560, colors.Light.Alpha(front ? 0.28f : 0.8f));
                if (!front)
                    for (int i = 0; i < 12; i++)
                        Ray(s, i * 30 + 8, colors);
            }
        );
        var random = new Random(who.Id + (front ? 1 : 0));
        int count = front ? 9 : 14;
        for (int i = 0; i < count; i++)
        {
            float side = i % 2 == 0 ? -1 : 1,
                size = (front ? 1.0f : 0.8f) + random.NextSingle() * 0.9f;
            var at = new SKPoint(
                side * (front ? 170 : 120) + side * random.NextSingle() * 190,
                330 + 620f * (i + random.NextSingle()) / count
            );
            figure.Bone($"mote_{i}", "root", at);
            figure.Draw(new("mote", $"mote_{i}", $"mote_{i}"), s =>
                Mote(s.Placed(at.X, at.Y, size, size, random.Next(-30, 30)), i, colors)
            );
        }
        float pace = Motions.Pace(who);
        return new SkeletonSource(
            figure,
            new()
            {
                ["wait"] = Drift(count, pace, random),
                ["eff_0"] = new(0.1f) { Slots = new() { ["aura"] = new() { Attachment = [new(0, null)] } } },
                ["eff_1"] = Shine(0.75f),
                ["eff_2"] = Shine(1),
            },
            1
        );
    }

    static void Ray(Sheet s, float degrees, AttributeColors colors)
    {
        using SKPath ray = s.Placed(0, 440, 1, 1, degrees).Closed("-9,-120! 9,-120! 30,-470! -30,-470!");
        s.Fill(
            ray,
            SKShader.CreateRadialGradient(
                new SKPoint(0, 440),
                460,
                [colors.Light.Alpha(0.5f), colors.Light.Alpha(0)],
                SKShaderTileMode.Clamp
            )
        );
    }

    static void Mote(Sheet s, int number, AttributeColors colors)
    {
        s.Glow(0, 0, 25, 25, colors.Light.Alpha(0.75f));
        if (number % 3 == 2)
        {
            Ornaments.Dot(s, 0, 0, 6, 6, SKColors.White);
            return;
        }
        using SKPath sign = Ornaments.Sign(s, colors.Sign);
        s.Fill(sign, Sheet.Gradient(sign, SKColors.White, colors.Base));
        s.Outline(sign, colors.Deep.Alpha(0.55f), 1.4f);
    }

    /// <summary>Each particle rises, sways and fades, then starts again at the bottom. All of them start at different times.</summary>
    static AnimationRow Drift(int count, float duration, Random random)
    {
        var bones = new Dictionary<string, BoneKeys>();
        var slots = new Dictionary<string, SlotKeys>();
        for (int i = 0; i < count; i++)
        {
            float birth = duration * (i + 0.5f) / count,
                sway = random.Next(-50, 50),
                turn = random.Next(-60, 60);
            PointKey At(float time, float life) => new(time, sway * MathF.Sin(life * MathF.PI), (life - 0.5f) * Rise);
            float seam = 1 - birth / duration;
            bones[$"mote_{i}"] = new()
            {
                Translate =
                [
                    At(0, seam),
                    At(birth - 0.001f, 1),
                    At(birth, 0),
                    At(birth + (duration - birth) * 0.5f, seam * 0.5f),
                    At(duration, seam),
                ],
                Rotate = [new(0, turn * seam), new(birth - 0.001f, turn), new(birth, 0), new(duration, turn * seam)],
            };
            ColorKey Light(float time, float life) =>
                new(time, $"ffffff{(int)(255 * Math.Clamp(MathF.Sin(life * MathF.PI) * 1.3f, 0, 1)):x2}");
            slots[$"mote_{i}"] = new()
            {
                Color =
                [
                    Light(0, seam),
                    Light(birth * 0.5f, (1 + seam) / 2),
                    Light(birth, 0),
                    Light(birth + (duration - birth) * 0.5f, seam * 0.5f),
                    Light(duration, seam),
                ],
            };
        }
        return new(duration) { Bones = bones, Slots = slots };
    }

    static AnimationRow Shine(float strength) =>
        new(1)
        {
            Slots = new()
            {
                ["aura"] = new()
                {
                    Attachment = [new(0, "aura")],
                    Color = [new(0, "ffffff00"), new(0.3f, "ffffffff"), new(1, $"ffffff{(int)(150 * strength):x2}")],
                },
            },
        };
}
