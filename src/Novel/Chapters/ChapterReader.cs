namespace VEM.Novel;

/// <summary>Converts the text of a chapter into commands. The parsers of the rows use it to add them to the chapter.</summary>
public sealed class ChapterReader
{
    readonly string name;
    readonly CommandTable table;
    readonly Queue<ScenarioRow> rows = [];

    /// <summary>The labels within scenarios. Each scenario has its own.</summary>
    readonly Dictionary<(string Scenario, string Label), int> marks = [];
    readonly List<(ScenarioRow Row, Func<int?> Target)> jumps = [];
    string scenario = "";

    ChapterReader(string name, CommandTable table, ChapterFile? master)
    {
        (this.name, this.table) = (name, table);
        Chapter = new ChapterFile(new ScenarioDefinitions(master?.Definitions));
    }

    internal ChapterFile Chapter { get; }

    /// <summary>The index of the next command.</summary>
    internal int Here => Chapter.Commands.Count;

    /// <param name="name">The prefix of its error messages.</param>
    public static ChapterFile Read(string name, string text, CommandTable table, ChapterFile? master = null)
    {
        var reader = new ChapterReader(name, table, master);
        foreach (ScenarioRow row in text.Split('\n').Select((line, i) => ScenarioRow.Parse(line, i + 1)).OfType<ScenarioRow>())
            reader.Collect(row);
        reader.ReadScenarios();
        return reader.Chapter;
    }

    /// <summary>Reads the settings, which apply to the whole chapter, wherever they are written.</summary>
    void Collect(ScenarioRow row)
    {
        foreach (string option in row.BadOptions)
            Report(row, $"{option}={row[option]} can't be read");
        if (!row.Command.StartsWith('@') || row.Command == "@scenario")
            rows.Enqueue(row);
        else if (Chapter.Definitions.Add(row) is { } error)
            Report(row, error);
    }

    void ReadScenarios()
    {
        while (rows.TryDequeue(out ScenarioRow? head))
        {
            if (head.Command != "@scenario")
            {
                Report(head, "this row belongs to no scenario");
                continue;
            }
            scenario = head.Arg1;
            if (scenario is "" || !Chapter.Scenarios.TryAdd(scenario, Here))
                Report(head, $"the scenario \"{scenario}\" needs a label of its own");
            ReadBlock(head.Indent - 1);
            Add(engine => engine.Player.Return());
        }
        foreach ((ScenarioRow row, _) in jumps.Where(jump => jump.Target() is null))
            Report(row, $"{row.Arg1} is no label of this scenario and no scenario of this chapter");
    }

    /// <summary>Reads all following rows that are indented further than this.</summary>
    internal void ReadBlock(int indent)
    {
        while (rows.TryPeek(out ScenarioRow? row) && row.Indent > indent && row.Command != "@scenario")
        {
            rows.Dequeue();
            if (table.TryGetValue(row.Command, out Action<ScenarioRow, ChapterReader>? read))
                read(row, this);
            else
                Report(row, $"{row.Command} is no command here");
        }
    }

    /// <returns>The next row if it has this command and the same indentation as the other one; otherwise null.</returns>
    internal ScenarioRow? TakeNext(string command, ScenarioRow below) =>
        rows.TryPeek(out ScenarioRow? row) && row.Command == command && row.Indent == below.Indent ? rows.Dequeue() : null;

    internal void Mark(ScenarioRow row)
    {
        if (!marks.TryAdd((scenario, row.Arg1), Here))
            Report(row, $"the label {row.Arg1} is given twice");
    }

    /// <returns>A function for the target of the row's jump. It can only be called when the whole chapter has been read.</returns>
    internal Func<int?> Target(ScenarioRow row)
    {
        (string Scenario, string Label) wanted = (scenario, row.Arg1.TrimStart('*'));
        int? Find() => marks.TryGetValue(wanted, out int at) || Chapter.Scenarios.TryGetValue(wanted.Label, out at) ? at : null;
        jumps.Add((row, Find));
        return Find;
    }

    public void Add(Action<ScenarioEngine> run) => Add(new ScenarioCommand(run));

    public void Add(ScenarioCommand command)
    {
        Chapter.Commands.Add(command);
        Chapter.Files.UnionWith(command.Graphics.Select(graphic => graphic.FileName));
    }

    /// <summary>The setting that a row refers to. If it is missing, an error is added.</summary>
    public T? Need<T>(ScenarioRow row, string kind, string label)
        where T : class
    {
        T? found = Chapter.Definitions.Find<T>(kind, label);
        if (found is null)
            Report(row, $"{label} is not contained in {(kind == "@layer" ? "layer" : "file")} setting ({kind})");
        return found;
    }

    /// <summary>The layer that the row specifies, or the default one for a type.</summary>
    public LayerInfo? Layer(ScenarioRow row, LayerType type)
    {
        string label = row["layer"] is ""
            ? Chapter.Definitions.Layers.FirstOrDefault(layer => layer.Type == type)?.Name ?? $"{type}"
            : row["layer"];
        return Need<LayerInfo>(row, "@layer", label);
    }

    public void Report(ScenarioRow row, string error) => Chapter.Errors.Add($"{name}:{row.Line}: {error}");
}
