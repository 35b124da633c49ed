using System.Globalization;
using System.Reflection;

namespace VEM.Core;

/// <summary>
/// Reads the built-in tables: comma-separated text whose first line contains the names of the columns. Each column sets the property of the
/// same name. Fields can't contain commas.
/// </summary>
public static class LocalDataConverter
{
    /// <exception cref="FormatException">The table is missing or wrong; the message says where.</exception>
    public static Dictionary<int, T> Load<T>(string path, Func<T, int> id)
        where T : new()
    {
        string table = Resources.Load<string>(path) ?? throw new FormatException($"The built-in table {path} is missing.");
        try
        {
            return Read(table, id);
        }
        catch (Exception error) when (error is FormatException or OverflowException or ArgumentException)
        {
            throw new FormatException($"The built-in table {path} is wrong: {error.Message}", error);
        }
    }

    public static Dictionary<int, T> Read<T>(string table, Func<T, int> id)
        where T : new()
    {
        string[] lines = table.Split('\n', StringSplitOptions.TrimEntries | StringSplitOptions.RemoveEmptyEntries);
        PropertyInfo?[] columns = [.. lines[0].Split(',').Select(typeof(T).GetProperty)];
        return lines.Skip(1).Select(line => ReadRecord<T>(line, columns)).ToDictionary(id);
    }

    static T ReadRecord<T>(string line, PropertyInfo?[] columns)
        where T : new()
    {
        string[] fields = line.Split(',');
        if (fields.Length < columns.Length)
            throw new FormatException($"fields are missing in \"{line}\".");
        var record = new T();
        foreach (var (column, field) in columns.Zip(fields))
            column?.SetValue(record, Convert.ChangeType(field, column.PropertyType, CultureInfo.InvariantCulture));
        return record;
    }
}
