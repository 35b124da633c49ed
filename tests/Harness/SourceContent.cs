using VEM.ContentBuilding;
using VEM.Core;
using VEM.Engine;
using VEM.Main;

namespace VEM.Harness;

/// <summary>
/// Lets tools and tests use the templates and pictures in <c>content</c> as they are now, without a new content build. What only the build
/// can make comes from its last run.
/// </summary>
public static class SourceContent
{
    static SourceAssets? assets;

    public static void Open()
    {
        string pack = Path.Combine(Project.Build, "resources.pack");
        if (!File.Exists(pack))
            throw new FileNotFoundException("The content is not built yet. Run: ./make-content");
        if (Resources.Pack is null)
            ClientContent.Open(pack);
        DateTime built = File.GetLastWriteTimeUtc(pack);
        ComponentTypes.Add(typeof(SourceContent).Assembly);
        assets ??= SourceAssets.Open();
        Catalogue.Main = assets.NewCatalogue();
        Templates.Forget();
        Templates.Source = path =>
            path.StartsWith("Assets/") ? Read(Path.ChangeExtension(path, ".xml")) ?? Read($"{path}.xml") : Read($"Resources/{path}.xml");
        Pictures.Forget();
        // If nothing else has a picture, read its source, even if the build should contain it: the build may come from another copy of the
        // project.
        Pictures.Source = path =>
            path.StartsWith("Assets/")
                ? assets.Picture(path)
                : FromSource(path, built) ?? Resources.Load<Sprite>($"Pictures/{path}") ?? FromSource(path, DateTime.MinValue);
    }

    /// <summary>Lets the game find a test's own templates by their keys, until the content is opened again.</summary>
    public static void Add(string folder, IReadOnlyDictionary<string, string> templates)
    {
        var files = new Dictionary<string, string>();
        foreach ((string key, string xml) in templates)
        {
            files[key] = Path.Combine(folder, $"{files.Count}.xml");
            File.WriteAllText(files[key], xml);
        }
        assets!.Add(Catalogue.Main!, files);
    }

    static string? Read(string file)
    {
        string path = Path.Combine(Project.Content, file);
        return File.Exists(path) ? File.ReadAllText(path) : null;
    }

    static Sprite? FromSource(string path, DateTime built)
    {
        string file = Path.Combine(Project.Content, $"Resources/Pictures/{path}.svg");
        if (!File.Exists(file) || File.GetLastWriteTimeUtc(file) < built)
            return null;
        SvgPicture picture = SvgPicture.Read(file);
        return new Sprite(picture.Draw(), picture.Density, picture.Border) { Name = Path.GetFileNameWithoutExtension(path) };
    }

    /// <summary>Returns a template after loading the pictures and skeletons that it uses; null if there is no such template.</summary>
    public static Template? Template(VirtualHost host, string path)
    {
        if (!path.StartsWith("Assets/"))
            return Templates.Get(path);
        AssetLoad<Template> load = Catalogue.Main!.Load<Template>(path);
        host.Await(load.Completion);
        return load.Error is { } error ? throw error : load.Value;
    }

    /// <summary>Returns the paths of the project's templates, as the game uses them.</summary>
    public static IEnumerable<string> AllTemplates()
    {
        foreach (
            string file in Directory.EnumerateFiles(Project.Content, "*.xml", SearchOption.AllDirectories).Order(StringComparer.Ordinal)
        )
        {
            string path = Path.GetRelativePath(Project.Content, file).Replace('\\', '/');
            if (path.StartsWith("Assets/"))
                yield return SourceBundle.KeyOf(file);
            else if (path.StartsWith("Resources/") && path != "Resources/Kit/Styles.xml")
                yield return Path.ChangeExtension(path["Resources/".Length..], null);
        }
    }
}
