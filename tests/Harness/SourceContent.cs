using SkiaSharp;
using VEM.ContentBuilding;
using VEM.Core;
using VEM.Engine;

namespace VEM.Harness;

/// <summary>
/// Lets tools and tests see templates and pictures as they stand in <c>content</c> now, without a new content build.
/// What only the build can make comes from its last run.
/// </summary>
public static class SourceContent
{
    public static void Open()
    {
        string pack = Path.Combine(Project.Build, "resources.pack");
        if (!File.Exists(pack))
            throw new FileNotFoundException("The content is not built yet. Run: dotnet run --project tools/Content");
        if (Resources.Pack is null)
            ClientContent.Open(pack);
        DateTime built = File.GetLastWriteTimeUtc(pack);
        Templates.Forget();
        Templates.Source = path => Read(path.StartsWith("Assets/") ? Path.ChangeExtension(path, ".xml") : $"Resources/{path}.xml");
        Pictures.Forget();
        Pictures.Source = path => FromSource(path, built) ?? Resources.Load<Sprite>($"Pictures/{path}");
    }

    static string? Read(string file)
    {
        string path = Path.Combine(Project.Content, file);
        return File.Exists(path) ? File.ReadAllText(path) : null;
    }

    static Sprite? FromSource(string path, DateTime built)
    {
        bool isAsset = path.StartsWith("Assets/");
        string file = Path.Combine(Project.Content, isAsset ? Path.ChangeExtension(path, ".svg") : $"Resources/Pictures/{path}.svg");
        if (!File.Exists(file) || (!isAsset && File.GetLastWriteTimeUtc(file) < built))
            return null;
        string svg = File.ReadAllText(file);
        float density = Attribute(svg, "data-density") is [var given, ..] ? given : 1;
        SKImage image = SvgPainter.Draw(svg, density);
        SKRect border = Attribute(svg, "data-border") is [var l, var t, var r, var b] ? new SKRect(l, t, r, b) : default;
        return new Sprite(image, density, border) { Name = Path.GetFileNameWithoutExtension(path) };
    }

    static float[] Attribute(string svg, string name)
    {
        int start = svg.IndexOf($"{name}=\"", StringComparison.Ordinal);
        if (start < 0)
            return [];
        start += name.Length + 2;
        return
        [
            .. svg[start..svg.IndexOf('"', start)]
                .Split(' ', StringSplitOptions.RemoveEmptyEntries)
                .Select(number => float.Parse(number, System.Globalization.CultureInfo.InvariantCulture)),
        ];
    }

    /// <summary>Every template of the project by the path under which the game finds it.</summary>
    public static IEnumerable<string> AllTemplates()
    {
        foreach (string file in Directory.EnumerateFiles(Project.Content, "*.xml", SearchOption.AllDirectories).Order(StringComparer.Ordinal))
        {
            string path = Path.GetRelativePath(Project.Content, file).Replace('\\', '/');
            if (path.StartsWith("Assets/"))
                yield return Path.ChangeExtension(path, ".prefab");
            else if (path.StartsWith("Resources/") && path != "Resources/Kit/Styles.xml")
                yield return Path.ChangeExtension(path["Resources/".Length..], null);
        }
    }
}
