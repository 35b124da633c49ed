/*
 * Checks the borders between the folders of the client's source with TypeReferences, which tells
 * the files of a type and the types that it refers to. Two tests collect offences as lines of text
 * and fail with the whole list. The last one tests the search itself on Sample, because a
 * reference that it overlooks would let the first test pass wrongly.
 */
namespace VEM.Tests;

/// <summary>Tests that the folders which all features share don't use any feature.</summary>
public sealed class SharedFolderTests
{
    /// <summary>
    /// The first folder below the source decides; one that isn't listed here counts as a feature.
    /// </summary>
    static readonly string[] shared = ["Assets", "Core", "Popup", "Rewards", "Shell", "Sound", "Widgets"];

    static readonly string source = Path.Combine(Project.Root, "src", "Client");

    /// <summary>
    /// Uses forward slashes on every system, because FolderOf splits at them.
    /// </summary>
    static string Within(string file) => Path.GetRelativePath(source, file).Replace('\\', '/');

    static string FolderOf(string file) => Within(file).Split('/')[0];

    [Fact]
    public void Shared_folders_refer_to_no_feature()
    {
        var references = new TypeReferences(typeof(ClientContent).Assembly);
        // A type may be spread over several files, so only references written in a shared file
        // count. Targets without a source file, such as library types, are left out, and so are
        // those with at least one shared file.
        string[] offences =
        [
            .. from type in typeof(ClientContent).Assembly.GetTypes()
            where references.FilesOf(type).Any(IsShared)
            from reference in references.Of(type)
            where IsShared(reference.File) && references.FilesOf(reference.Type) is { Length: > 0 } files && !files.Any(IsShared)
            select $"{Within(reference.File)}:{reference.Line} refers to {reference.Type.Name} of {FolderOf(references.FilesOf(reference.Type)[0])}",
        ];
        Assert.True(offences.Length == 0, string.Join("\n", offences.Distinct().Order()));

        bool IsShared(string file) => shared.Contains(FolderOf(file));
    }

    [Theory]
    [InlineData(typeof(ActionPresenter))]
    [InlineData(typeof(PresenterBase))]
    public void No_feature_adds_members_to_all_screens(Type type)
    {
        IEnumerable<string> files = new TypeReferences(type.Assembly).FilesOf(type).Where(file => FolderOf(file) is not ("Core" or "Main"));
        string[] flows = [.. files.Select(file => $"{Within(file)}: make it a class that derives from ActionPart")];
        Assert.True(flows.Length == 0, string.Join("\n", flows));
    }

    // Each of these types is used in only one way, for example as the type of a field. If the search overlooks this way, the test fails.
    sealed class ByField;

    sealed class ByLocal;

    sealed class ByArgument;

    sealed class ByLambda;

    sealed class ByAsync;

    sealed class ByAttribute;

    /// <summary>
    /// Not sealed, because C# allows no sealed class as a constraint.
    /// </summary>
    class ByConstraint;

    [System.ComponentModel.TypeConverter(typeof(ByAttribute))]
    sealed class Sample
    {
        readonly ByField[]? field = null;

        object? Local()
        {
            ByLocal? local = null;
            return local ?? (object?)field;
        }

        static List<Dictionary<int, ByArgument>> Generic() => [];

        static Func<bool> Lambda(object value) => () => value is ByLambda;

        static async Task<bool> Async(object value)
        {
            await Task.Yield();
            return value is ByAsync;
        }

        static void Constrained<T>()
            where T : ByConstraint { }
    }

    [Fact]
    public void Every_kind_of_reference_is_found()
    {
        var references = new TypeReferences(typeof(SharedFolderTests).Assembly);
        IEnumerable<Type> types = typeof(SharedFolderTests).GetNestedTypes(System.Reflection.BindingFlags.NonPublic);
        IEnumerable<Type> found = AndNested(typeof(Sample)).SelectMany(references.Of).Select(reference => reference.Type);
        // Goes by the prefix, so a new kind of reference needs only a class named this way and its
        // use in Sample.
        Assert.Empty(types.Where(type => type.Name.StartsWith("By")).Except(found));

        // The bodies of lambdas and async methods end up in nested types, so looking at Sample
        // alone would miss ByLambda and ByAsync.
        static IEnumerable<Type> AndNested(Type type) =>
            type.GetNestedTypes(System.Reflection.BindingFlags.NonPublic).SelectMany(AndNested).Append(type);
    }
}
