/*
 * Turns rows of dialogue and rows that bring characters on or off the stage into commands of the
 * chapter. The work has two stages: while the chapter is read, words are resolved to definitions
 * and errors are reported; the lambdas and local functions given to the reader act on the engine
 * only during play. Speech, Enter and Leave get their cues from Read, and the first two pass them
 * to Show. Say adds the page of text, which stays until IsBeingRead returns false.
 */
namespace VEM.Novel;

/// <summary>Commands for the characters on the stage, and for dialogue.</summary>
static class CastCommands
{
    /// <summary>
    /// Written after a character's name, it keeps her from being shown while her name and voice
    /// still go with the text.
    /// </summary>
    const string Unseen = "声";
    /// <summary>
    /// As the row's voice option, it also suppresses the voice that the face would supply.
    /// </summary>
    const string NoVoice = "off";

    /// <summary>How many seconds a page is visible while skipping.</summary>
    const float Glimpse = 0.08f;

    static readonly Dictionary<string, Side> sides = new()
    {
        ["左"] = Side.Left,
        ["中"] = Side.Middle,
        ["右"] = Side.Right,
    };

    /// <summary>A character with the options that follow her name.</summary>
    sealed record Cue(CharacterInfo Who, FaceInfo? Face = null, GestureInfo? Gesture = null, Side Side = Side.Any, bool IsSeen = true);

    public static void Speech(ScenarioRow row, ChapterReader reader)
    {
        if (row.Args.Length == 0)
        {
            // The row parser splits only at the narrow colon, so a row with a wide one arrives
            // here as narration. It is reported only if the part before it begins with a known
            // character, and its page is added all the same.
            if (
                row.Text.Split('：') is [var head, _, ..]
                && reader.Chapter.Definitions.Find<CharacterInfo>("@character", head.Split(' ', '　')[0]) is not null
            )
                reader.Report(row, "a speaker is followed by a narrow colon");
            Say(new Page("", default, row.Text, ""), speaker: "", reader);
        }
        else if (Read(row, reader, row.Args) is [var cue, .. var others])
        {
            // The character named first is the speaker and is shown last: a row for A and B shows
            // B, then A, while the name plate reads A・B.
            foreach (Cue each in (Cue[])[.. others, cue])
                Show(each, row, reader);
            string name = row["name"] is "" ? string.Join('・', others.Prepend(cue).Select(each => each.Who.Name)) : row["name"];
            // The plate's colour and the voice come from the first character. With several
            // characters, the speaker passed on is empty.
            if (row.Text is not "")
                Say(new Page(name, cue.Who.Color, row.Text, Voice(cue, row, reader)), others is [] ? cue.Who.Name : "", reader);
        }
    }

    public static void Enter(ScenarioRow row, ChapterReader reader)
    {
        foreach (Cue cue in Read(row, reader, row.Args))
            Show(cue, row, reader);
        reader.Add(new ScenarioCommand(engine => engine.Cast.Light("")).Lasting(Cast.StepTime));
    }

    public static void Leave(ScenarioRow row, ChapterReader reader)
    {
        string[] names = [.. Read(row, reader, row.Args).Select(cue => cue.Who.Name)];
        // A row without words takes the names on the stage at the moment it runs. The test is on
        // the row's words and not on the names found, so that a misspelt name doesn't send
        // everybody away.
        reader.Add(new ScenarioCommand(engine => engine.Cast.Leave(row.Args is [] ? engine.Cast.Names : names)).Lasting(Cast.StepTime));
    }

    /// <summary>
    /// A character's label starts a new cue, and any other word changes the latest one: "A 左 B"
    /// puts A on the left and leaves B with Side.Any.
    /// </summary>
    static List<Cue> Read(ScenarioRow row, ChapterReader reader, string[] words)
    {
        ScenarioDefinitions definitions = reader.Chapter.Definitions;
        var cues = new List<Cue>();
        foreach (string word in words)
        {
            if (definitions.Find<CharacterInfo>("@character", word) is { } who)
                cues.Add(new Cue(who));
            else if (cues.Count > 0 && With(cues[^1], word, definitions) is { } cue)
                cues[^1] = cue;
            else
                reader.Report(row, cues.Count == 0 ? $"{word} is no character" : $"{word} is no character, face, gesture or side");
        }
        return cues;
    }

    /// <summary>
    /// Returns null for an unknown word, which Read reports. A label that is both a face and a
    /// gesture counts as a face.
    /// </summary>
    static Cue? With(Cue cue, string word, ScenarioDefinitions definitions)
    {
        if (definitions.Find<FaceInfo>("@face", word) is { } face)
            return cue with { Face = face };
        if (definitions.Find<GestureInfo>("@gesture", word) is { } gesture)
            return cue with { Gesture = gesture };
        if (sides.TryGetValue(word, out Side side))
            return cue with { Side = side };
        return word == Unseen ? cue with { IsSeen = false } : null;
    }

    static void Show(Cue cue, ScenarioRow row, ChapterReader reader)
    {
        // The layer is looked up last because a missing one is reported as an error, which a
        // character who isn't shown must not cause.
        if (!cue.IsSeen || cue.Who.Figure is not { } figure || reader.Layer(row, LayerType.Chara) is not { } layer)
            return;
        reader.Add(new ScenarioCommand(Run) { Graphics = [figure] });

        void Run(ScenarioEngine engine)
        {
            if (engine.Cast.Show(cue.Who.Name, figure, layer, cue.Side) is not { } shown)
                return;
            if (cue.Face is { } face)
                shown.Body.SetSkin(face.Skin);
            shown.Body.ApplyRow(row);
            if (cue.Gesture is { } gesture)
                shown.Play(gesture);
        }
    }

    /// <summary>
    /// Returns the file of the row's own voice, or else of one that fits the face. Empty if there is none, or if the text is only silence
    /// ("……").
    /// </summary>
    static string Voice(Cue cue, ScenarioRow row, ChapterReader reader)
    {
        string number = row["voice"];
        if (number is "" && cue.Face?.Voices is [_, ..] usual && row.Text.Any(each => char.IsLetter(each) || each is '！'))
            number = usual[row.Line % usual.Length];
        if (cue.Who.Voice is "" || number is "" or NoVoice)
            return "";
        string file = $"{cue.Who.Voice}{number}.ogg";
        reader.Chapter.Voices.Add(file);
        return file;
    }

    static void Say(Page page, string speaker, ChapterReader reader) =>
        reader.Add(new ScenarioCommand(engine => engine.Say(page, speaker)) { Kind = WaitKind.Text, Waits = IsBeingRead });

    /// <summary>
    /// Input during typing only completes the page; it takes another input, with the text complete,
    /// to leave it. Without input, skip or auto mode, the page stays. In auto mode it must have
    /// rested for PageWait after typing.
    /// </summary>
    static bool IsBeingRead(ScenarioEngine engine)
    {
        TextWindow window = engine.Window;
        if (engine.HasInput && !window.IsTyping)
            return false;
        if (engine.HasInput || engine.Config.IsSkip)
            window.Finish();
        if (engine.Sounds.IsPlayingVoice && (engine.Config.IsSkip || engine.Config.AutoWaitsForVoice))
            return true;
        if (engine.Config.IsSkip)
            return engine.Player.Waited < Glimpse;
        return !engine.Config.IsAuto || window.IsTyping || window.Rested < engine.Config.PageWait;
    }
}
