namespace VEM.Novel;

/// <summary>The settings from rows that begin with @. A chapter has its own and those of the master chapter.</summary>
public sealed class ScenarioDefinitions(ScenarioDefinitions? master)
{
    const string ResourceRoot = "Adventure/";
    static readonly SKColor plainPlate = new(0x5A, 0x62, 0x9A);

    readonly Dictionary<(string Kind, string Label), object> entries = [];
    readonly List<LayerInfo> layers = [.. master?.Layers ?? []];

    /// <summary>The first of each type is its default.</summary>
    public IReadOnlyList<LayerInfo> Layers => layers;

    /// <summary>The files in its own rows, whether they are used or not.</summary>
    public IEnumerable<string> Files => entries.Values.SelectMany(FilesOf).Where(file => file is not "");

    static string[] FilesOf(object entry) =>
        entry switch
        {
            GraphicInfo graphic => [graphic.FileName],
            CharacterInfo { Figure: { } figure } => [figure.FileName],
            SoundInfo sound => [sound.FileName, sound.LoopFileName],
            _ => [],
        };

    /// <param name="kind">The command that defines it, such as <c>@texture</c>.</param>
    public T? Find<T>(string kind, string label)
        where T : class => entries.GetValueOrDefault((kind, label)) as T ?? master?.Find<T>(kind, label);

    /// <returns>The error in the row; null if there is none.</returns>
    internal string? Add(ScenarioRow row)
    {
        if (Read(row) is not { } entry)
            return $"{row.Command} {row.Arg1} is no setting that can be read";
        if (Find<object>(row.Command, row.Arg1) is not null)
            return $"{row.Command} {row.Arg1} is given twice";
        entries.Add((row.Command, row.Arg1), entry);
        if (entry is LayerInfo layer)
            layers.Add(layer);
        return null;
    }

    static object? Read(ScenarioRow row) =>
        (row.Command, row.Args) switch
        {
            ("@layer", [var name, var type]) when Enum.TryParse(type, out LayerType group) => new LayerInfo(
                name,
                group,
                row.Position ?? default,
                row.Number("order") ?? 0
            ),
            ("@texture" or "@particle", [_, _]) => Graphic(row),
            ("@character", [_] or [_, _]) => Character(row),
            ("@face", [_, var skin, .. var voices]) => new FaceInfo(skin, voices),
            ("@gesture", [_, var clip]) => new GestureInfo(clip),
            ("@music", [_, var intro, var loop]) => new SoundInfo(FileName(intro), FileName(loop)),
            ("@music" or "@sound" or "@ambience" or "@voice", [_, var file]) => new SoundInfo(FileName(file), ""),
            _ => null,
        };

    static CharacterInfo Character(ScenarioRow row) =>
        new(
            row["name"] is "" ? row.Arg1 : row["name"],
            row.Arg2 is "" ? null : Graphic(row),
            row.Color("color") ?? plainPlate,
            row["voice"] is "" ? "" : FileName(row["voice"])
        );

    static GraphicInfo Graphic(ScenarioRow row)
    {
        GraphicType type = Enum.TryParse(row["type"], out GraphicType named)
            ? named
            : Path.GetExtension(row.Arg2) switch
            {
                ".asset" => GraphicType.Skeleton,
                ".png" => GraphicType.Picture,
                _ => GraphicType.Template,
            };
        return new(
            FileName(row.Arg2),
            type,
            row.Position ?? default,
            row.Number("scale") ?? 1,
            row.Number("fade"),
            row.Color("light") ?? SKColors.White
        );
    }

    /// <summary>A path with a leading slash is outside of the scenarios' own folder: it refers to the game's other files.</summary>
    static string FileName(string written) => written.StartsWith('/') ? written[1..] : ResourceRoot + written;
}
