using System.Collections;
using System.Reflection;
using System.Runtime.CompilerServices;
using VEM.Assets;
using VEM.Core;
using VEM.Engine;
using VEM.Main;

namespace VEM.Harness;

/// <summary>
/// Resets everything that the client keeps in static fields, as in a new process, so that tests don't influence each other. The fields are
/// found by reflection, so new ones are included automatically.
/// </summary>
static class ClientStatics
{
    static readonly FieldInfo[] fields =
    [
        .. typeof(ClientContent).Assembly.GetTypes().SelectMany(WithBases).Distinct().SelectMany(Statics),
    ];

    static readonly (FieldInfo Field, object? First)[] changeable =
    [
        .. fields.Where(field => !field.IsInitOnly).Select(field => (field, field.GetValue(null))),
    ];

    /// <summary>
    /// The dictionaries that are empty at the start, because they are filled during the game. All others are tables that never change.
    /// </summary>
    static readonly IDictionary[] filled =
    [
        .. fields
            .Where(field => field.IsInitOnly && field.FieldType.IsAssignableTo(typeof(IDictionary)))
            .Select(field => (IDictionary)field.GetValue(null)!)
            .Where(table => table is { Count: 0, IsReadOnly: false }),
    ];

    /// <param name="dataFolder">The folder for the player's settings and downloads.</param>
    public static void Reset(string dataFolder)
    {
        PreferenceStore.Main?.FinishSaving();
        foreach ((FieldInfo field, object? first) in changeable)
            field.SetValue(null, first);
        foreach (IDictionary table in filled)
            table.Clear();
        // Replace the loaders too: they would keep the assets of every test, gigabytes in all. They are in static fields of a generic type,
        // which reflection can't list.
        foreach (Type asset in AssetReaders.Types)
        {
            object? loader = Activator.CreateInstance(typeof(AssetLoader<>).MakeGenericType(asset));
            typeof(AssetWrapper<>).MakeGenericType(asset).GetProperty(nameof(AssetWrapper<>.Loader))!.SetValue(null, loader);
        }
        Templates.WithSamples = false;
        Chance.Random = new Random(1);
        Application.DataFolder = dataFolder;
        Application.Browser = _ => { };
        Application.Quit = () => { };
        PreferenceStore.Main = new PreferenceStore(Path.Combine(dataFolder, "settings.json"));
    }

    /// <summary>Returns a type and its base types, because a singleton's instance is in a static field of its generic base.</summary>
    static IEnumerable<Type> WithBases(Type type) =>
        type.BaseType is { } below && below.Assembly == type.Assembly ? WithBases(below).Append(type) : [type];

    static IEnumerable<FieldInfo> Statics(Type type) =>
        type.ContainsGenericParameters || type.IsDefined(typeof(CompilerGeneratedAttribute)) || type.Namespace?.StartsWith("VEM") != true
            ? []
            : type.GetFields(BindingFlags.Static | BindingFlags.Public | BindingFlags.NonPublic | BindingFlags.DeclaredOnly)
                .Where(field => !field.IsLiteral);
}
