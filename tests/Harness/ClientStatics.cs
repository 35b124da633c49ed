using System.Collections;
using System.Reflection;
using System.Runtime.CompilerServices;
using VEM.Assets;
using VEM.Core;
using VEM.Engine;
using VEM.Main;

namespace VEM.Harness;

/// <summary>
/// Puts everything that the client keeps in statics back as a new process has it, so that no test meets what another has
/// left. They are found by reflection: a new one needs no line here.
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

    /// <summary>Those that begin empty are filled in play; the others are tables.</summary>
    static readonly IDictionary[] filled =
    [
        .. fields
            .Where(field => field.IsInitOnly && field.FieldType.IsAssignableTo(typeof(IDictionary)))
            .Select(field => (IDictionary)field.GetValue(null)!)
            .Where(table => table is { Count: 0, IsReadOnly: false }),
    ];

    /// <param name="dataFolder">For the player's settings and downloads.</param>
    public static void Reset(string dataFolder)
    {
        PreferenceStore.Main?.FinishSaving();
        foreach ((FieldInfo field, object? first) in changeable)
            field.SetValue(null, first);
        foreach (IDictionary table in filled)
            table.Clear();
        // The statics of a generic type can't be listed. A loader would keep what every test held at its end: gigabytes in all.
        foreach (Type asset in AssetReaders.Types)
        {
            object? loader = Activator.CreateInstance(typeof(AssetLoader<>).MakeGenericType(asset));
            typeof(AssetWrapper<>).MakeGenericType(asset).GetProperty(nameof(AssetWrapper<>.Loader))!.SetValue(null, loader);
        }
        Templates.WithSamples = false;
        Application.DataFolder = dataFolder;
        Application.Browser = _ => { };
        Application.Quit = () => { };
        PreferenceStore.Main = new PreferenceStore(Path.Combine(dataFolder, "settings.json"));
    }

    /// <summary>A singleton's instance is a static of its generic base.</summary>
    static IEnumerable<Type> WithBases(Type type) =>
        type.BaseType is { } below && below.Assembly == type.Assembly ? WithBases(below).Append(type) : [type];

    static IEnumerable<FieldInfo> Statics(Type type) =>
        type.ContainsGenericParameters || type.IsDefined(typeof(CompilerGeneratedAttribute)) || type.Namespace?.StartsWith("VEM") != true
            ? []
            : type.GetFields(BindingFlags.Static | BindingFlags.Public | BindingFlags.NonPublic | BindingFlags.DeclaredOnly)
                .Where(field => !field.IsLiteral);
}
