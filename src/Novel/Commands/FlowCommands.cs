namespace VEM.Novel;

/// <summary>Commands for choices, branches and waits.</summary>
static class FlowCommands
{
    /// <summary>
    /// Reads successive choices. The rows that are indented below a choice are run if it is chosen. Afterwards all of them continue at the
    /// same point.
    /// </summary>
    public static void Choice(ScenarioRow first, ChapterReader reader)
    {
        var choices = new List<Choice>();
        int offer = 0;
        int after = 0;
        // The choices are offered after the rows below them have been read, because their pictures are known only then.
        reader.Add(engine => engine.Player.GoTo(offer));
        for (ScenarioRow? row = first; row is not null; row = reader.TakeNext(ScenarioRow.Choice, first))
        {
            GraphicInfo? picture = row["picture"] is "" ? null : reader.Need<GraphicInfo>(row, "@texture", row["picture"]);
            choices.Add(new Choice(row.Text, picture, row.Position ?? default, reader.Here));
            reader.ReadBlock(row.Indent);
            reader.Add(engine => engine.Player.GoTo(after));
        }
        offer = reader.Here;
        reader.Add(
            new ScenarioCommand(engine => engine.Choices.Offer(choices, engine.Files))
            {
                Kind = WaitKind.Choice,
                Graphics = [.. choices.Select(choice => choice.Picture).OfType<GraphicInfo>()],
                Waits = IsUndecided,
            }
        );
        after = reader.Here;
    }

    static bool IsUndecided(ScenarioEngine engine)
    {
        if (engine.Choices.Take() is not { } choice)
            return true;
        if (choice.Text is not "")
            engine.Backlog.Add(new Page("", default, $"<color=#ffe39a>▶ {choice.Text}</color>", ""));
        engine.Player.GoTo(choice.Target);
        return false;
    }

    public static void Jump(ScenarioRow row, ChapterReader reader)
    {
        Func<int?> target = reader.Target(row);
        reader.Add(engine => engine.Player.GoTo(target()));
    }

    public static void Call(ScenarioRow row, ChapterReader reader)
    {
        Func<int?> target = reader.Target(row);
        reader.Add(engine => engine.Player.Call(target()));
    }

    public static void Set(ScenarioRow row, ChapterReader reader) => reader.Add(engine => engine.Player.Variables[row.Arg1] = row.Arg2);

    /// <summary>True if the variable is set and, if the row names a value, has that value.</summary>
    public static void If(ScenarioRow row, ChapterReader reader)
    {
        int otherwise = 0;
        int after = 0;
        reader.Add(engine =>
        {
            if (!engine.Player.Variables.TryGetValue(row.Arg1, out string? value) || (row.Arg2 is not "" && row.Arg2 != value))
                engine.Player.GoTo(otherwise);
        });
        reader.ReadBlock(row.Indent);
        reader.Add(engine => engine.Player.GoTo(after));
        otherwise = reader.Here;
        if (reader.TakeNext("/else", row) is not null)
            reader.ReadBlock(row.Indent);
        after = reader.Here;
    }

    public static void Wait(ScenarioRow row, ChapterReader reader)
    {
        var nothing = new ScenarioCommand(_ => { });
        if (ScenarioRow.ToNumber(row.Arg1) is { } seconds)
            reader.Add(nothing.Lasting(seconds));
        else if (row.Arg1 == "tap")
            reader.Add(nothing with { Kind = WaitKind.Input, Waits = engine => !engine.HasInput });
        else if (row.Arg1 == "anim")
            reader.Add(nothing with { Waits = engine => engine.Layers.IsAnimating && !engine.Config.IsSkip });
        else
            reader.Report(row, "a wait is for some seconds, a tap or an anim");
    }

    /// <summary>Sends the game a message. With "wait", the scenario continues at the next input.</summary>
    public static void Send(ScenarioRow row, ChapterReader reader) =>
        reader.Add(
            new ScenarioCommand(engine => engine.MessageTarget?.Invoke(row))
            {
                Kind = WaitKind.Message,
                Waits = engine => row.Arg2 == "wait" && !engine.HasInput,
            }
        );
}
