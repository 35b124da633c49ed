/*
 * Turns rows about pictures into steps of the scenario. While a chapter is read, each public
 * method looks up the graphic and layer it needs and adds commands, which act on the engine only
 * when they are run. If a graphic or layer is missing, no command to draw it is added. The
 * background has one fixed name, so a new one replaces the old, and it also sets the light and the
 * still mode of the cast.
 */
namespace VEM.Novel;

/// <summary>Commands for backgrounds, stills, sprites and particles.</summary>
static class PictureCommands
{
    const float UsualFade = 0.2f;
    /// <summary>
    /// Also the default time for removing sprites and particles, and for moves.
    /// </summary>
    const float SceneFade = 0.5f;

    /// <summary>
    /// Changes the scene through black, and removes everything of the previous one. The name of the particles can follow that of the
    /// background.
    /// </summary>
    public static void Scene(ScenarioRow row, ChapterReader reader)
    {
        if (reader.Need<GraphicInfo>(row, "@texture", row.Arg1) is not { } picture || reader.Layer(row, LayerType.Bg) is not { } layer)
            return;
        float seconds = row.Number("fade") ?? SceneFade;
        reader.Add(EffectCommands.Cover(row.Color("color"), seconds));
        // Runs between cover and uncover, and only once the picture has loaded, so the curtain
        // hides both the wait and the exchange. The drawing therefore needs no fade.
        reader.Add(new ScenarioCommand(Change) { Graphics = [picture] });
        foreach (string particle in row.Args.Skip(1))
            AddParticle(row, reader, particle, particle, fade: 0);
        reader.Add(EffectCommands.Uncover(seconds));

        void Change(ScenarioEngine engine)
        {
            engine.ClearScene();
            DrawBackground(engine, row, picture, layer, fade: 0, isStill: false);
        }
    }

    public static void Background(ScenarioRow row, ChapterReader reader, bool isStill)
    {
        if (row.IsOff)
        {
            reader.Add(engine => engine.Layers.Remove(LayerSet.BackgroundName, row.Number("fade") ?? UsualFade));
            // Lets characters be shown again. Those who left for the still do not return by
            // themselves.
            reader.Add(engine => engine.Cast.IsBehindStill = false);
        }
        else if (reader.Need<GraphicInfo>(row, "@texture", row.Arg1) is { } picture && reader.Layer(row, LayerType.Bg) is { } layer)
        {
            // The row comes before the picture's setting, and that before the default. A fade of 0
            // counts as given: 0 in the row beats 0.5 in the setting.
            float fade = row.Number("fade") ?? picture.Fade ?? UsualFade;
            reader.Add(
                new ScenarioCommand(engine => DrawBackground(engine, row, picture, layer, fade, isStill)) { Graphics = [picture] }.Lasting(
                    fade
                )
            );
        }
    }

    static void DrawBackground(ScenarioEngine engine, ScenarioRow row, GraphicInfo picture, LayerInfo layer, float fade, bool isStill)
    {
        engine.Layers.Draw(LayerSet.BackgroundName, picture, layer, fade).Apply(row);
        engine.Cast.IsBehindStill = isStill;
        // Set after the still mode, so characters who are leaving for a still keep their old
        // light.
        engine.Cast.Ambient = picture.Light;
    }

    public static void Sprite(ScenarioRow row, ChapterReader reader)
    {
        if (row.IsOff)
            AddRemoval(row, reader, shown => !shown.IsParticle);
        else if (reader.Need<GraphicInfo>(row, "@texture", LabelOf(row)) is { } sprite && reader.Layer(row, LayerType.Sprite) is { } layer)
        {
            float fade = row.Number("fade") ?? sprite.Fade ?? UsualFade;
            // Arg1 names the object and LabelOf selects its picture. With "door" and "open", the
            // picture "open" replaces whatever "door" showed, at the same position.
            reader.Add(new ScenarioCommand(engine => engine.Layers.Draw(row.Arg1, sprite, layer, fade).Apply(row)) { Graphics = [sprite] });
        }
    }

    public static void Particle(ScenarioRow row, ChapterReader reader)
    {
        if (row.IsOff)
            AddRemoval(row, reader, shown => shown.IsParticle);
        else
            AddParticle(row, reader, row.Arg1, LabelOf(row), row.Number("fade"));
    }

    static void AddParticle(ScenarioRow row, ChapterReader reader, string name, string label, float? fade)
    {
        if (reader.Need<GraphicInfo>(row, "@particle", label) is not { } particle || reader.Layer(row, LayerType.Sprite) is not { } layer)
            return;
        reader.Add(new ScenarioCommand(Draw) { Graphics = [particle] });

        void Draw(ScenarioEngine engine)
        {
            GraphicObject shown = engine.Layers.Draw(name, particle, layer, fade ?? particle.Fade ?? 0);
            // Lets a later "off" without a name tell particles from sprites.
            shown.IsParticle = true;
            shown.Apply(row);
        }
    }

    /// <summary>The name of an object: that of its setting, unless the row specifies another.</summary>
    static string LabelOf(ScenarioRow row) => row.Arg2 is "" ? row.Arg1 : row.Arg2;

    /// <summary>Removes the object that the row names or, without a name, all of one kind.</summary>
    static void AddRemoval(ScenarioRow row, ChapterReader reader, Func<GraphicObject, bool> isOfKind) =>
        reader.Add(engine =>
            engine.Layers.Remove(
                shown => row.Arg2 is "" ? shown.Layer.Type == LayerType.Sprite && isOfKind(shown) : shown.Object.Name == row.Arg2,
                row.Number("fade") ?? SceneFade
            )
        );

    public static void Move(ScenarioRow row, ChapterReader reader)
    {
        // Passed on unscaled to Lasting, which applies the config itself. The object is looked up
        // when the command runs; if it is absent, only the pause remains.
        float seconds = ScenarioRow.ToNumber(row.Arg2) ?? SceneFade;
        if (row.Position is { } to)
            reader.Add(
                new ScenarioCommand(engine => engine.Layers.Find(row.Arg1)?.Glide(to, engine.Config.Seconds(seconds))).Lasting(seconds)
            );
        else
            reader.Report(row, "a move needs x= or y=");
    }
}
