/*
 * Maps the first word of a row to the method that parses it. ChapterReader.ReadBlock looks up each
 * row here and reports a command that has no entry. The entries run while the chapter is read;
 * what they pass to reader.Add runs later, during play. Keys are case-sensitive and include their
 * prefix.
 */
namespace VEM.Novel;

/// <summary>The parsers of the commands' rows. A game can add its own.</summary>
public sealed class CommandTable : Dictionary<string, Action<ScenarioRow, ChapterReader>>
{
    public CommandTable()
    {
        this[ScenarioRow.Speech] = CastCommands.Speech;
        this["/in"] = CastCommands.Enter;
        this["/out"] = CastCommands.Leave;

        this["/scene"] = PictureCommands.Scene;
        this["/bg"] = (row, reader) => PictureCommands.Background(row, reader, isStill: false);
        this["/still"] = (row, reader) => PictureCommands.Background(row, reader, isStill: true);
        this["/sprite"] = PictureCommands.Sprite;
        this["/particle"] = PictureCommands.Particle;
        this["/move"] = PictureCommands.Move;

        this["/fadeout"] = EffectCommands.FadeOut;
        this["/fadein"] = EffectCommands.FadeIn;
        this["/flash"] = EffectCommands.Flash;
        this["/shake"] = EffectCommands.Shake;
        this["/movie"] = EffectCommands.Movie;
        // Anything but "off" as the first word, even nothing, opens the window.
        this["/window"] = (row, reader) => reader.Add(engine => engine.Window.IsOpen = !row.IsOff);
        this["/menu"] = (row, reader) => reader.Add(engine => engine.ShowsMenu = !row.IsOff);

        this["/music"] = SoundCommands.Music;
        this["/se"] = SoundCommands.Effect;
        this["/ambience"] = SoundCommands.Ambience;
        this["/voice"] = SoundCommands.Voice;

        this[ScenarioRow.Choice] = FlowCommands.Choice;
        // Adds no command: the label is stored with the index of whichever command comes next.
        this[ScenarioRow.Mark] = (row, reader) => reader.Mark(row);
        this["/jump"] = FlowCommands.Jump;
        this["/call"] = FlowCommands.Call;
        // The reader ends each scenario with this same command, so a row needs it only to return
        // earlier.
        this["/return"] = (_, reader) => reader.Add(engine => engine.Player.Return());
        this["/end"] = (_, reader) => reader.Add(engine => engine.Player.End());
        this["/set"] = FlowCommands.Set;
        this["/if"] = FlowCommands.If;
        this["/wait"] = FlowCommands.Wait;
        this["/send"] = FlowCommands.Send;
    }
}
