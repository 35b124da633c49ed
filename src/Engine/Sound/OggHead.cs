using System.Buffers.Binary;

namespace VEM.Engine;

/// <summary>The properties of an Ogg Vorbis file that can be read without decoding it.</summary>
readonly record struct OggHead(int Rate, int Channels, int Samples)
{
    const int PageHead = 27;

    static ReadOnlySpan<byte> PageMark => "OggS"u8;
    static ReadOnlySpan<byte> VorbisMark => "\u0001vorbis"u8;

    /// <exception cref="InvalidDataException">The file is no Ogg Vorbis sound of one or two channels.</exception>
    public static OggHead Read(ReadOnlySpan<byte> file)
    {
        // The first page contains one packet: a signature, the version (4 bytes), the channels (1 byte) and the rate (4 bytes).
        int last = file.LastIndexOf(PageMark);
        if (
            file.Length < PageHead + 30
            || !file.StartsWith(PageMark)
            || !file[(PageHead + 1)..].StartsWith(VorbisMark)
            || last + 14 > file.Length
        )
            throw new InvalidDataException("The file is no Ogg Vorbis sound.");
        ReadOnlySpan<byte> packet = file[(PageHead + 1 + VorbisMark.Length + 4)..];
        int channels = packet[0];
        int rate = BinaryPrimitives.ReadInt32LittleEndian(packet[1..]);
        // The position of a page is the number of samples up to its end.
        long samples = BinaryPrimitives.ReadInt64LittleEndian(file[(last + 6)..]);
        if (channels is not (1 or 2) || rate is < 8000 or > 192000 || samples is < 0 or > int.MaxValue)
            throw new InvalidDataException($"The sound has {channels} channels, {rate} samples a second and {samples} in all.");
        return new OggHead(rate, channels, (int)samples);
    }
}
