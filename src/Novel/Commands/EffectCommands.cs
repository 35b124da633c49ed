/*
 * Adds commands that cover, flash or shake the picture or play a movie. Durations are read and
 * checked with the chapter, but pass through engine.Config.Seconds only when the command runs, so
 * the settings of that moment apply. Cover and Uncover build their commands without adding them,
 * and both wait while the curtain moves.
 */
namespace VEM.Novel;

/// <summary>Commands for effects on the whole picture.</summary>
static class EffectCommands
{
    const float FadeTime = 0.6f;
    const float ShakeTime = 0.45f;

    public static void FadeOut(ScenarioRow row, ChapterReader reader) =>
        reader.Add(Cover(row.Color("color"), Seconds(row, reader, FadeTime)));

    public static void FadeIn(ScenarioRow row, ChapterReader reader) => reader.Add(Uncover(Seconds(row, reader, FadeTime)));

    public static void Flash(ScenarioRow row, ChapterReader reader)
    {
        float seconds = Seconds(row, reader, FadeTime);
        reader.Add(engine =>
        {
            // In haste, the flashes would follow each other too quickly for the eyes.
            if (engine.Config.IsSkip)
                return;
            // The colour appears in zero seconds, and only its removal takes the row's time.
            engine.Curtain.Cover(row.Color("color") ?? SKColors.White, 0);
            engine.Curtain.Uncover(engine.Config.Seconds(seconds));
        });
    }

    public static void Shake(ScenarioRow row, ChapterReader reader)
    {
        float seconds = Seconds(row, reader, ShakeTime);
        reader.Add(engine => engine.Layers.Shake(row.Number("scale") ?? 1, engine.Config.Seconds(seconds)));
    }

    public static void Movie(ScenarioRow row, ChapterReader reader)
    {
        if (reader.Need<GraphicInfo>(row, "@texture", row.Arg1) is not { } movie)
            return;
        reader.Add(
            new ScenarioCommand(engine => engine.PlayMovie(movie))
            {
                Kind = WaitKind.Movie,
                Graphics = [movie],
                Waits = engine => engine.IsPlayingMovie && !engine.HasInput,
            }
        );
        // Input can end the wait while the movie is still playing, so stopping it needs a command
        // of its own.
        reader.Add(engine => engine.StopMovie());
    }

    /// <summary>
    /// A null colour means black, but differs from a written black: only null skips the fade when
    /// the layers are empty.
    /// </summary>
    public static ScenarioCommand Cover(SKColor? color, float seconds) =>
        new(engine =>
        {
            engine.Window.IsOpen = false;
            engine.Layers.LastChange = Clock.Now;
            // If the screen is already black, a fade to black takes no time.
            engine.Curtain.Cover(color ?? SKColors.Black, engine.Layers.IsEmpty && color is null ? 0 : engine.Config.Seconds(seconds));
        })
        {
            Waits = engine => engine.Curtain.IsMoving,
        };

    /// <summary>
    /// Leaves the text window as it is, although Cover closes it.
    /// </summary>
    public static ScenarioCommand Uncover(float seconds) =>
        new(engine =>
        {
            engine.Layers.LastChange = Clock.Now;
            engine.Curtain.Uncover(engine.Config.Seconds(seconds));
        })
        {
            Waits = engine => engine.Curtain.IsMoving,
        };

    static float Seconds(ScenarioRow row, ChapterReader reader, float usual)
    {
        // An unreadable word such as "2s" is reported and the usual time is used; a written 0 is
        // kept.
        float? given = ScenarioRow.ToNumber(row.Arg1);
        if (given is null && row.Arg1 is not "")
            reader.Report(row, $"{row.Arg1} is no number of seconds");
        return given ?? usual;
    }
}
