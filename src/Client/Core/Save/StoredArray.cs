using System.Formats.Nrbf;
using System.Runtime.Serialization;

namespace VEM.Core;

/// <summary>
/// Converts integer arrays to the text that is stored in the player's settings: the binary object format with one array as its root, in
/// Base64.
/// </summary>
static class StoredArray
{
    const byte Int32Elements = 8;

    public static string Write(int[] array)
    {
        var stream = new MemoryStream();
        var writer = new BinaryWriter(stream);
        writer.Write((byte)SerializationRecordType.SerializedStreamHeader);
        foreach (int part in (int[])[1, -1, 1, 0]) // the root's id, no method call, version 1.0
            writer.Write(part);
        writer.Write((byte)SerializationRecordType.ArraySinglePrimitive);
        writer.Write(1);
        writer.Write(array.Length);
        writer.Write(Int32Elements);
        foreach (int element in array)
            writer.Write(element);
        writer.Write((byte)SerializationRecordType.MessageEnd);
        // Write the whole buffer, including the zeros after the end, as older versions of the game do.
        return Convert.ToBase64String(stream.GetBuffer());
    }

    /// <returns>Null if the text doesn't contain an integer array.</returns>
    public static int[]? Read(string text)
    {
        try
        {
            var stream = new MemoryStream(Convert.FromBase64String(text));
            return (NrbfDecoder.Decode(stream) as SZArrayRecord<int>)?.GetArray();
        }
        catch (Exception error) when (error is FormatException or SerializationException or IOException or NotSupportedException)
        {
            return null;
        }
    }
}
