namespace VEM.Novel;

static class SoundCommands
{
    const float MusicFade = 1;

    public static void Music(ScenarioRow row, ChapterReader reader)
    {
        float fade = row.Number("fade") ?? MusicFade;
        if (row.IsOff)
            reader.Add(engine => engine.Sounds.StopMusic(fade));
        else if (Need(row, reader, "@music") is { } music)
            reader.Add(engine => engine.Sounds.PlayMusic(music, fade));
    }

    /// <summary>
    /// Plays an effect once, or with "loop" until it is stopped. "off" with a name only stops the loop, without one it stops all effects.
    /// </summary>
    public static void Effect(ScenarioRow row, ChapterReader reader)
    {
        if (row.IsOff)
            reader.Add(engine => engine.Sounds.StopEffects(onlyLoop: row.Arg2 is not ""));
        else if (Need(row, reader, "@sound") is { } sound)
            reader.Add(engine => engine.Sounds.PlayEffect(sound.FileName, loop: row.Arg2 == "loop"));
    }

    public static void Ambience(ScenarioRow row, ChapterReader reader)
    {
        if (row.IsOff)
            reader.Add(engine => engine.Sounds.StopAmbience());
        else if (Need(row, reader, "@ambience") is { } sound)
            reader.Add(engine => engine.Sounds.PlayAmbience(sound.FileName));
    }

    /// <summary>Plays a voice without a text. With "loop" it repeats in the background.</summary>
    public static void Voice(ScenarioRow row, ChapterReader reader)
    {
        if (reader.Need<SoundInfo>(row, "@voice", row.Arg1) is not { } voice)
            return;
        reader.Chapter.Voices.Add(voice.FileName);
        reader.Add(engine => engine.PlayVoice(voice.FileName, isBehind: row.Arg2 == "loop"));
    }

    static SoundInfo? Need(ScenarioRow row, ChapterReader reader, string kind)
    {
        SoundInfo? sound = reader.Need<SoundInfo>(row, kind, row.Arg1);
        if (sound is not null)
            reader.Chapter.Files.UnionWith(sound.LoopFileName is "" ? [sound.FileName] : [sound.FileName, sound.LoopFileName]);
        return sound;
    }
}
