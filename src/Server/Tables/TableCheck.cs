using System.Collections;
using System.Reflection;
using System.Runtime.CompilerServices;

namespace VEM.Server;

/// <summary>Finds invalid references in the world's tables. A test runs it.</summary>
/// <param name="hasAsset">Whether the client's catalogue contains a key.</param>
public sealed class TableCheck(Func<string, bool> hasAsset)
{
    /// <summary>The values by which an author recognises a row.</summary>
    static readonly string[] labels = ["Id", "No", "Key", "Name", "Title"];

    /// <summary>Reads all tables, and returns each problem with its file and its position in the file.</summary>
    public IReadOnlyList<string> OfWorld()
    {
        // Features read their tables when they are first used, so use all of them.
        string[] unreadable = [.. typeof(Tables).Assembly.GetTypes().Select(ReadTablesOf).OfType<string>().Distinct()];
        if (unreadable.Length > 0)
            return unreadable;
        return
        [
            .. Tables.FilesIn("World").Except(Tables.AllRead.Select(read => read.File)).Select(file => $"{file}: nobody reads it."),
            .. Tables.AllRead.SelectMany(read => Of(read.File, read.Table)),
        ];
    }

    /// <returns>The reason if a table can't be read; otherwise null.</returns>
    static string? ReadTablesOf(Type feature)
    {
        if (feature.ContainsGenericParameters)
            return null;
        try
        {
            RuntimeHelpers.RunClassConstructor(feature.TypeHandle);
            return null;
        }
        catch (TypeInitializationException error)
        {
            // Features that only use the table fail, too. The innermost cause is the same for all.
            Exception cause = error.GetBaseException();
            return cause is InvalidDataException ? cause.Message : $"{cause}";
        }
    }

    public IEnumerable<string> Of(string place, object? value) =>
        value switch
        {
            null or string or ValueType => [],
            Reward reward => reward.Exists ? [] : [$"{place}: there is no {reward}."],
            IDictionary rows => rows.Keys.Cast<object>().SelectMany(key => Of($"{place}[{key}]", rows[key])),
            IEnumerable rows => rows.Cast<object>().SelectMany((row, i) => Of($"{place}[{LabelOf(row) ?? $"{i}"}]", row)),
            _ => ValuesOf(value.GetType())
                .SelectMany(each => Of($"{place}.{each.Property.Name}", each.Property.GetValue(value), each.Marks)),
        };

    IEnumerable<string> Of(string place, object? value, Attribute[] marks) =>
        marks.SelectMany(mark => Unknown(mark, value)).Select(missing => $"{place}: there is no {missing}.").Concat(Of(place, value));

    IEnumerable<string> Unknown(Attribute mark, object? value) =>
        mark switch
        {
            AssetAttribute asset => Each(value).Select(asset.KeysOf).Where(keys => !keys.Any(hasAsset)).Select(keys => keys[0]),
            KeyOfAttribute { Table: var table } key => Each(key.Keys ? (value as IDictionary)?.Keys : value)
                .Where(each => table.GetMethod("Find", [each.GetType()])!.Invoke(null, [each]) is null)
                .Select(each => $"{each} in {PlaceOf(table)}"),
            _ => [],
        };

    /// <summary>Returns the id and the name by which the author finds a row, or null if it has neither.</summary>
    static string? LabelOf(object? row)
    {
        if (row is null or ICheckedRow)
            return (row as ICheckedRow)?.Label;
        IEnumerable<object?> names =
            from name in labels
            let property = row.GetType().GetProperty(name)
            where property is { CanWrite: true }
            select property.GetValue(row);
        string label = string.Join(' ', names.Where(name => name is int or string));
        return label == "" ? null : label;
    }

    /// <summary>Returns the file or the folder in which the author adds a row to a table, or the table's class if its rows are computed.</summary>
    static string PlaceOf(Type table)
    {
        Type rows = table.GetMethods().First(method => method.Name == "Find").ReturnType.MakeArrayType();
        string[] files =
        [
            .. Tables
                .AllRead.Where(read =>
                    read.Table.GetType() is var type && (type == rows || type.GetProperties().Any(each => each.PropertyType == rows))
                )
                .Select(read => read.File),
        ];
        return files switch
        {
            [] => table.Name,
            [var file] => file,
            _ => files[0][..files[0].LastIndexOf('/')],
        };
    }

    static IEnumerable<object> Each(object? value) =>
        value switch
        {
            null or 0 or "" => [],
            IDictionary rows => Each(rows.Values),
            IEnumerable rows and not string => rows.Cast<object>().SelectMany(Each),
            _ => [value],
        };

    /// <summary>The properties that the file can set, with their attributes and those of the record's parameters.</summary>
    static IEnumerable<(PropertyInfo Property, Attribute[] Marks)> ValuesOf(Type type)
    {
        ILookup<string?, ParameterInfo> parameters = type.GetConstructors()
            .SelectMany(each => each.GetParameters())
            .ToLookup(each => each.Name);
        return type.GetProperties(BindingFlags.Public | BindingFlags.Instance)
            .Where(property => property.CanWrite)
            .Select(property =>
                (
                    property,
                    (Attribute[])
                        [.. property.GetCustomAttributes(), .. parameters[property.Name].SelectMany(each => each.GetCustomAttributes())]
                )
            );
    }
}
